import { gsap } from 'gsap';
import type { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

const speed = 0.5;

/** One half of a door before the reels; its movie shows how it closes. */
export class EffectItemDoor extends MovieClip {
  constructor(frames: Texture[]) {
    super(frames, { anchor: 0.5, loop: false, visible: false, eventMode: 'none' });
  }

  playClose(): void {
    this._appear();
    this.onComplete = undefined!;
    this.animationSpeed = speed;
    this.gotoAndPlay(0);
  }

  playOpen(): void {
    this._appear();
    this.onComplete = () => this.reset();
    this.animationSpeed = -speed;
    this.gotoAndPlay(this.totalFrames - 1);
  }

  private _appear(): void {
    gsap.killTweensOf(this);
    this.visible = true;
    this.alpha = 1;
  }

  reset(): void {
    gsap.killTweensOf(this);
    gsap.to(this, { alpha: 0, duration: 0.4, ease: 'none', onComplete: () => void (this.visible = false) });
  }
}
