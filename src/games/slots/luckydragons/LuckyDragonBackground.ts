import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { atlas } from './atlases.ts';

/** The dragons around the reels. They shake when a dragon symbol lands. */
export class LuckyDragonBackground extends SlotCompo {
  protected build(): void {
    this.eventMode = 'none';
    this.addChild(new Sprite({ texture: texture(atlas.background, 'iconRong'), anchor: 0.5, x: 640, y: 360 }));
  }

  effectDragonInScroll(): void {
    gsap.killTweensOf(this);
    gsap.fromTo(this, { y: 0 }, { y: 20, duration: 0.08, ease: 'none', yoyo: true, repeat: 1 });
  }
}
