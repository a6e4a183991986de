import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { SlotCompo } from '../SlotCompo.ts';

/** Two doors that close over the whole screen, so that another scene can be set up behind them, and open again. */
export abstract class DoorTransitionBase extends SlotCompo {
  /** Each as large as half the screen. */
  protected abstract get doors(): { left: Texture; right: Texture };

  private _left!: Sprite;
  private _right!: Sprite;

  protected build(): void {
    const { left, right } = this.doors;
    this._left = this.addChild(new Sprite({ texture: left, eventMode: 'static' }));
    this._right = this.addChild(new Sprite({ texture: right, eventMode: 'static' }));
    this.visible = false;
  }

  protected close(onShut: () => void, onOpen: () => void): void {
    const middle = AppInfo.appRealWidth / 2;
    const [left, right] = [this._left, this._right];
    gsap.killTweensOf([left, right]);
    this.visible = true;
    left.x = -middle;
    right.x = AppInfo.appRealWidth;
    gsap.to(left, {
      x: 0,
      duration: 1,
      ease: 'power2.in',
      onComplete: () => {
        this.playShut();
        onShut();
        const onComplete = (): void => {
          this.visible = false;
          onOpen();
        };
        gsap.to(left, { x: -middle, delay: 0.5, duration: 1, ease: 'power2.inOut', onComplete });
      },
    });
    gsap.to(right, { x: middle, duration: 1, ease: 'power2.in' });
    gsap.to(right, { x: AppInfo.appRealWidth, delay: 1.5, duration: 1, ease: 'power2.inOut' });
  }

  /** The doors fall shut. */
  protected playShut(): void {
    gsap.fromTo(this, { y: 6 }, { y: 0, duration: 0.35, ease: 'elastic.out(2, 0.2)' });
  }
}
