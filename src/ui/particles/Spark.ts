import { Color, Matrix, Texture } from 'pixi.js';
import type { Frames } from './EmitterConfig.ts';

/** One particle's state. Pooled: every field is reset when it spawns. */
export class Spark {
  x = 0;
  y = 0;
  /** Set with `turnTo`, which also keeps its cosine and sine. */
  rotation = 0;
  cos = 1;
  sin = 0;
  /** How large it is drawn. */
  size = 1;
  /** Alpha, blue, green and red, from the highest byte on. */
  color = 0;
  texture = Texture.EMPTY;
  readonly transform = new Matrix();
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

  age = 0;
  lifetime = 1;
  /** Where it flies: a direction of length 1, or the velocity itself under an acceleration. */
  directionX = 0;
  directionY = 0;
  /** Pixels flown along a path. */
  travelled = 0;
  /** Radians a second. */
  spin = 0;
  scaleFactor = 1;
  speedFactor = 1;
  frames!: Frames;

  turnTo(rotation: number): void {
    this.rotation = rotation;
    this.cos = Math.cos(rotation);
    this.sin = Math.sin(rotation);
  }

  /** Its middle is the middle of the whole picture, also where the atlas has cut off the empty edges. */
  show(texture: Texture): void {
    if (texture === this.texture) return;
    this.texture = texture;
    const { orig, trim } = texture;
    const { bounds } = this;
    bounds.minX = (trim?.x ?? 0) - orig.width / 2;
    bounds.minY = (trim?.y ?? 0) - orig.height / 2;
    bounds.maxX = bounds.minX + (trim ?? orig).width;
    bounds.maxY = bounds.minY + (trim ?? orig).height;
  }

  /** The frame of its animation that its age asks for. */
  get frame(): Texture {
    const { textures, framerate, loop } = this.frames;
    const step = Math.floor(this.age * framerate);
    return textures[loop ? step % textures.length : Math.min(step, textures.length - 1)]!;
  }
}

interface Channels {
  red: number;
  green: number;
  blue: number;
}

/** A colour from start to end, as the renderer wants it for particles. */
export class ColorRamp {
  private readonly _start: Channels;
  private readonly _way: Channels;

  constructor(start = '#ffffff', end = start) {
    const [first, last] = [new Color(start), new Color(end)];
    this._start = { red: first.red, green: first.green, blue: first.blue };
    this._way = { red: last.red - first.red, green: last.green - first.green, blue: last.blue - first.blue };
  }

  at(part: number, alpha: number): number {
    const { _start: start, _way: way } = this;
    return (
      Math.round((start.red + way.red * part) * 255) |
      (Math.round((start.green + way.green * part) * 255) << 8) |
      (Math.round((start.blue + way.blue * part) * 255) << 16) |
      ((Math.min(Math.max(alpha, 0), 1) * 255) << 24)
    );
  }
}
