import type { BetRange } from '../../../../net/protocol/betting.ts';
import { BettingPopupsBase } from '../../framework/BettingPopupsBase.ts';
import { BauCuaBetRangePopup } from './BauCuaBetRangePopup.ts';

export class BauCuaPopupController extends BettingPopupsBase {
  popupChoiceBetRateBaucua?: BauCuaBetRangePopup;

  showPopupChoiceBetRateBauCua(ranges: readonly BetRange[]): void {
    const popup = (this.popupChoiceBetRateBaucua ??= new BauCuaBetRangePopup(this));
    popup.initData(ranges);
    this.showPopup(popup);
  }

  override disposeInGame(): void {
    super.disposeInGame();
    this.popupChoiceBetRateBaucua?.dispose();
    this.popupChoiceBetRateBaucua = undefined;
  }
}
