import { gsap } from 'gsap';
import { Container, Graphics } from 'pixi.js';
import type { BitmapText } from 'pixi.js';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { bitmapText } from './textStyles.ts';

/** To the left of the reels, above the chat's toasts. */
const PLACE = { x: 116, y: 230 };
const GLOW = { radius: 100, rings: 12, color: 0x59d6ff };

/** Shows the wild multiplier of a result. */
export class DiamondEffectBackground extends SlotCompo {
  private readonly _sign = new Container({ ...PLACE, label: 'rateWild', visible: false });
  private _rate!: BitmapText;

  protected build(): void {
    this.eventMode = 'none';
    const glow = new Graphics();
    for (let ring = 1; ring <= GLOW.rings; ring++) {
      glow.circle(0, 0, (GLOW.radius * ring) / GLOW.rings).fill({ color: GLOW.color, alpha: 0.07 });
    }
    const title = bitmapText('WILD', 40);
    title.y = -52;
    this._rate = bitmapText('', 104);
    this._rate.y = 14;
    this._sign.addChild(glow, title, this._rate);
    this.addChild(this._sign);
  }

  /** A rate of 1 is no multiplier, and isn't shown. */
  changeValueWild(rate: number): void {
    this.hideRateWild();
    if (rate <= 1) return;
    this._rate.text = `x${rate}`;
    this._sign.visible = true;
    gsap.fromTo(this._sign, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1, duration: 0.5, ease: 'back.out(2)' });
    gsap.to(this._sign, { scaleX: 1.08, scaleY: 1.08, delay: 0.5, duration: 0.6, yoyo: true, repeat: -1 });
  }

  hideRateWild(): void {
    gsap.killTweensOf(this._sign);
    this._sign.visible = false;
  }
}
