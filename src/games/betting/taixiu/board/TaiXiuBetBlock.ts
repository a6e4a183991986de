import { Rectangle } from 'pixi.js';
import type { Container, PointData, Size } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { TaiXiuBetCell } from './TaiXiuBetCell.ts';
import type { CellLook } from './TaiXiuBetCell.ts';

export interface BlockLook {
  name: string;
  ids: readonly number[];
  cell: CellLook;
  /** Lies under the cells. */
  background?(): Container;
  /** The place of the cell with this index. Both sizes are as shown, scale included. */
  place(index: number, cell: Size, background: Size): PointData;
  /** The area in which the chips of the cell with this index land. */
  anchor(index: number): readonly [x: number, y: number, width: number, height: number];
  /** Called when the cells stand. */
  addCaptions?(block: Container): void;
}

/** The area of a block in which the chips of one bet land. */
export class TaiXiuChipAnchor extends Rectangle {
  /** Whole coordinates, with both ends of each side included. */
  randomPoint(): PointData {
    return { x: NumberUtils.randRange(this.left, this.right), y: NumberUtils.randRange(this.top, this.bottom) };
  }
}

/** A group of cells of one kind, with their chip anchors. */
export class TaiXiuBetBlock extends GameCompo {
  readonly cells = new Map<number, TaiXiuBetCell>();
  readonly anchors = new Map<number, TaiXiuChipAnchor>();

  constructor(private readonly _look: BlockLook) {
    super({ label: _look.name });
  }

  protected build(): void {
    const { _look: look } = this;
    const background = look.background?.();
    if (background) this.addChild(background).eventMode = 'none';
    look.ids.forEach((id, index) => {
      const cell = this.addChild(new TaiXiuBetCell(id, look.cell));
      const { width, height } = cell.getWidthHeightBackground();
      const shown = { width: width * cell.scale.x, height: height * cell.scale.y };
      cell.position.copyFrom(look.place(index, shown, background ?? { width: 0, height: 0 }));
      this.cells.set(id, cell);
      this.anchors.set(id, new TaiXiuChipAnchor(...look.anchor(index)));
    });
    look.addCaptions?.(this);
  }
}
