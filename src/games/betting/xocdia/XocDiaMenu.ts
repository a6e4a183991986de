import { BettingMenu } from '../framework/menu/BettingMenu.ts';
import type { MenuEntries, MenuLook } from '../framework/menu/BettingMenu.ts';
import { game, POPUP_ATLAS } from './game.ts';

export class XocDiaMenu extends BettingMenu {
  protected readonly look: MenuLook = { atlas: POPUP_ATLAS, gap: 10, frameExtra: 20, fontSize: 22, lineY: 68 };

  /** The room has no statistics popup and no report, so these two items do nothing. */
  protected override get entries(): MenuEntries {
    return {
      ...super.entries,
      lichsucuoc: [
        { name: 'btnHistory', icon: 'IconHistory', text: 'txtHistory', action: () => this.onClickBtnHistory() },
      ],
      thongke: [{ name: 'btnStatistics', icon: 'IconStatistics', text: 'txtHistory' }],
      report: [{ name: 'btnReport', icon: 'IconSupport', text: 'txtSupport' }],
    };
  }

  onClickBtnHistory(): void {
    const { popupController, gameBoard } = game();
    popupController.showPopupHistory_XocDia(gameBoard.ListHistoryBetAndHistoryResult);
  }
}
