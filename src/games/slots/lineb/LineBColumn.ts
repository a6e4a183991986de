import { SlotColumnBase } from '../framework/reels/SlotColumnBase.ts';
import { slot } from '../framework/slot.ts';
import type { LineBScrollItem } from './LineBScrollItem.ts';
import type { LineBGameBoard } from './LineBGameBoard.ts';
import { dragon, luck } from './symbolKind.ts';

/** A reel on which collected dragons may land after it has stopped. */
export abstract class LineBColumn<Cell extends LineBScrollItem> extends SlotColumnBase<Cell> {
  protected get board(): LineBGameBoard {
    return slot().gameBoard as LineBGameBoard;
  }

  override showResult(): void {
    super.showResult();
    if (!this.board.isSpinDragon) return;
    const before = this.board.listResultOriginal[this.id] ?? [];
    this.visibleCells.forEach((cell, row) => cell.changeIcon(before[row] ?? cell.type));
  }

  showDragons(): void {
    for (const [reel, row] of this.board.listPositionDragon) {
      if (reel === this.id) this.visibleCells[row]!.changeIcon(dragon);
    }
  }

  /** Each bringer of luck moves when its reel stands still; tells how many there are. */
  playEffectWild(): number {
    const found = this.visibleCells.filter(({ type }) => type === luck);
    for (const cell of found) cell.playMovie();
    return found.length;
  }
}
