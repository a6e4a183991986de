import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { JackpotItem } from './JackpotItem.ts';
import type { LockPlace } from './JackpotLockMark.ts';

/** Where one jackpot stands and how large it is. */
export interface JackpotTextPlace {
  x: number;
  y: number;
  titleSize: number;
  amountSize: number;
  /** Below the title. */
  amountY: number;
  /** Lies behind, and how far below the title its middle is. */
  plate?: { picture: Texture; y: number };
  lock: LockPlace;
}

export interface JackpotTextStyles {
  /** The jackpot that the stake reaches, and the others. */
  lit: TextStyleRecord;
  plain: TextStyleRecord;
}

/** A jackpot by its name and its amount. */
export class JackpotText extends JackpotItem {
  private readonly _title: Text;
  private readonly _amount: Text;

  constructor(
    tier: number,
    private readonly place: JackpotTextPlace,
    private readonly styles: JackpotTextStyles,
  ) {
    super(tier, place.lock);
    this.position.set(place.x, place.y);
    const { plate } = place;
    if (plate) this.addChild(new Sprite({ texture: plate.picture, anchor: 0.5, y: plate.y, eventMode: 'none' }));
    this._title = this.addChild(new Text({ text: jackpotNames[tier]!.toUpperCase(), anchor: 0.5 }));
    this._title.interactButtonMode = true;
    this._amount = this.addChild(new Text({ text: '0', anchor: 0.5, y: place.amountY, eventMode: 'none' }));
    this._amount.visible = PreLoaderConfig.IsShowCoinJackpot;
    this.light(false);
  }

  protected get target(): Container {
    return this._title;
  }
  protected set shade(tint: number) {
    this._title.tint = this._amount.tint = tint;
  }
  protected showAmount(text: string): void {
    this._amount.text = text;
  }

  light(on: boolean): void {
    const { titleSize, amountSize } = this.place;
    const style = on ? this.styles.lit : this.styles.plain;
    this._title.style = toTextStyle({ ...style, fontSize: titleSize });
    this._amount.style = toTextStyle({ ...style, fontSize: amountSize });
    gsap.killTweensOf(this._title);
    this._title.scale.set(1);
    if (on) gsap.to(this._title, { scaleX: 1.2, scaleY: 1.2, duration: 1, ease: 'none', yoyo: true, repeat: -1 });
  }
}
