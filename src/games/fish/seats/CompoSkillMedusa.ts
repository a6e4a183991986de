import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { placeOnSeat } from './seatLayout.ts';
import type { SeatLayout } from './seatLayout.ts';

const FADE = 0.4;

/** The Medusa's head, which hovers over a gun for as long as her skill lasts. */
export class CompoSkillMedusa extends Sprite {
  constructor(layout: SeatLayout) {
    super({ texture: texture('AtlasGunSkills', 'medusa'), anchor: 0.5, alpha: 0, eventMode: 'none' });
    placeOnSeat(this, layout, 0, -220);
  }

  show(): void {
    gsap.to(this, { alpha: 1, duration: FADE });
    gsap.fromTo(this.scale, { x: 0.95, y: 0.95 }, { x: 1.1, y: 1.1, duration: 0.8, repeat: -1, yoyo: true });
  }

  /** Fades out and is destroyed. */
  hide(): void {
    gsap.to(this, { alpha: 0, duration: FADE, overwrite: true, onComplete: () => this.destroy() });
  }
}
