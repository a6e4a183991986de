import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { CompoListBetCoin as PlateListBetCoin } from '../../framework/plates/CompoListBetCoin.ts';
import { SHADE_ALPHA } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta } from '../looks.ts';

const UPPER_STOPS = ['#ffffeb', '#ffffeb', '#ffff01'];

export const lineTableLook = (): SlideListLook => ({
  x: 122,
  y: 620,
  openY: 435,
  width: 125,
  rowHeight: 35,
  padding: 3,
  background: { atlas: atlas.background, frame: 'BackgroundListRow', keepsSize: true },
  shade: SHADE_ALPHA,
  text: PreLoaderConfig.CompoListNumRowBet.styleNormal ?? {},
});

/** The list of bet levels. A level that can't be paid brings the deposit notice, and the list stays open. */
export class CompoListBetCoin extends PlateListBetCoin {
  constructor() {
    super({
      x: 397,
      y: 628,
      width: 155,
      rowHeight: 48,
      padding: 0,
      lift: 15,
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
