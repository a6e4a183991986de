import { WILD } from './reelLook.ts';

/** How one wild picture, three rows high, covers the wild rows of a reel. Rows count from 0 at the top. */
export interface WildLayout {
  /** The cell that shows the picture, and the row on which the picture's middle stands. */
  row: number;
  middle: number;
  /** The other wild cells, which are hidden. */
  hidden: number[];
}

const LAYOUTS: Record<string, WildLayout> = {
  WWW: { row: 1, middle: 1, hidden: [0, 2] },
  'WW-': { row: 0, middle: 0, hidden: [1] },
  '-WW': { row: 2, middle: 2, hidden: [1] },
  'W--': { row: 0, middle: -1, hidden: [] },
  '--W': { row: 2, middle: 3, hidden: [] },
};

/** Undefined for a reel without wilds, and for wilds that no part of the picture fits. */
export const wildLayoutOf = (symbols: readonly number[]): WildLayout | undefined =>
  LAYOUTS[symbols.map((symbol) => (symbol === WILD ? 'W' : '-')).join('')];
