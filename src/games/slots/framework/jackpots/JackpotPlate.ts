import { gsap } from 'gsap';
import { BitmapText, Sprite } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { JackpotItem } from './JackpotItem.ts';
import type { LockPlace } from './JackpotLockMark.ts';

export interface JackpotPlateLook {
  x: number;
  y: number;
  /** While the stake reaches it, and otherwise. */
  lit: Texture;
  plain: Texture;
}

/** Long amounts are written smaller: up to so many characters in this size. */
const sizes: readonly [length: number, size: number][] = [
  [6, 44],
  [9, 38],
  [12, 32],
  [15, 30],
];
const smallest = 28;

/** A jackpot as a picture with its amount. */
export class JackpotPlate extends JackpotItem {
  private readonly _plate: Sprite;
  private readonly _amount: BitmapText;

  constructor(
    tier: number,
    private readonly look: JackpotPlateLook,
    font: string,
    lockPlace: LockPlace,
  ) {
    super(tier, lockPlace);
    this.position.set(look.x, look.y);
    this._plate = this.addChild(new Sprite({ texture: look.plain, anchor: 0.5 }));
    this._amount = this.addChild(new BitmapText({ text: '0', anchor: 0.5, style: { fontFamily: font, fontSize: 40 } }));
    this._amount.eventMode = 'none';
    this._amount.y = look.plain.height / 2 + 4;
    this._amount.visible = PreLoaderConfig.IsShowCoinJackpot;
  }

  protected get target(): Container {
    return this._plate;
  }
  protected set shade(tint: number) {
    this._plate.tint = this._amount.tint = tint;
  }
  protected showAmount(text: string): void {
    this._amount.text = text;
    this._amount.style.fontSize = sizes.find(([length]) => text.length <= length)?.[1] ?? smallest;
  }

  light(on: boolean): void {
    this._plate.texture = on ? this.look.lit : this.look.plain;
    this._plate.interactButtonMode = on;
    gsap.killTweensOf(this);
    this.scale.set(1);
    if (on) gsap.to(this, { scaleX: 1.1, scaleY: 1.1, duration: 1, ease: 'none', yoyo: true, repeat: -1 });
  }
}
