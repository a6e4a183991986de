import type { AtlasTable } from '../../../art/kit.ts';
import { large, series } from '../../../art/kit.ts';
import { bar, cloud, giftFriend } from './kit/gifts.ts';
import { luckGod } from '../../../art/kit/luckGod.ts';
import { santa } from './kit/santa.ts';
import type { Stage } from './bossFrames.ts';
import { acts, falls } from './bossFrames.ts';

const SLEIGH: Stage = { w: 500, h: 340, x: 242, y: 178 };
const FRIEND: Stage = { w: 330, h: 330, x: 165, y: 172 };
const GOD: Stage = { w: 400, h: 450, x: 200, y: 232 };

/** The bosses that bring presents. */
export const bossFestive: AtlasTable = {
  AtlasBoss57: large(0.8, {
    ...acts('fish57Swim', 12, 8, SLEIGH, (ctx, phase) => santa(ctx, { phase })),
    ...acts('fish57Attack', 28, 8, SLEIGH, (ctx, phase) =>
      santa(ctx, { phase, toss: Math.min(1, 0.05 + phase * 1.15), mood: phase > 0.6 ? 'shout' : 'smile' }),
    ),
    ...falls('fish57Die', SLEIGH, (ctx, phase) => santa(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' })),
  }),
  AtlasBoss58: large(0.8, {
    ...acts('fish58Swim', 12, 12, FRIEND, (ctx, phase) => giftFriend(ctx, { phase })),
    ...falls('fish58Die', FRIEND, (ctx, phase) => giftFriend(ctx, { phase: 0.1, merry: 1 - phase })),
  }),
  AtlasBoss59: large(0.8, {
    ...acts('fish59Swim', 12, 6, GOD, (ctx, phase) => luckGod(ctx, { phase })),
    ...acts('fish59Attack', 18, 6, GOD, (ctx, phase) =>
      luckGod(ctx, { phase, give: Math.sin(Math.min(1, phase * 1.6) * (Math.PI / 2)) }),
    ),
    ...falls('fish59Die', GOD, (ctx, phase) => luckGod(ctx, { phase: 0.1, mood: phase > 0.4 ? 'sleep' : 'shout' })),
    ...series('cloudy', 4, 500, 250, cloud),
    ...series('goldBar', 6, 90, 60, bar),
  }),
};
