/*
 * Paints two men side by side who sway and throw up their arms. Each is built once by `man`, which
 * keeps the body as a still picture and returns a function that adds the arms for a given `cheer`.
 * `pair` then turns and lifts the finished men, and `men` scales them into their frame.
 */
import type { Ctx, Draw } from '../../../art/frames.ts';
import { dark } from '../../../art/kit/color.ts';
import { lay, layers, placed, stretched, turned } from '../../../art/kit/combine.ts';
import { filled, moved } from '../../../art/kit/paint.ts';
import { clay, CLOTH, fleshOf, GOLD, METAL } from '../../../art/kit/people/clay.ts';
import { headAndShoulders, over } from '../../../art/kit/people/person.ts';
import type { Person } from '../../../art/kit/people/person.ts';
import { ball, sides, strand } from '../../../art/kit/people/solids.ts';
import { rect } from '../../../art/kit/shapes.ts';
import { still } from '../../../art/kit/still.ts';
import { SKIN } from './oldMan.ts';

export const TRADER: Person = {
  skin: '#d9a06e',
  hair: '#1b1410',
  style: 'short',
  clothes: '#1d55b8',
  cut: 'suit',
  glasses: 'dark',
};
const CLERK: Person = { skin: SKIN, hair: '#6a3a18', style: 'spiky', clothes: '#d9821c', cut: 'suit' };

type Paint = (ctx: Ctx) => void;

/**
 * One leg is written out, and `sides` gives the paths for both.
 */
const TROUSERS = clay(
  CLOTH,
  sides('98 370 0 28, 95 440 0 23, 93 500 0 22').map((leg) => strand(leg)),
  '#2a2f45',
);
const SHOES = clay(CLOTH, [ball([86, 510, 0], [31, 15, 22]), ball([154, 510, 0], [31, 15, 22])], '#3a2010');
const BUTTONS = clay(
  METAL,
  [306, 336].map((y) => ball([120, y, 0], [5, 5, 4])),
  GOLD,
);

const jacket = (color: string): Paint =>
  clay(
    CLOTH,
    [ball([120, 306, 0], [70, 94, 48]), ball([120, 250, -8], [80, 38, 40], 14), ball([120, 366, -4], [66, 34, 46], 10)],
    (ctx) => {
      // Each fill lies over the one before: cloth, dark lapels, white shirt, and then the tie.
      filled(ctx, rect(0, 180, 240, 260), color);
      filled(ctx, 'M82 200H158L164 250L122 300V420H118V300L76 250z', dark(color, 0.3));
      filled(ctx, 'M90 200H150L120 290z', '#f4f1f6');
      filled(ctx, 'M114 216H126L130 264L120 280L110 264z', '#b01830');
    },
  );

/** Arms that rise with `cheer`, from 0 to 1. */
function arms({ clothes, skin }: Person, cheer: number): Paint[] {
  // Runs in a straight line between the two ends. At a `cheer` of 0.5 the hand's height is halfway
  // from 368 to 166, at 267.
  const lift = (low: number, high: number): number => low + (high - low) * cheer;
  // The sleeve ends at the same point where the fist begins, so the two stay joined at any height.
  const hand = `${lift(38, 12)} ${lift(368, 166)} 20`;
  const halves = sides(`58 250 0 25, ${lift(38, 18)} ${lift(306, 254)} 10 22, ${hand} 18`);
  return [
    clay(
      fleshOf(skin),
      sides(`${hand} 17, ${lift(42, 16)} ${lift(386, 148)} 24 18`).map((fist) => strand(fist)),
      skin,
    ),
    clay(
      CLOTH,
      halves.map((arm) => strand(arm)),
      dark(clothes, 0.08),
    ),
  ];
}

/** How large the grid of a face is in a box of 100 by 200. */
const SCALE = 0.38;

/**
 * The coat and the body do not depend on `cheer`, so they are prepared outside the returned
 * function. Only the arms are rebuilt for a new pose.
 */
function man(person: Person): (cheer: number) => Draw {
  const coat = jacket(person.clothes);
  // At a scale of 0.38 the shoes, which reach down to 525, end at 199.5 in a box of 200. The shift
  // by 12 brings the middle of the body, x 120, to about 50.
  const body = still((ctx) => {
    ctx.scale(SCALE, SCALE);
    ctx.translate(12, 0);
    headAndShoulders(ctx, person, (own) => {
      for (const paint of [SHOES, TROUSERS, coat, BUTTONS]) over(own, paint);
    });
  });
  return (cheer) => (ctx) => {
    lay(ctx, body(ctx, 100, 200));
    // The same shift as the body's, but written in units of the box: 12 * 0.38 = 4.56. If only one
    // of them changed, the arms would come off the shoulders.
    moved(ctx, [12 * SCALE, 0, 0, SCALE], () => {
      for (const paint of arms(person, cheer)) over(ctx, paint);
    });
  };
}

/**
 * Made once for the module, so that all poses share the same two bodies.
 */
const [trader, clerk] = [man(TRADER), man(CLERK)];

/**
 * The boxes overlap by 22 px, and the clerk is painted second, so he stands in front. They lean in
 * opposite directions and jump by 10 and 6 px.
 */
const pair = (sway: number, cheer: number): Draw =>
  layers(
    placed(84, 8 - 10 * cheer, 100, 200, turned(-0.04 * sway, trader(cheer))),
    placed(162, 10 - 6 * cheer, 100, 200, turned(0.04 * sway, clerk(cheer))),
  );

/** They stand in the lower right of their frame, clear of the reels and the list of wins. */
export const men = (sway: number, cheer: number): Draw =>
  placed(27, 24, 270, 220, stretched(0.8, 0.8, pair(sway, cheer)));
