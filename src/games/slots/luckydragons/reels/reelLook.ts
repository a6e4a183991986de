import { textures } from '../../../../net/resources/Atlases.ts';
import type { ReelLook } from '../../framework/reels/ReelLook.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';

const HEIGHT_ITEM = 98;

/** The reels' background and the first row's picture both begin this far above the reels' origin. */
export const REELS_TOP = -23;

/** Where a pass of the roll begins, in cells below the place of rest. It depends on the height of the pictures. */
function loopStartOf(cellHeight: number): number {
  const columnHeight = 6 * HEIGHT_ITEM + cellHeight;
  const restY = REELS_TOP + cellHeight / 2 - 2 * HEIGHT_ITEM;
  return (HEIGHT_ITEM - columnHeight / 2 - restY) / HEIGHT_ITEM;
}

export function reelLook(): ReelLook {
  const { height } = textures(atlas.item, `item${symbols.dragon}Run`)[0]!;
  const loopStart = loopStartOf(height);
  return {
    atlas: atlas.item,
    columns: [90, 232, 375, 520, 665],
    firstRow: REELS_TOP + height / 2,
    rows: 4,
    pitch: HEIGHT_ITEM,
    window: { x: -73, y: -5, width: 838, height: 402 },
    motion: {
      pass: 0.15,
      from: loopStart,
      to: 2,
      drop: loopStart,
      wrap: 3,
      windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
      settle: { seconds: 0.4, ease: 'back.out(3)' },
    },
  };
}
