import { DEG_TO_RAD as DEGREE } from 'pixi.js';
import type { PointData } from 'pixi.js';
import type { EmitterConfig } from './EmitterConfig.ts';

export function between(min = 0, max = min): number {
  return min + Math.random() * (max - min);
}

/** Moves a new particle from the emitter's point to its place in the shape; gives the turn that this adds, in radians. */
export function spread(place: PointData, config: EmitterConfig, numberInWave: number): number {
  switch (config.spawnType) {
    case 'circle': {
      const { x, y, r } = config.spawnCircle ?? { x: 0, y: 0, r: 0 };
      const angle = between(0, 2 * Math.PI);
      // The square root spreads the particles evenly over the area.
      const radius = Math.sqrt(Math.random()) * r;
      place.x += x + Math.cos(angle) * radius;
      place.y += y + Math.sin(angle) * radius;
      return 0;
    }
    case 'ring': {
      const { x, y, r, minR = r } = config.spawnCircle ?? { x: 0, y: 0, r: 0 };
      const angle = between(0, 2 * Math.PI);
      const radius = between(minR, r);
      place.x += x + Math.cos(angle) * radius;
      place.y += y + Math.sin(angle) * radius;
      return angle;
    }
    case 'rect': {
      const { x, y, w, h } = config.spawnRect ?? { x: 0, y: 0, w: 0, h: 0 };
      place.x += x + Math.random() * w;
      place.y += y + Math.random() * h;
      return 0;
    }
    case 'rectRing':
      spreadOnFrame(place, config.spawnRect);
      return 0;
    case 'burst': {
      const { angleStart = 0, particleSpacing = 0 } = config;
      return (particleSpacing ? angleStart + particleSpacing * numberInWave : between(0, 360)) * DEGREE;
    }
    default:
      return 0;
  }
}

/** Anywhere along the four sides, within their thickness. */
function spreadOnFrame(place: PointData, rect: EmitterConfig['spawnRect']): void {
  const { x, y, w, h, widthPixel = 0 } = rect ?? { x: 0, y: 0, w: 0, h: 0 };
  const depth = Math.random() * widthPixel;
  const along = Math.random() * (w + h);
  const far = Math.random() < 0.5;
  place.x += x + (along < w ? along : far ? w - depth : depth);
  place.y += y + (along < w ? (far ? h - depth : depth) : along - w);
}
