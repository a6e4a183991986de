import { frame } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { placed } from '../../../art/kit/combine.ts';
import { rays, sparkle } from '../../../art/kit/effects.ts';
import { plate } from '../../../art/kit/panels.ts';
import { ribbon, signs, wings } from '../../../art/kit/ribbons.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import type { Motion, SkeletonTable } from '../../../art/skeletons/Skeleton.ts';

const turning = (seconds: number, angle: number): Motion => ({
  even: true,
  turn: { 0: 0, [seconds]: angle },
});

const pulsing = (seconds: number, from: number, to: number): Motion => ({
  scale: { 0: from, [seconds / 2]: to, [seconds]: from },
});

const poppingUp = (start: number): Motion => ({
  scale: { 0: 0, [start]: 0, [start + 0.25]: 1.25, [start + 0.45]: 1 },
});

const title = (words: string, width: number) => frame(width, 34, text(words, GOLD_TEXT));
const turningRays = { picture: frame(240, 240, rays('yellow', 18)), additive: true };

/** The app writes a level or an amount over each of them, a little off the origin. */
export const skeletons: SkeletonTable = {
  SpineTienLenLevelUp: {
    bones: {
      rays: turningRays,
      wings: { picture: frame(230, 110, wings()), y: -20 },
      badge: { picture: frame(84, 84, roundButton(undefined, 'red')), y: -9 },
      ribbon: {
        picture: frame(190, 52, ribbon('purple'), placed(45, 7, 100, 26, signs('star', 'crown', 'star'))),
        y: 46,
      },
    },
    animations: {
      animation: { rays: turning(2, 80), wings: poppingUp(0.15), badge: poppingUp(0.01), ribbon: poppingUp(0.3) },
    },
  },
  SpineTienLenJackpotWin: {
    bones: {
      rays: turningRays,
      coins: { picture: frame(150, 70, coinPile()), x: 7, y: -30 },
      plate: { picture: frame(150, 36, plate('red')), x: 7, y: 12 },
      title: { picture: title('JACKPOT', 150), x: 7, y: -78 },
    },
    animations: { animation: { rays: turning(2, 40), title: pulsing(2, 1, 1.15) } },
  },
  SpineTienLenJackpot: {
    bones: {
      plate: { picture: frame(190, 42, plate('red')), x: 2, y: 2 },
      coin: { picture: frame(44, 44, coin()), x: -78, y: 2 },
      title: { picture: title('JACKPOT', 104), x: -14, y: -27 },
      spark: { picture: frame(44, 44, sparkle('yellow')), x: 88, y: -10, additive: true },
    },
    animations: { normal: { title: pulsing(2.4, 1, 1.07), spark: { ...turning(2.4, 180), ...pulsing(2.4, 0.1, 1) } } },
  },
};
