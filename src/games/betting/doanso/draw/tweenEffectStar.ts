import { gsap } from 'gsap';
import type { PointData, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { effectPicture } from '../game.ts';

const STARS = 10;
const DRIFT = 20;

/** The stars that twinkle around the special number until they are destroyed. */
export function tweenEffectStar({ x, y }: PointData): Sprite[] {
  const { randRange } = NumberUtils;
  return Array.from({ length: STARS }, () => {
    const star = centredSprite(effectPicture('Start'), x + randRange(-10, 10), y + randRange(-10, 5));
    const blinkSeconds = randRange(0, 9) / 10;
    if (blinkSeconds > 0) gsap.to(star, { alpha: 0, duration: blinkSeconds, repeat: -1, yoyo: true, ease: 'none' });
    gsap.to(star, { y: star.y + DRIFT, duration: randRange(10, 20) / 10, repeat: -1 });
    return star;
  });
}
