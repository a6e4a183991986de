import { Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

const usualSeconds = (): number => PreLoaderConfig.CompoOwnerInfo?.durationTween ?? 1;

/** An amount of coins that can count to a new value at an even pace. */
export class CoinText extends Text {
  /** Called with every value that is shown. */
  onShown?: (amount: number) => void;

  private _amount = 0;
  private _count?: gsap.core.Tween;

  constructor(style: TextStyleRecord, anchor: PointData | number = 0.5) {
    super({ text: '0', style: toTextStyle(style), anchor, eventMode: 'none' });
  }

  get amount(): number {
    return this._amount;
  }
  set amount(amount: number) {
    this._amount = amount;
    this.text = Coin(amount);
    this.onShown?.(amount);
  }

  /** Starts from the shown value and replaces a count under way. */
  countTo(to: number, seconds = usualSeconds(), onEnd?: () => void): void {
    this._count = countAmount(this, { from: this._amount, to, seconds }, (amount) => (this.amount = amount), onEnd);
  }

  showAtOnce(amount: number): void {
    this.stop();
    this.amount = amount;
  }

  stop(): void {
    this._count?.kill();
  }
}
