import { numbered, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { lay } from '../../../art/kit/combine.ts';
import { still } from '../../../art/kit/still.ts';
import { caustics } from './kit/caustics.ts';
import { abyss, atlantis, reef } from './kit/seaScenes.ts';

const [WIDTH, HEIGHT] = [1280, 720];

/** A sea in four quarters, which together show the whole. */
function quarters(scene: Draw, sea: number): Frames {
  const whole = still(scene);
  return Object.fromEntries(
    [0, 1, 2, 3].map((quarter) => {
      const [x, y] = [(quarter % 2) * -WIDTH * 0.5, Math.floor(quarter / 2) * -HEIGHT * 0.5];
      const part: Draw = (ctx) => lay(ctx, whole(ctx, WIDTH, HEIGHT), x, y);
      return [`Bg${sea * 4 + quarter + 1}`, tile(WIDTH / 2, HEIGHT / 2, part)];
    }),
  );
}

/** What lies behind the fish: in the ordinary rooms, in those for high stakes, and where the bosses live. */
export const fishSea: AtlasTable = {
  AtlasBackgroundBanCa: Object.assign({}, ...[reef, atlantis, abyss].map(quarters)),
  AtlasWaves: numbered('WaveBG0Wawing', 24, 320, 180, (phase) => caustics(phase, 0.26, 2)),
};
