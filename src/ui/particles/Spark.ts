import { Color, Texture } from 'pixi.js';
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

/** The channels of a colour without its alpha, each from 0 to 255. */
const channelsOf = (color: string): number[] => [...new Color(color).toUint8RgbArray()];

/** A colour from start to end, as the renderer wants it for particles. */
export class ColorRamp {
  private readonly _start: number[];
  private readonly _way: number[];
  /** The colour of particles that keep theirs. */
  private readonly _only?: number;

  constructor(start = '#ffffff', end = start) {
    this._start = channelsOf(start);
    this._way = channelsOf(end).map((channel, i) => channel - this._start[i]!);
    if (this._way.every((way) => way === 0)) this._only = this._mix(0);
  }

  at(part: number, alpha: number): number {
    return (this._only ?? this._mix(part)) | ((Math.min(Math.max(alpha, 0), 1) * 255) << 24);
  }

  private _mix(part: number): number {
    const { _start: start, _way: way } = this;
    return (
      Math.round(start[0]! + way[0]! * part) |
      (Math.round(start[1]! + way[1]! * part) << 8) |
      (Math.round(start[2]! + way[2]! * part) << 16)
    );
  }
}
