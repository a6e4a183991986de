/*
 * Provides the two lists from which a player picks the number of lines and the bet per line. Both
 * take their look from one helper and differ in place and width. A refused choice closes the list
 * and leads to a deposit notice.
 */
import { CompoNumRowBetTable } from '../../parts/lists/CompoNumRowBetTable.ts';
import { CompoSelectedBetCoin } from '../../framework/lists/CompoSelectedBetCoin.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

/**
 * The window may be wider than the rows: the line counts have rows of 140 in a window of 150, the
 * bets 170 in 170.
 */
const listLook = (x: number, y: number, width: number, windowWidth: number): SlideListLook => ({
  x,
  y,
  width,
  rowHeight: 33,
  rowPlate: { atlas: atlas.bg, frame: 'BackGroundLine', fits: true, border: 0xf2c14e, hasDividers: true },
  finishesOpening: true,
  window: { width: windowWidth, extraHeight: 10 },
  text: numberStyle(20),
});

/** The line counts, which rise from their box on the bar. */
export class LineCountList extends CompoNumRowBetTable {
  constructor() {
    super({ ...listLook(112, 625, 140, 150), columns: 1 });
  }

  protected override refuse(index: number): void {
    this.close();
    // The index must belong to an existing label, as the exclamation mark checks nothing at run
    // time. CompoBetLine gives the same notice when the limit does not exceed the stake.
    game().popupController.showDepositNotice('SelectRowBet', this.labels[index]!);
  }
}

/** The bets per line. */
export class BetLevelList extends CompoSelectedBetCoin {
  constructor() {
    super(listLook(251, 622, 170, 170));
  }

  protected override refuse(index: number): void {
    this.close();
    game().popupController.showDepositNotice('SelectCoinBet', this.labels[index]!);
  }
}
