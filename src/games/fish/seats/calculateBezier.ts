import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';

const { randRange } = NumberUtils;
/** Pixels a second. */
const SPEED = 500;

/** Sends a dot of light along a random curve towards `to`, as far as `from` is away from the layer's origin. */
export function calculateBezier(layer: Container, from: PointData, to: PointData): void {
  const distance = Math.round(Math.hypot(from.x, from.y));
  const direction = Math.atan2(to.y - from.y, to.x - from.x);
  const end = { x: from.x + Math.cos(direction) * distance, y: from.y + Math.sin(direction) * distance };
  const middle = { x: (from.x + end.x) / 2, y: (from.y + end.y) / 2 };
  const swing = randRange(-1000, 1000) * randRange(-1, 1);
  const firstX = middle.x - swing * Math.cos(randRange(-10, 1) / 10);
  const secondX = middle.x + swing * Math.cos(randRange(1, 10) / 10);

  const dot = new Sprite({ label: 'lightDot', texture: texture('AtlasEffectsInGame', 'LightDot'), anchor: 0.5 });
  layer.addChild(dot).position.copyFrom(from);
  const flight = gsap.to(dot, {
    duration: distance / SPEED,
    onUpdate: () => {
      const t = flight.progress();
      dot.position.set(cubic(from.x, firstX, secondX, end.x, t), cubic(from.y, middle.y, middle.y, end.y, t));
    },
    onComplete: () => dot.destroy(),
  });
}

const cubic = (a: number, b: number, c: number, d: number, t: number): number =>
  (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;
