import type { Cell } from '../../../../rules/slots/board.ts';
import { isHeart } from '../../../../rules/slots/hearts.ts';
import type { ReelLook } from '../../framework/reels/ReelLook.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { FILLER, HEIGHT_ITEM, startAndLanding } from '../reels/reelLook.ts';
import { ScrollItemBonus } from './ScrollItemBonus.ts';

export const rollLook: ReelLook = {
  atlas: atlas.item,
  columns: [0],
  firstRow: 0,
  rows: 1,
  pitch: HEIGHT_ITEM,
  cells: { count: 3, above: 1 },
  window: { x: -80, y: -67, width: 160, height: HEIGHT_ITEM },
  motion: { ...startAndLanding, pass: 0.15, from: -1, to: 1 },
};

/** The small reel of one cell of the bonus grid. */
export class ScrollLineBonus extends SlotColumnBase<ScrollItemBonus> {
  protected readonly Cell = ScrollItemBonus;
  protected readonly rollingSymbols: readonly number[] = FILLER;

  constructor(readonly cell: Cell) {
    super(cell.reel, rollLook);
    this.label = `lineScrollBonus${cell.reel}${cell.row}`;
  }

  protected override build(): void {
    super.build();
    // The outer symbols are seen until the first landing.
    for (const item of this.listItem) item.visible = true;
  }

  /** A heart that lands becomes a standing heart. */
  override showResult(): void {
    const { gameBoard, componentController } = game();
    const { reel, row } = this.cell;
    const item = this.visibleCells[0]!;
    item.changeIcon(gameBoard.listResultBonus[reel]?.[row] ?? item.type, gameBoard.listRateBonus[reel]?.[row]);
    if (isHeart(item.type)) componentController.compoBonusGame.createItemFakeAtPosition(item.type, this.cell);
  }
}
