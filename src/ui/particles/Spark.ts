import { Color, Particle, Texture } from 'pixi.js';
import type { Frames } from './EmitterConfig.ts';

/** One particle with what it needs to move on. They are pooled: every field is set anew when one is born. */
export class Spark extends Particle {
  age = 0;
  lifetime = 1;
  /** Where it flies: a direction of length 1, or the velocity itself under an acceleration. */
  directionX = 0;
  directionY = 0;
  /** Radians a second. */
  spin = 0;
  scaleFactor = 1;
  speedFactor = 1;
  frames!: Frames;

  constructor() {
    super({ texture: Texture.EMPTY, anchorX: 0.5, anchorY: 0.5 });
  }

  /** The frame of its animation that its age asks for. */
  get frame(): Texture {
    const { textures, framerate, loop } = this.frames;
    const step = Math.floor(this.age * framerate);
    return textures[loop ? step % textures.length : Math.min(step, textures.length - 1)]!;
  }
}

/** A colour from start to end, as the renderer wants it for particles. */
export class ColorRamp {
  private readonly start: { red: number; green: number; blue: number };
  private readonly way: [red: number, green: number, blue: number];

  constructor(start = '#ffffff', end = start) {
    const [first, last] = [new Color(start), new Color(end)];
    this.start = { red: first.red, green: first.green, blue: first.blue };
    this.way = [last.red - first.red, last.green - first.green, last.blue - first.blue];
  }

  at(part: number, alpha: number): number {
    const { start } = this;
    const [red, green, blue] = this.way;
    return (
      Math.round((start.red + red * part) * 255) +
      (Math.round((start.green + green * part) * 255) << 8) +
      (Math.round((start.blue + blue * part) * 255) << 16) +
      ((Math.min(Math.max(alpha, 0), 1) * 255) << 24)
    );
  }
}
