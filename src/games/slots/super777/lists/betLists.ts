import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { TWO_COLUMN_COUNT } from '../../parts/lists/CompoNumRowBetTable.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { CompoListBetCoin as PlateListBetCoin } from '../../parts/plates/CompoListBetCoin.ts';
import { SHADE_ALPHA } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta } from '../looks.ts';

const UPPER_STOPS = ['#ffffeb', '#ffffeb', '#ffff01'];

/** The y of the line table when it is closed, and when it is open. */
const [POSYSTARTTWEEN, POSYENDTWEEN] = [620, 435];
const ONE_COLUMN = { rowHeight: 35, padding: 2.5 };
const TWO_COLUMNS = { rowHeight: 35.5, padding: 4.25 };

export const lineTableLook = (): SlideListLook => ({
  ...(PreLoaderConfig.CompoListNumRowBet.listNumber.length === TWO_COLUMN_COUNT ? TWO_COLUMNS : ONE_COLUMN),
  x: 122,
  y: POSYSTARTTWEEN,
  openY: POSYENDTWEEN,
  width: 125,
  background: { atlas: atlas.background, frame: 'BackgroundListRow', keepsSize: true },
  shade: SHADE_ALPHA,
  text: PreLoaderConfig.CompoListNumRowBet.styleNormal ?? {},
  finishesOpening: true,
});

/** The list of bet levels. A level that can't be paid brings the deposit notice, and the list stays open. */
export class CompoListBetCoin extends PlateListBetCoin {
  constructor() {
    super({
      x: 397,
      y: 628,
      width: 155,
      rowHeight: 48,
      finishesOpening: true,
      rowPlate: { atlas: atlas.button, frame: 'BgChung' },
      window: { width: 155, extraHeight: 4 },
      text: alberta(20),
      fills: { normal: [...UPPER_STOPS, '#d3460b', '#d3460b'], chosen: [...UPPER_STOPS, '#25ff0c', '#25ff0c'] },
    });
  }

  protected override refuse(): void {
    game().popupController.showTooFewCoins();
  }
}
