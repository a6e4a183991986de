import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { ReelLook, ReelMotion } from '../../framework/reels/ReelLook.ts';
import { atlas } from '../atlases.ts';

export const WILD = 1;
export const SCATTER = 2;
export const HEIGHT_ITEM = 136;
/** The ordinary symbols, which pass by while a reel rolls. */
export const FILLER = [3, 4, 5, 6, 7, 8, 9, 10, 11];

const listPositionScroll = [-10, 148, 304, 462, 622];
/** Cells above and below the visible rows. */
const SPARE_CELLS = 2;
/** Seconds of one pass of a roll. */
const timePlayTurning = 0.225;

/** How the reels and the bonus's rolls start and land. */
export const startAndLanding = {
  drop: -1,
  windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
  settle: { seconds: 0.4, ease: 'back.out(3)' },
} satisfies Partial<ReelMotion>;

export function reelLook(): ReelLook {
  const { maxLineConfig, maxItemConfig } = PreLoaderConfig.ConfigGroupScrollLine;
  const [rows = 3] = maxItemConfig;
  return {
    atlas: atlas.item,
    columns: listPositionScroll.slice(0, maxLineConfig),
    firstRow: 0,
    rows,
    pitch: HEIGHT_ITEM,
    cells: { count: rows + 2 * SPARE_CELLS, above: SPARE_CELLS },
    window: { x: -106, y: -68, width: 860, height: 410 },
    motion: { ...startAndLanding, pass: timePlayTurning, from: -SPARE_CELLS, to: SPARE_CELLS },
  };
}
