import { LineBColumnBase } from '../../lineb/reels/LineBColumnBase.ts';
import { DRAGON } from '../../lineb/symbols.ts';
import { game } from '../game.ts';
import { GoldenFangScrollItem } from './GoldenFangScrollItem.ts';

const FILLERS = Array.from({ length: 14 }, (_, index) => index + 1);
const FREE_SPIN_FILLERS = FILLERS.filter((symbol) => symbol !== DRAGON);

export class ScrollLine extends LineBColumnBase<GoldenFangScrollItem> {
  protected readonly Cell = GoldenFangScrollItem;
  static readonly HEIGHT_ITEM = 132;

  protected get rollingSymbols(): readonly number[] {
    return game().gameBoard.isFreeSpin ? FREE_SPIN_FILLERS : FILLERS;
  }
}
