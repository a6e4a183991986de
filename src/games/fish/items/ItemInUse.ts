import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Size } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { bagText } from './bagText.ts';
import { itemFrame, ItemPicture } from './ItemPicture.ts';
import type { ItemRecord } from './myItems.ts';

const POP = 0.5;
const TITLE = { fontFamily: 'Myriad Pro', stroke: 0x05097d, strokeThickness: 2 };

/** An item whose seconds run. It ends by itself. */
export class ItemInUse extends Container {
  readonly frameSize: Size;
  private readonly _seconds = bagText('', { fontSize: 40 });
  private readonly _countdown = new Countdown(
    (left) => (this._seconds.text = `${left}s`),
    () => this.effectStopCD(),
  );

  constructor(
    readonly kind: number,
    record: ItemRecord | undefined,
    private readonly _onEnd: () => void,
  ) {
    super({ label: 'itemInUse', eventMode: 'none' });
    const frame = new Sprite({ texture: itemFrame(record), anchor: 0.5 });
    this.frameSize = frame.texture;
    this.addChild(frame);
    if (record) {
      const { height } = frame.texture;
      const places = { picture: { x: 0, y: 0 }, ribbon: { x: -1, y: 25 }, title: { x: 0, y: height / 2 - 15 } };
      this.addChild(new ItemPicture(record, places, TITLE));
    }
    this.addChild(this._seconds);
  }

  effectStartCD(seconds: number): void {
    this._countdown.start(seconds);
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: POP, ease: 'bounce.out' });
    gsap.fromTo(this.scale, { x: 5, y: 5 }, { x: 1, y: 1, duration: POP, ease: 'bounce.out' });
  }

  effectStopCD(): void {
    this._countdown.stop();
    this._onEnd();
    if (this.destroyed) return;
    gsap.to(this, { alpha: 0, duration: POP });
    gsap.to(this.scale, { x: 5, y: 5, duration: POP, onComplete: () => this.destroy() });
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._countdown.stop();
    super.destroy({ children: true });
  }
}
