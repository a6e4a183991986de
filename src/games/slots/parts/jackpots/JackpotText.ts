import { Text } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import type { JackpotCountRules } from '../../framework/jackpots/JackpotCounter.ts';
import { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import type { LockPlace } from '../../framework/jackpots/CompoLockJackpot.ts';
import { ItemJackpotType } from '../../framework/jackpots/ItemJackpotType.ts';

/** Place and text sizes of one tier. */
export interface JackpotTextPlace {
  x: number;
  y: number;
  titleSize: number;
  amountSize: number;
  /** Below the tier's origin. */
  titleY?: number;
  amountY: number;
  /** The room on the amount's plate. */
  amountWidth?: number;
  lock: LockPlace;
}

export interface JackpotTextStyles {
  /** For the tier that the stake reaches, and for the others. */
  lit: TextStyleRecord;
  plain: TextStyleRecord;
  /** Where the amounts look different from the titles. */
  litAmount?: TextStyleRecord;
  plainAmount?: TextStyleRecord;
  /** Until the stake has been compared with the jackpots for the first time; the plain ones by default. */
  first?: { title?: TextStyleRecord; amount: TextStyleRecord };
  amountSizes?: SizesByLength;
  /** The centre by default. */
  titleAnchor?: PointData;
  /** For scenery that has the names painted on it. */
  hidesTitles?: boolean;
  /** Scale up to which the lit title pulses; 1 for no pulse. */
  pulse?: number;
  countRules?: JackpotCountRules;
}

/** A jackpot shown as its name and its amount. */
export class JackpotText extends JackpotItem {
  private readonly _title: Text;
  private readonly _amount: Text;

  constructor(
    tier: number,
    private readonly _place: JackpotTextPlace,
    private readonly _styles: JackpotTextStyles,
  ) {
    super(tier, _place.lock, _styles.countRules);
    const { x, y, titleY = 0, amountY } = _place;
    const { titleAnchor = 0.5, hidesTitles } = _styles;
    this.position.set(x, y);
    this._title = this.addChild(new Text({ text: ItemJackpotType.getBgByType(tier), anchor: titleAnchor, y: titleY }));
    this._title.visible = !hidesTitles;
    this._amount = this.addChild(new Text({ text: '0', anchor: 0.5, y: amountY, eventMode: 'none' }));
    this._amount.visible = PreLoaderConfig.IsShowCoinJackpot ?? false;
    const { plain, plainAmount = plain, first } = _styles;
    this._dress(first?.title ?? plain, first?.amount ?? plainAmount);
  }

  get target(): Container {
    return this._title;
  }

  protected set shade(tint: number) {
    this._title.tint = this._amount.tint = tint;
  }

  protected showAmount(text: string): void {
    writeSized(this._amount, text, this._styles.amountSizes);
    fitWidth(this._amount, this._place.amountWidth ?? Infinity);
  }

  activeItemJackpot(on: boolean): void {
    const { lit, plain, litAmount = lit, plainAmount = plain, pulse = 1.2 } = this._styles;
    this._dress(on ? lit : plain, on ? litAmount : plainAmount);
    this._title.interactButtonMode = on;
    this.pulse(this._title, on ? pulse : 1);
  }

  private _dress(title: TextStyleRecord, amount: TextStyleRecord): void {
    this._title.style = toTextStyle({ ...title, fontSize: this._place.titleSize });
    this._amount.style = toTextStyle({ ...amount, fontSize: this._place.amountSize });
    this.showAmount(this._amount.text);
  }
}
