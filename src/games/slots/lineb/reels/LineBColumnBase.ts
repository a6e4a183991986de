import { textures } from '../../../../net/resources/Atlases.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { lineB } from '../lineB.ts';
import { PHUC } from '../symbols.ts';
import type { LineBCellBase } from './LineBCellBase.ts';

/** The symbol whose picture gives the reels their rest position. */
const MEASURED_SYMBOL = 3;
const FIRST_ROW_LIFT = 23;

/** The middle of the first visible row, which follows from the height of the game's pictures. */
export const firstRowOf = (atlas: string): number =>
  textures(atlas, `item${MEASURED_SYMBOL}Run`)[0]!.height / 2 - FIRST_ROW_LIFT;

/** A reel that stops on the board as it was dealt; wilds may be put on it afterwards. */
export abstract class LineBColumnBase<Cell extends LineBCellBase = LineBCellBase> extends SlotColumnBase<Cell> {
  get phucCells(): Cell[] {
    return this.visibleCells.filter(({ type }) => type === PHUC);
  }

  override showResult(): void {
    const symbols = lineB().gameBoard.landingResult[this.id] ?? [];
    for (const [row, cell] of this.visibleCells.entries()) cell.changeIcon(symbols[row] ?? cell.type);
  }

  /** One cue for each Phuc. */
  playPhucSounds(): void {
    for (let left = this.phucCells.length; left > 0; left--) lineB().soundController.cue('playPhuc');
  }

  playEffectWild(): void {
    for (const cell of this.phucCells) cell.playMovie();
  }
}
