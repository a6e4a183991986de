/*
 * Composes the backdrops for three bonus rounds, each a seaDepth ground handed to layers with sea
 * props and dark boards. The boards reserve the areas where the round's own content will lie, so
 * their numbers must agree with whatever is placed on them. Props go through at, which lets them
 * be given by the middle of their foot, while boards take their left top corner directly. Some
 * boards start at y = -40, which puts their upper rail and studs above the picture.
 */
import type { Draw } from '../../../../art/frames.ts';
import { coinPile } from '../../../../art/kit/coins.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { layers, placed } from '../../../../art/kit/combine.ts';
import { anemone, brainCoral, branchCoral, fanCoral, tubeCoral, weeds } from '../../../../art/kit/corals.ts';
import { clipped, filled, innerShadow, linear, lined } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { seaDepth } from '../../../../art/kit/seaDepth.ts';
import { circle, oval, rounded } from '../../../../art/kit/shapes.ts';
import { bonusChest } from './bonusItems.ts';
import { column, shipwreck } from './ruins.ts';

const GOLD = '#ffb81f';

/** A dark board in a frame of gold with a stud at each corner, for what lies on it. */
const board =
  (x: number, y: number, w: number, h: number, color: string): Draw =>
  (ctx, width, height) => {
    const inside = rounded(x, y, w, h, 26);
    // Both ends of the fill stay partly transparent (0.82 and 0.86), so the sea shimmers through
    // the board.
    filled(ctx, inside, linear(ctx, 0, y, 0, y + h, [clear(light(color, 0.1), 0.82), clear(dark(color, 0.45), 0.86)]));
    innerShadow(ctx, inside, 'rgba(0,0,0,0.7)', 22, 4);
    clipped(ctx, inside, () => {
      ctx.fillStyle = linear(ctx, 0, y, 0, y + h * 0.3, [clear('#ffffff', 0.2), clear('#ffffff', 0)]);
      // The oval is centred on the top edge and wider than the board (0.62 of w to each side), so
      // the clip leaves only its lower half as a gloss.
      ctx.fill(oval(x + w / 2, y, w * 0.62, h * 0.22));
    });
    relief({ round: 5, shine: 0.9, metal: 0.8, carve: 2 }, (own) => {
      lined(own, rounded(x, y, w, h, 26), GOLD, 10);
      own.fillStyle = GOLD;
      // A corner of radius 26 curves through a point about 7.6 in from both sides, so a centre 6
      // in sits on the gold line.
      for (const cx of [x + 6, x + w - 6]) for (const cy of [y + 6, y + h - 6]) own.fill(circle(cx, cy, 15));
    })(ctx, width, height);
    for (const cx of [x + 6, x + w - 6])
      for (const cy of [y + 6, y + h - 6]) {
        // The red stones come after the gold relief and get their own polish; radius 8 on a stud
        // of 15 leaves a gold ring of 7.
        relief({ round: 5, shine: 1, polish: 10 }, (own) => filled(own, circle(cx, cy, 8), '#e0203a'))(
          ctx,
          width,
          height,
        );
      }
  };

/**
 * For example, x 90, foot 724, w 230, h 110 gives left -25 and top 614, so that pile runs off the
 * left edge.
 */
const at = (x: number, foot: number, w: number, h: number, draw: Draw): Draw => placed(x - w / 2, foot - h, w, h, draw);

/** Where coins are turned over. */
export const coinScene: Draw = layers(
  seaDepth({
    sun: '#fffbe0',
    water: '#18a8b8',
    deep: '#06405a',
    rock: '#a88a5a',
    sand: '#ffe0a0',
    seed: 11,
    sunAt: 0.42,
  }),
  board(56, 80, 888, 566, '#0a4a7a'),
  board(1064, 20, 204, 540, '#0a4a7a'),
  at(90, 724, 230, 110, coinPile(3)),
  at(1040, 722, 200, 96, coinPile(7)),
  at(280, 724, 130, 84, anemone('#ff5ab0', '#ffffff', 3)),
  at(1210, 726, 150, 90, brainCoral('#ff8a3a', 4)),
);

/** The tower of shells: its floors stand at the left, the sums below. */
export const shellScene: Draw = layers(
  seaDepth({
    sun: '#fff0fa',
    water: '#e86ab0',
    deep: '#5a1a6a',
    rock: '#c88ac0',
    sand: '#ffd8d0',
    seed: 17,
    sunAt: 0.6,
  }),
  at(1216, 712, 200, 230, fanCoral('#ffb02a', 5)),
  at(120, 706, 130, 660, column('#6a3a96', 0, 5)),
  board(212, -40, 956, 644, '#5a1a7a'),
  board(392, 632, 596, 120, '#3a1a6a'),
  at(290, 722, 120, 92, tubeCoral('#ff7a5a', 4)),
  at(1080, 724, 140, 84, anemone('#8a5aff', '#ffe86a', 9)),
);

/** The captain's treasure. */
export const chestScene: Draw = layers(
  seaDepth({
    sun: '#d8ffe0',
    water: '#1a9a7a',
    deep: '#043a3a',
    rock: '#5a8a6a',
    sand: '#d8d0a0',
    seed: 23,
    sunAt: 0.5,
  }),
  at(1030, 690, 520, 320, shipwreck('#9a7a54', 4)),
  at(70, 712, 210, 240, branchCoral('#ff5a5a', 6)),
  at(1220, 716, 130, 210, weeds('#3ab85a', 6)),
  board(170, -40, 900, 736, '#0a4a44'),
  at(120, 722, 140, 128, bonusChest(1)),
  at(1150, 724, 190, 90, coinPile(5)),
);
