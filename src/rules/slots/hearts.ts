import type { Board, Cell } from './board.ts';

/** A heart that shows its value on the reels, and one that keeps it hidden until the bonus. */
export const HEART = 12;
export const HIDDEN_HEART = 13;
const HEARTS_FOR_BONUS = 3;

export const isHeart = (symbol: number | undefined): boolean => symbol === HEART || symbol === HIDDEN_HEART;

/** The cells whose value passes `test`, in reading order. */
export function cellsWhere(board: Board, test: (value: number) => boolean): Cell[] {
  const cells = board.flatMap((values, reel) => values.flatMap((value, row) => (test(value) ? [{ reel, row }] : [])));
  return cells.sort((a, b) => a.row - b.row || a.reel - b.reel);
}

/** The hearts that open the bonus: those of the rows that hold three or more, in reading order. */
export function triggerHearts(board: Board): Cell[] {
  const hearts = cellsWhere(board, isHeart);
  return hearts.filter(({ row }) => hearts.filter((other) => other.row === row).length >= HEARTS_FOR_BONUS);
}

export interface HeartMove {
  from: Cell;
  to: Cell;
}

/** Pairs the k-th heart with the k-th marked cell. Only a pair within one row is a move. */
export function heartMoves(hearts: readonly Cell[], marks: Board): HeartMove[] {
  const targets = cellsWhere(marks, (mark) => mark !== 0);
  return hearts.flatMap((from, index) => {
    const to = targets[index];
    return to && to.row === from.row && to.reel !== from.reel ? [{ from, to }] : [];
  });
}

/** Hearts that touch at a side form a group. Groups and their cells are in reading order. */
export function heartGroups(board: Board): Cell[][] {
  const hearts = cellsWhere(board, isHeart);
  const touch = (a: Cell, b: Cell): boolean => Math.abs(a.reel - b.reel) + Math.abs(a.row - b.row) === 1;
  const groups: Cell[][] = [];
  for (const first of hearts) {
    if (groups.some((group) => group.includes(first))) continue;
    const reached = new Set([first]);
    for (const cell of reached) for (const other of hearts) if (touch(cell, other)) reached.add(other);
    groups.push(hearts.filter((cell) => reached.has(cell)));
  }
  return groups;
}
