import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { label } from '../sidegames/styles.ts';
import { itemFrame, ItemPicture } from './ItemPicture.ts';
import type { ItemRecord } from './myItems.ts';

const POP = 0.5;

/** An item whose seconds run. It ends by itself. */
export class ItemInUse extends Container {
  private readonly _seconds = label('blue', 40, '', 0, -6);
  private readonly _countdown = new Countdown(
    (left) => (this._seconds.text = `${left}s`),
    () => this._end(),
  );

  constructor(
    readonly kind: number,
    record: ItemRecord | undefined,
    private readonly _onEnd: () => void,
  ) {
    super({ label: 'itemInUse', eventMode: 'none' });
    const picture = new ItemPicture(record);
    picture.picture.alpha = 0.6;
    this.addChild(new Sprite({ texture: itemFrame(record), anchor: 0.5 }), picture, this._seconds);
  }

  start(seconds: number): void {
    this._countdown.start(seconds);
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: POP, ease: 'bounce.out' });
    gsap.fromTo(this.scale, { x: 5, y: 5 }, { x: 1, y: 1, duration: POP, ease: 'bounce.out' });
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._countdown.stop();
    super.destroy({ children: true });
  }

  private _end(): void {
    this._onEnd();
    if (this.destroyed) return;
    gsap.to(this, { alpha: 0, duration: POP });
    gsap.to(this.scale, { x: 5, y: 5, duration: POP, onComplete: () => this.destroy() });
  }
}
