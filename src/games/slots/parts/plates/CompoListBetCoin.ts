import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { CompoSelectedBetCoin } from '../../framework/lists/CompoSelectedBetCoin.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { plateDisplay } from './plateDisplay.ts';

/** The usual look of the list: 30 px rows on the frame `bgListBet` of `atlas`. */
export const levelListLook = (atlas: string, text: TextStyleRecord = {}): SlideListLook => ({
  x: 253,
  y: 635,
  width: 148,
  rowHeight: 30,
  background: { atlas, frame: 'bgListBet', extraHeight: 30 },
  window: { width: 155, extraHeight: 4 },
  dividerColors: [0xffff00, 0xffff00],
  text: { fontSize: 20, stroke: 0x7f0000, strokeThickness: 5, ...text },
});

/** The list of bet levels in games with plates. A level that can't be paid is named, and the list stays open. */
export class CompoListBetCoin extends CompoSelectedBetCoin {
  protected override isPayable(index: number): boolean {
    return plateDisplay().checkIndexBetCoin(index);
  }

  protected override choose(index: number): void {
    plateDisplay().updateBetCoin(index);
    this.close();
  }

  protected override refuse(index: number): void {
    plateDisplay().showCurrencyNotice('SelectCoinBet', this.labels[index]!);
  }
}
