import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { ReelLook } from '../../framework/reels/ReelLook.ts';
import { atlas } from '../atlases.ts';

export const HEIGHT_ITEM = 90;
/** The symbols that pass by while a reel rolls. */
export const FILLER = [3, 4, 5, 6, 7, 8, 9];
/** Three symbols on one reel are drawn smaller and further apart, so that they fit the window. */
export const FULL_REEL = { scale: 0.7, lower: [0, 12, 25] };

/** The x of each column and of its light, and the stage area that is bent around it. */
export const COLUMNS = [
  { x: 0, lightX: 8, bulge: { x: 150, y: 150, width: 400, height: 500 } },
  { x: 280, lightX: 284, bulge: { x: 445, y: 150, width: 400, height: 500 } },
  { x: 553, lightX: 560, bulge: { x: 700, y: 160, width: 400, height: 500 } },
];

export const WIND_UP = { seconds: 0.5, ease: 'back.in(2)' };
export const SETTLE = { seconds: 0.4, ease: 'back.out(3)' };

/** Cells above and below the visible rows. */
const SPARE_CELLS = 3;
/** A column's y at rest, and at both ends of a pass. */
const [posStop, posFrom, posTo] = [-224, -480, 40];

export function reelLook(): ReelLook {
  const { maxLineConfig, maxItemConfig } = PreLoaderConfig.ConfigGroupScrollLine;
  // This game's configuration has one number for all reels, where other games have a list.
  const rows = Number(maxItemConfig);
  const [from, to] = [(posFrom - posStop) / HEIGHT_ITEM, (posTo - posStop) / HEIGHT_ITEM];
  return {
    atlas: atlas.item,
    columns: COLUMNS.slice(0, maxLineConfig).map(({ x }) => x),
    firstRow: posStop + SPARE_CELLS * HEIGHT_ITEM,
    rows,
    pitch: HEIGHT_ITEM,
    cells: { count: rows + 2 * SPARE_CELLS, above: SPARE_CELLS },
    window: { x: -116, y: -20, width: 800, height: 322 },
    motion: { pass: 0.2, from, to, drop: from, wrap: 6, windUp: WIND_UP, settle: SETTLE },
  };
}
