/** What the reels show: from the left, each reel's symbols from the top. */
export type Board = readonly (readonly number[])[];

/** A place on the board, both from 0. */
export interface Cell {
  reel: number;
  row: number;
}

/** From the left, and within a reel from the top. */
export function findSymbol(board: Board, symbol: number): Cell[] {
  return board.flatMap((symbols, reel) => symbols.flatMap((shown, row) => (shown === symbol ? [{ reel, row }] : [])));
}

/** The form in which reels travel: "3,1,9,2" for each. */
export const boardToTexts = (board: Board): string[] => board.map((symbols) => symbols.join(','));
export const boardFromTexts = (texts: readonly string[]): number[][] =>
  texts.map((text) => text.split(',').map(Number));
