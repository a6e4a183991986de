import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.CandySlotGameId, () => import('../../games/slots/candy/index.ts'));

/** What no spin of Candy shows. */
export const candy: Entries = {
  CandySetting: showing(({ componentController }) => componentController.compoSetting?.show()),
  CandyMoreFree: showing(({ componentController }) => componentController.compoFreeSpin.showMoreFree(12)),
  CandyFreeSpinResult: showing(({ componentController: { compoFreeSpin } }) => {
    compoFreeSpin.numFree = 7;
    compoFreeSpin.showResultFreeSpin(5000);
  }),
  CandyDropIn: showing(({ displayController }) => {
    displayController.hideAllItemScrollLine();
    displayController.schedule(1, () => displayController.playTurningFakeHideStartFree());
  }),
  CandyLineResult: showing(({ displayController }) => displayController.showItemsWinAndCoinWinForLine(1500, 5, 3)),
};
