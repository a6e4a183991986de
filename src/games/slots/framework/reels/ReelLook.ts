/** How a slot's reels are built and how they move. Lengths are pixels, times seconds. */
export interface ReelLook {
  /** The atlas of the symbols: "item3Run0.png", "item3Run1.png" … is symbol 3. */
  atlas: string;
  /** Middle of each column. */
  columns: readonly number[];
  /** Middle of the first row that is seen. */
  firstRow: number;
  rows: number;
  /** Distance between two rows. */
  pitch: number;
  /** The cells of a column, and how many of them lie above the first row; 7 and 2 by default. */
  cells?: { count: number; above: number };
  /** The mask over the columns. */
  window: { x: number; y: number; width: number; height: number };
  motion: ReelMotion;
}

export interface ReelMotion {
  /** Duration of one pass of the roll. */
  pass: number;
  /** Where a pass begins and ends, and where the result drops in: in symbols below the place of rest. */
  from: number;
  to: number;
  drop: number;
  /** Cells by which the pictures move down from one pass to the next; `to - from` by default. */
  wrap?: number;
  /** Before the roll the column draws back, for `seconds` plus `secondsPerPass` for each pass that follows. */
  windUp?: { seconds?: number; secondsPerPass?: number; ease: string };
  settle: { seconds: number; ease: string };
}

/** Draws back, rolls over four symbols, and drops the result in with a bounce. */
export const BOUNCING_MOTION: ReelMotion = {
  pass: 0.15,
  from: -2,
  to: 2,
  drop: -2,
  windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
  settle: { seconds: 0.4, ease: 'back.out(3)' },
};

/** One spin of one column. */
export interface ColumnSpin {
  /** Passes after the first. A fraction cuts the last pass short. */
  passes: number;
  delay?: number;
  settleSeconds?: number;
  /** Only for show: the column stops with what it has rolled. */
  isFake?: boolean;
  /** The result has dropped in. */
  onStop?: () => void;
  /** The column stands still. */
  onSettled?: () => void;
}
