import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { lookOf, optionalFrames } from '../fishFrames.ts';
import type { Boss } from './Boss.ts';

/** The ring that glows under a boss, if its atlas has one. */
export class BaseRing extends Sprite {
  constructor(boss: Boss) {
    super({ texture: optionalFrames(boss.record.atlas, `fish${lookOf(boss.type)}Base`)?.[0], anchor: 0.5 });
    boss.addChildAt(this, 0);
  }

  /** Once round at every hit. */
  turn(): void {
    gsap.to(this, { rotation: this.rotation + 2 * Math.PI, duration: 0.4, overwrite: true });
  }

  spin(): void {
    gsap.to(this, { rotation: this.rotation + 2 * Math.PI, duration: 2, ease: 'none', repeat: -1, overwrite: true });
  }

  rest(): void {
    gsap.killTweensOf(this);
  }
}
