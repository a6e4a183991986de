import { CompoNumRowBetTable } from '../lists/CompoNumRowBetTable.ts';
import { plateDisplay } from './plateDisplay.ts';

/** The list of row or line counts in games with plates. */
export class CompoListBetRow extends CompoNumRowBetTable {
  protected override isPayable(index: number): boolean {
    return plateDisplay().checkIndexBetRow(index);
  }

  protected override choose(index: number): void {
    plateDisplay().updateRowBet(index);
    this.close();
  }
}
