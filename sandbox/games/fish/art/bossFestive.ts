import { large, pictures, series } from '../../../art/frames.ts';
import type { AtlasTable, Ctx, Draw } from '../../../art/frames.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { luckGod } from '../../../art/kit/luckGod.ts';
import type { LuckGodPose } from '../../../art/kit/luckGod.ts';
import { acts, held, vanishes } from './bossFrames.ts';
import type { Stage } from './bossFrames.ts';
import { bar, cloud, cloudFront, giftFriend } from './kit/gifts.ts';
import { santa } from './kit/santa.ts';

/** Both pass close under the top edge, so they are small and sit low in their frames. */
const SLEIGH: Stage = { w: 420, h: 350, x: 203, y: 210, scale: 0.8 };
const FRIEND: Stage = { w: 270, h: 310, x: 135, y: 180, scale: 0.78 };
const GOD: Stage = { w: 400, h: 450, x: 200, y: 232 };

/** The game mirrors the frame and puts the god over the point 40 pixels before the end of its first quarter. */
const cloudWithTail = (phase: number): Draw =>
  layers(
    placed(470, 112, 110, 55, cloud(phase + 0.5)),
    placed(350, 88, 190, 95, cloud(phase + 0.25)),
    placed(0, 0, 420, 210, cloud(phase)),
  );

function onCloud(ctx: Ctx, pose: LuckGodPose): void {
  luckGod(ctx, pose);
  cloudFront(ctx, 0, 184);
}

/** The bosses that bring presents. The gift box has no death frames. */
export const bossFestive: AtlasTable = {
  AtlasBoss57: large(0.8, {
    ...acts('fish57Swim', 12, 8, SLEIGH, (ctx, phase) => santa(ctx, { phase })),
    ...acts('fish57Attack', 28, 8, SLEIGH, (ctx, phase) =>
      santa(ctx, { phase, toss: Math.min(1, 0.05 + phase * 1.15), mood: phase > 0.6 ? 'shout' : 'smile' }),
    ),
    ...vanishes('fish57Die', 24, SLEIGH, (ctx, phase) =>
      santa(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' }),
    ),
  }),
  AtlasBoss58: large(0.8, {
    ...acts('fish58Swim', 12, 12, FRIEND, (ctx, phase) => giftFriend(ctx, { phase })),
  }),
  AtlasBoss59: large(0.8, {
    ...acts('fish59Swim', 12, 6, GOD, (ctx, phase) => onCloud(ctx, { phase })),
    ...acts('fish59Attack', 18, 6, GOD, (ctx, phase) =>
      onCloud(ctx, { phase, give: Math.sin(Math.min(1, phase * 1.6) * (Math.PI / 2)) }),
    ),
    ...vanishes('fish59Die', 24, GOD, (ctx, phase) =>
      luckGod(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' }),
    ),
    ...held('cloudy', 60, pictures(4, 1000, 270, cloudWithTail)),
    ...series('goldBar', 6, 90, 60, bar),
  }),
};
