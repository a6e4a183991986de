import { stage } from '../../../ui/stage.ts';
import { BettingMenu } from '../framework/menu/BettingMenu.ts';
import type { MenuEntries, MenuLook } from '../framework/menu/BettingMenu.ts';
import { game, POPUP_ATLAS } from './game.ts';

export class TaiXiuMenu extends BettingMenu {
  protected readonly look: MenuLook = { atlas: POPUP_ATLAS, gap: 7, frameExtra: 6, fontSize: 25, lineY: 65 };

  protected override get entries(): MenuEntries {
    const shared = super.entries;
    return {
      ...shared,
      lichsucuoc: [
        { name: 'btnHistory', icon: 'IconHistory', text: 'txtHistory', action: () => this.onClickBtnHistory() },
      ],
      thongke: [
        {
          name: 'btnStatistics',
          icon: 'IconStatistics',
          text: 'txtStatistic',
          action: () => this.onClickBtnStatistics(),
        },
      ],
      zoom: stage.isMobilePage ? undefined : shared['zoom'],
      doiavatar: shared['doiavatar']?.map((item) => ({ ...item, name: 'doiavatar' })),
      quit: shared['quit']?.map((item) => ({ ...item, text: 'txtExit' })),
    };
  }

  onClickBtnHistory(): void {
    const { popupController, gameBoard } = game();
    popupController.showPopupHistoryBetTaiXiuV2(gameBoard.listHistoryBet);
  }

  onClickBtnStatistics(): void {
    const { popupController, gameBoard } = game();
    popupController.showPopupStatisticalTaiXiu(gameBoard.listHistoryResult);
  }
}
