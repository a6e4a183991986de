import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { JackpotCounter } from './JackpotCounter.ts';
import { JackpotLockMark } from './JackpotLockMark.ts';
import type { LockPlace } from './JackpotLockMark.ts';
import { tierLock, tierNames } from './tiers.ts';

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
}

export interface JackpotTextStyles {
  /** The jackpot that the stake reaches, and the others. */
  lit: TextStyleRecord;
  plain: TextStyleRecord;
}

const lockedTint = 0x5d5d5d;

/** One jackpot: its name and its growing amount. */
export class JackpotText extends Container {
  private readonly _title: Text;
  private readonly _amount: Text;
  private readonly _counter: JackpotCounter;
  private _lock?: JackpotLockMark;

  constructor(
    readonly tier: number,
    private readonly place: JackpotTextPlace,
    private readonly styles: JackpotTextStyles,
    private readonly lockPlace: LockPlace,
  ) {
    super({ label: `typeJackpot${tier}`, x: place.x, y: place.y });
    const { plate } = place;
    if (plate) this.addChild(new Sprite({ texture: plate.picture, anchor: 0.5, y: plate.y, eventMode: 'none' }));
    this._title = this.addChild(new Text({ text: tierNames[tier]!.toUpperCase(), anchor: 0.5 }));
    this._title.label = `txtType${tier}`;
    this._title.interactButtonMode = true;
    this._amount = this.addChild(new Text({ text: '0', anchor: 0.5, y: place.amountY, eventMode: 'none' }));
    this._amount.label = `jackpot${tier}`;
    this._amount.visible = PreLoaderConfig.IsShowCoinJackpot;
    this._counter = new JackpotCounter((amount) => (this._amount.text = Coin(amount)));
    this.light(false);
  }

  update(amount: number): void {
    this._counter.update(amount);
  }

  /** The stake reaches this jackpot: it shines and breathes. */
  light(on: boolean): void {
    const { titleSize, amountSize } = this.place;
    const style = on ? this.styles.lit : this.styles.plain;
    this._title.style = toTextStyle({ ...style, fontSize: titleSize });
    this._amount.style = toTextStyle({ ...style, fontSize: amountSize });
    gsap.killTweensOf(this._title);
    this._title.scale.set(1);
    if (on) gsap.to(this._title, { scaleX: 1.2, scaleY: 1.2, duration: 1, ease: 'none', yoyo: true, repeat: -1 });
  }

  onHover(over: () => void, out: () => void): void {
    this._title.pointerOver(over);
    this._title.pointerOut(out);
  }

  /** The VIP level may keep it closed. */
  updateLock(): void {
    const lock = tierLock(this.tier);
    if (!lock) return;
    const isLocked = !lock.Enable;
    if (isLocked) this._lock ??= this.addChild(new JackpotLockMark(this.lockPlace, lock.Level ?? ''));
    if (this._lock) this._lock.visible = isLocked;
    this._title.tint = this._amount.tint = isLocked ? lockedTint : 0xffffff;
  }

  override destroy(): void {
    this._counter.stop();
    super.destroy({ children: true });
  }
}
