import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import type { BanCa } from '../../room/BanCa.ts';
import { MIDDLE } from '../../room/places.ts';

/** Darkens the sea, or its fish could be taken for the one on the dishes. Shots, seats and buttons stay bright. */
export class WaterShade extends Sprite {
  constructor({ layerFish }: BanCa) {
    super({ texture: Texture.WHITE, tint: 0x06122e, width: 2 * MIDDLE.x, height: 2 * MIDDLE.y, eventMode: 'none' });
    layerFish.parent?.addChildAt(this, layerFish.parent.getChildIndex(layerFish) + 1);
    gsap.fromTo(this, { alpha: 0 }, { alpha: 0.6, duration: 1 });
  }

  override destroy(): void {
    gsap.killTweensOf(this);
    super.destroy();
  }
}
