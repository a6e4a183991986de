/** A cell of the bonus board, both from 0 at the top left. */
export interface BoardCell {
  column: number;
  row: number;
}

export const BOARD_SIZE = 5;
export const CARD_COUNT = 3;
export const START_CELL: BoardCell = { column: 2, row: 4 };

export const Arrow = { left: 1, right: 2, up: 3, down: 4 } as const;

/** How an arrow changes the token's cell, by the arrow's id. */
export const arrowSteps: Partial<Record<number, BoardCell>> = {
  [Arrow.left]: { column: -1, row: 0 },
  [Arrow.right]: { column: 1, row: 0 },
  [Arrow.up]: { column: 0, row: -1 },
  [Arrow.down]: { column: 0, row: 1 },
};

/** An unknown arrow leaves the cell as it is. */
export function cellAfter({ column, row }: BoardCell, arrow: number): BoardCell {
  const step = arrowSteps[arrow] ?? { column: 0, row: 0 };
  return { column: column + step.column, row: row + step.row };
}

export const isOnBoard = ({ column, row }: BoardCell): boolean =>
  [column, row].every((index) => index >= 0 && index < BOARD_SIZE);
