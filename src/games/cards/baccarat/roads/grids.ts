import { Graphics } from 'pixi.js';
import { cellsOf, colourOf, columnsOf, ROAD_ROWS } from '../../../../rules/baccarat/roads.ts';
import type { Cell, Column, RoadColour } from '../../../../rules/baccarat/roads.ts';
import { TablePart } from '../parts.ts';
import { disc, drawPairs, INK, ring, slash } from './marks.ts';
import type { DrawMark, Spot } from './marks.ts';

export interface GridSize {
  columns: number;
  /** The side of a cell, in pixels. */
  cell: number;
}

export const MAIN_GRID: GridSize = { columns: 23, cell: 20 };
const DERIVED_GRID: GridSize = { columns: 30, cell: 15 };

/** Squares in six rows, as dark as the panel, so that the marks shine. */
abstract class RoadGrid extends TablePart {
  protected readonly _ink = new Graphics();

  constructor(protected readonly _size: GridSize) {
    super();
    const { columns, cell } = _size;
    const [width, height] = [columns * cell, ROAD_ROWS * cell];
    const squares = new Graphics().rect(0, 0, width, height).fill(0x2b1a3b);
    for (let column = 1; column < columns; column++) squares.rect(column * cell, 0, 1, height);
    for (let row = 1; row < ROAD_ROWS; row++) squares.rect(0, row * cell, width, 1);
    this.addChild(squares.fill(0x463058), this._ink);
  }

  /** Whether a mark of this colour no longer fits, so that all roads must start afresh. */
  abstract isClean(colour?: RoadColour): boolean;

  protected _spotOf({ column, row }: Cell): Spot {
    const { cell } = this._size;
    return { x: (column + 0.5) * cell + 0.5, y: (row + 0.5) * cell + 0.5, radius: cell * 0.42 };
  }
}

/** Every round in order, down each column. */
export class BeadRoadGrid extends RoadGrid {
  private _rounds: (readonly number[])[] = [];

  constructor() {
    super(MAIN_GRID);
  }

  updateRoad(resultIds: readonly number[]): void {
    // Only a tie can come to a full grid, as it never clears the roads.
    if (this.isClean()) this._rounds = this._rounds.slice(ROAD_ROWS);
    this._rounds.push(resultIds);
    this._ink.clear();
    this._rounds.forEach((ids, i) => {
      const spot = this._spotOf({ column: Math.floor(i / ROAD_ROWS), row: i % ROAD_ROWS });
      disc(this._ink, spot, INK[colourOf(ids) ?? 'tie']);
      drawPairs(this._ink, spot, ids);
    });
  }

  isClean(_colour?: RoadColour): boolean {
    return this._rounds.length >= this._size.columns * ROAD_ROWS;
  }

  cleanUIGrid(): void {
    this._rounds = [];
    this._ink.clear();
  }
}

/** A road in which each streak of one colour has a column. */
class StreakGrid extends RoadGrid {
  readonly marks: RoadColour[] = [];
  /** The place of the last mark. */
  protected _lastSpot?: Spot;

  constructor(
    size: GridSize,
    private readonly _drawMark: DrawMark,
  ) {
    super(size);
  }

  addRoad(colour: RoadColour): void {
    this._lastSpot = this._spotOf(this._cellFor(colour));
    this.marks.push(colour);
    this._drawMark(this._ink, this._lastSpot, INK[colour]);
  }

  isClean(colour?: RoadColour): boolean {
    return colour !== undefined && this._cellFor(colour).column >= this._size.columns;
  }

  cleanUIRoad(): void {
    this.marks.length = 0;
    this._lastSpot = undefined;
    this._ink.clear();
  }

  private _cellFor(colour: RoadColour): Cell {
    return cellsOf([...this.marks, colour]).at(-1)!;
  }
}

/** The wins of both sides. A tie is a stroke through the last mark. */
export class BigRoadGrid extends StreakGrid {
  constructor(size = MAIN_GRID) {
    super(size, ring);
  }

  updateRoad(resultIds: readonly number[]): void {
    const colour = colourOf(resultIds);
    if (colour) this.addRoad(colour);
    if (!this._lastSpot) return;
    if (!colour) slash(this._ink, this._lastSpot, INK.tie);
    drawPairs(this._ink, this._lastSpot, resultIds);
  }

  getColumnByIndex(index: number): Column {
    return columnsOf(this.marks)[index];
  }

  getLastIndexColumn(): number {
    return columnsOf(this.marks).length - 1;
  }
}

export class BigEyeRoadGrid extends StreakGrid {
  constructor() {
    super(DERIVED_GRID, ring);
  }
}

export class SmallRoadGrid extends StreakGrid {
  constructor() {
    super(DERIVED_GRID, disc);
  }
}

export class CockroachRoadGrid extends StreakGrid {
  constructor() {
    super(DERIVED_GRID, slash);
  }
}
