import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { CompoListBetCoin } from '../../parts/plates/CompoListBetCoin.ts';
import { CompoListBetRow } from '../../parts/plates/CompoListBetRow.ts';
import { SHADE_ALPHA } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';

const listLook = (x: number): SlideListLook => ({
  x,
  y: 636,
  width: 130,
  rowHeight: 36,
  columns: 1,
  lift: 23,
  speed: 1000,
  finishesOpening: true,
  // Behind the buttons of the bar.
  layer: 1,
  rowPlate: { atlas: atlas.button, frame: 'bgItemBet' },
  window: { width: 155, extraHeight: 20 },
  text: lettering('fontHelvetins', 30),
});

export class MonoCompoListBetCoin extends CompoListBetCoin {
  constructor() {
    super({ ...listLook(288), shade: SHADE_ALPHA });
  }

  protected override refuse(): void {
    game().popupController.showTooFewCoins();
  }
}

export class MonoCompoListBetRow extends CompoListBetRow {
  constructor() {
    super({ ...listLook(152), ease: 'none' });
  }

  override openTableLine(): void {
    if (this.isOpen) this.close();
    else super.openTableLine();
  }
}
