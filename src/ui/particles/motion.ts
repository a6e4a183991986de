import { Color } from 'pixi.js';
import type { EmitterConfig } from './EmitterConfig.ts';

/** A value that changes evenly over a particle's life. */
class Ramp {
  private readonly _start: number;
  private readonly _way: number;

  constructor({ start = 1, end = start }: { start?: number; end?: number } = {}) {
    this._start = start;
    this._way = end - start;
  }

  at(part: number): number {
    return this._start + this._way * part;
  }
}

const STEPS = 255;

/** Colour and alpha over a particle's life, as the renderer wants them. Mixed on each frame, they would take long. */
class ColorRamp {
  private readonly _colors = new Int32Array(STEPS + 1);

  constructor({ color, alpha }: EmitterConfig) {
    const { start = '#ffffff', end = start } = color ?? {};
    const [from, to] = [start, end].map((one) => [...new Color(one).toUint8RgbArray()]);
    const [red, green, blue] = from!.map((channel, i) => new Ramp({ start: channel, end: to![i]! }));
    const alphas = new Ramp(alpha);
    for (let step = 0; step <= STEPS; step++) {
      const part = step / STEPS;
      const opaque = Math.min(Math.max(alphas.at(part), 0), 1) * 255;
      const mixed = (Math.round(blue!.at(part)) << 16) | (Math.round(green!.at(part)) << 8) | Math.round(red!.at(part));
      this._colors[step] = (opaque << 24) | mixed;
    }
  }

  at(part: number): number {
    return this._colors[(Math.min(Math.max(part, 0), 1) * STEPS) | 0]!;
  }
}

/** The settings that every particle reads on every frame. In one fixed shape they are read much faster. */
export function motionOf(config: EmitterConfig) {
  const { scale, speed, acceleration, ease, maxSpeed, path } = config;
  const { x = 0, y = 0 } = acceleration ?? {};
  return {
    scale: new Ramp(scale),
    colors: new ColorRamp(config),
    speed: speed && new Ramp(speed),
    firstSpeed: speed?.start ?? 0,
    acceleration: !path && (x || y) ? { x, y } : undefined,
    maxSpeed: maxSpeed || Infinity,
    ease,
    path,
  };
}
export type Motion = ReturnType<typeof motionOf>;

/** Follows the curves that the settings give, each for an equal part of the life. */
export function eased(part: number, curves: EmitterConfig['ease']): number {
  if (!curves?.length) return part;
  const place = Math.min(part, 1) * curves.length;
  const index = Math.min(Math.floor(place), curves.length - 1);
  const { s, cp, e } = curves[index]!;
  const t = place - index;
  return (1 - t) * (1 - t) * s + 2 * (1 - t) * t * cp + t * t * e;
}
