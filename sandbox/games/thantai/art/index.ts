import type { AtlasTable, Draw } from '../../../art/kit.ts';
import { chance, clear, layers, linear, placed, series, sparkle } from '../../../art/kit.ts';
import { startDoors } from '../../../art/atlases/slotDoors.ts';
import { barFrames } from './bar.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';

/** A curtain of golden light through which a new reel comes in. */
function curtain(phase: number): Draw {
  const random = chance(3);
  const strength = Math.sin(Math.PI * Math.min(1, 0.15 + phase));
  return layers(
    (ctx, w, h) => {
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
        clear('#ffd23a', 0),
        clear('#fff2b0', 0.85 * strength),
        clear('#ffd23a', 0),
      ]);
      ctx.fillRect(0, 0, w, h);
    },
    ...Array.from({ length: 16 }, () => {
      const [x, y, size] = [random() * 110, (random() * 400 + 400 - phase * 240) % 400, 12 + random() * 26];
      return placed(x, y, size * strength + 1, size * strength + 1, sparkle());
    }),
  );
}

export const atlases: AtlasTable = {
  AtlasThanTaiBg: sceneFrames,
  AtlasThanTaiButton: barFrames,
  AtlasThanTaiSlotItem: symbolFrames,
  AtlasThanTaiSlotEffect: { ...series('colWin', 14, 140, 426, curtain), ...startDoors },
};
