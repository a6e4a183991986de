/*
 * Draws what players send each other at the table: emotion icons, thirty animated emoticons and
 * six things to throw. A thrown thing has a thumbnail and a landing, which is a function that
 * turns a phase into a drawing and is sampled for 14 pictures. Landings are bursts, stains that
 * spread, or gifts that beat, and the last two share one way of fading out.
 */
import { emotions } from '../../../art/atlases/tableEmotions.ts';
import { frame, pictures } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { faded, layers, reused, square, stretched, within } from '../../../art/kit/combine.ts';
import { petal, sparkle } from '../../../art/kit/effects.ts';
import { filled } from '../../../art/kit/paint.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { brick, brokenGlass, tomato, tomatoSplash } from '../../../art/kit/thrown.ts';
import { listOf } from './pieces.ts';

/** Shapes on a grid of 100, painted one over the other and then lit. */
const figure = (...shapes: [color: string, path: string][]): Draw =>
  reused(
    embossed({ round: 6, shine: 0.7, polish: 24 }, (ctx) => {
      // Order matters, as later shapes cover earlier ones. One path may hold several outlines of
      // the same color.
      for (const [color, path] of shapes) filled(ctx, new Path2D(path), color);
    }),
  );

/**
 * The sparkle's box has its middle at 0.68, 0.14, where the fuse ends near 66, 12 on the grid, so
 * the two have to move together.
 */
const dynamite = layers(
  figure(
    ['#e8d8a8', 'M48 32Q46 14 66 10L68 15Q52 18 53 32z'],
    ['#c81e1e', 'M20 34H39V94H20zM61 34H80V94H61z'],
    ['#f0382a', 'M40 30H60V97H40z'],
    ['#2c2430', 'M18 56H82V70H18z'],
  ),
  within(0.5, -0.04, 0.36, 0.36, sparkle('yellow', 6)),
);
const heart = figure(['#ff2d6a', 'M50 92C18 66 4 50 6 32C8 12 34 4 50 26C66 4 92 12 94 32C96 50 82 66 50 92z']);
const rose = figure(
  ['#2a9a34', 'M47 50H53V98H47zM50 80Q26 80 20 60Q44 58 50 80zM50 72Q72 72 80 54Q56 52 50 72z'],
  ['#a80f2a', 'M28 14Q50 -4 72 14Q76 50 50 54Q24 50 28 14z'],
  ['#f0284a', 'M24 18Q56 22 62 52Q22 60 24 18z'],
  ['#d81a3c', 'M76 18Q48 26 44 54Q80 58 76 18z'],
);
const kiss = figure(
  ['#e8184e', 'M4 50Q26 20 42 26Q50 33 58 26Q74 20 96 50Q76 82 50 82Q24 82 4 50z'],
  ['#6a0620', 'M10 50Q34 42 50 48Q66 42 90 50Q50 62 10 50z'],
);

/**
 * Stays at full strength until the phase is about 0.71, then falls evenly to nothing at 1; at 0.8
 * it is 0.7.
 */
const fadingOut = (phase: number, draw: Draw): Draw => faded(Math.min(1, (1 - phase) * 3.5), draw);

const stain = (picture: Draw) => {
  const painted = reused(picture);
  return (phase: number): Draw => {
    // Starts at 0.4 of the full size and reaches it at phase 0.2, long before the fading begins.
    const size = Math.min(1, 0.4 + phase * 3);
    return fadingOut(phase, stretched(size, size, painted));
  };
};

/** The gift beats in the middle, while small hearts or petals drift away from it. */
const gift =
  (picture: Draw, small: Draw) =>
  (phase: number): Draw => {
    // Two full beats over the phase, between 0.49 and 0.61 of the frame.
    const beat = 0.55 + 0.06 * Math.sin(phase * 4 * Math.PI);
    const around = Array.from({ length: 7 }, (_, i) => {
      // The seven stand evenly on a ring that widens from 0.2 to 0.42. Starting from 0.43, half of
      // their 0.14 short of the middle, centres the ring and keeps it inside the frame to the end.
      const [angle, reach] = [(i / 7) * 2 * Math.PI, 0.2 + 0.22 * phase];
      return within(0.43 + Math.cos(angle) * reach, 0.43 + Math.sin(angle) * reach, 0.14, 0.14, small);
    });
    return fadingOut(phase, layers(...around, square(picture, beat)));
  };

/** The app plays a landing at 60 frames a second. */
const item = (name: string, thumb: Draw, landing: (phase: number) => Draw): Frames => ({
  [`${name}Thumb`]: frame(60, 60, thumb),
  ...listOf(name, pictures(14, 150, 150, landing), 5),
});

/**
 * The underscore keeps e1 from also taking the pictures of e10 to e19.
 */
const emoticonFrames = (number: number) =>
  Object.entries(emotions.movies).flatMap(([name, picture]) => (name.startsWith(`e${number}_`) ? [picture] : []));

/** The app plays most emoticons at 60 frames a second, and these slower. */
const SLOW_EMOTICONS: Record<number, number | undefined> = { 6: 2, 10: 1, 11: 2, 12: 2 };

const emoticonAtlases = Array.from({ length: 30 }, (_, i) => [
  `AtlasEmoticon${i + 1}`,
  listOf(`e${i + 1}_`, emoticonFrames(i + 1), SLOW_EMOTICONS[i + 1] ?? 4),
]);

export const chatAtlases: AtlasTable = {
  AtlasTienLenKhmerEmotionChat: listOf('emotion_', Object.values(emotions.icons)),
  AtlasTienLenKhmerThrowItem: {
    ...item('Dynamite', dynamite, (phase) => burst(phase)),
    ...item('Tomato', tomato(0), stain(tomatoSplash)),
    ...item('Brick', brick(0), stain(brokenGlass)),
    ...item('Heart', heart, gift(heart, heart)),
    ...item('Rose', rose, gift(rose, petal('red'))),
    ...item('Kiss', kiss, gift(kiss, heart)),
  },
  ...(Object.fromEntries(emoticonAtlases) as AtlasTable),
};
