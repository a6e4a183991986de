import { CompoNumRowBetTable } from '../../parts/lists/CompoNumRowBetTable.ts';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

const ROWS = { width: 140, rowHeight: 43, columns: 1, finishesOpening: true };
const PLATE = { atlas: atlas.button, frame: 'bgBetCoin' };

export const columnListLook = (): SlideListLook => ({
  ...ROWS,
  x: 81,
  y: 620,
  lift: 0,
  window: { width: 150, extraHeight: 10 },
  rowPlate: { ...PLATE, fits: true },
  text: numberStyle(14),
});

export const levelListLook = (): SlideListLook => ({
  ...ROWS,
  x: 220,
  y: 635,
  window: { width: 170, extraHeight: 10 },
  rowPlate: { ...PLATE, hasDividers: true },
  text: { ...numberStyle(20), strokeThickness: 5 },
});

/** Closes after a refusal too. */
export class ColumnChoiceList extends CompoNumRowBetTable {
  protected override refuse(index: number): void {
    this.close();
    super.refuse(index);
  }
}
