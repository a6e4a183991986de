import { LineBColumn } from '../lineb/LineBColumn.ts';
import { dragon, luck } from '../lineb/symbolKind.ts';
import { game } from './game.ts';
import { ScrollItem } from './ScrollItem.ts';

const low = [6, 7, 8, 9, 10, 11];
const highest = 20;

export class ScrollLine extends LineBColumn<ScrollItem> {
  protected makeCell(): ScrollItem {
    return new ScrollItem();
  }

  /** The bet decides which great symbols there are; free spins have no others. */
  protected get rollingSymbols(): readonly number[] {
    const { symbolBet, isFreeSpin } = game().gameBoard;
    const great = [13, 14, 15, 16, 17].map((id) => id + symbolBet - 1).filter((id) => id <= highest);
    return isFreeSpin ? [dragon, luck, ...great] : [dragon, luck, ...low, ...great];
  }
}
