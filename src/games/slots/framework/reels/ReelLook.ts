/** How a slot's reels are built and how they move. Lengths are pixels, times seconds. */
export interface ReelLook {
  /** The atlas of the symbols: "item3Run0.png", "item3Run1.png" … is symbol 3. */
  atlas: string;
  /** Middle of each column. */
  columns: readonly number[];
  /** Middle of the first row that is seen. */
  firstRow: number;
  rows: number;
  /** From one symbol to the next. */
  pitch: number;
  /** What is seen of the columns while they move. */
  window: { x: number; y: number; width: number; height: number };
  motion: ReelMotion;
}

export interface ReelMotion {
  /** One pass of the roll. */
  pass: number;
  /** Where a pass begins and ends, and where the result drops in: in symbols below the place of rest. */
  from: number;
  to: number;
  drop: number;
  /** Before the roll the column draws back, the longer the more passes follow. */
  windUp?: { secondsPerPass: number; ease: string };
  settle: { seconds: number; ease: string };
}

/** One spin of one column. */
export interface ColumnSpin {
  /** Passes after the first. Parts of one cut the last pass short. */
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
