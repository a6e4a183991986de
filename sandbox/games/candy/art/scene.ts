import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { clear } from '../../../art/kit/color.ts';
import { filtered, inset, layers, lifted, placed, turned } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { land } from '../../../art/kit/lands.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, linear, moved } from '../../../art/kit/paint.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { canePanel, drips, flavours, ICING, jelly, lollipop, plainCandy, RAINBOW, swirl } from './sweets.ts';

const PINK_SWIRL = ['#ff4f9d', '#ffffff', '#ff4f9d', '#ffffff'];
const MINT_SWIRL = ['#22d3b0', '#ffffff', '#22d3b0', '#ffffff'];
const CELL_COLORS = ['#4a2585', '#3d1c72'];

const tree = (x: number, y: number, size: number, lean: number, colors: string[]): Draw =>
  placed(x, y, size, size * 2.3, turned(lean, lifted(lollipop(colors, x), 10, 4, 'rgba(120,20,110,0.35)')));

const sprinkles: Draw = (ctx, w, h) => {
  const random = chance(4);
  for (let i = 0; i < (w * h) / 1500; i++)
    moved(ctx, [random() * w, random() * h, random() * Math.PI], () =>
      filled(ctx, rounded(-5, -1.7, 10, 3.4, 2), clear(RAINBOW[i % RAINBOW.length]!, 0.8)),
    );
};

const background = layers(
  filtered('brightness(1.22) saturate(1.25)', land('candy')),
  placed(0, 500, 1280, 220, sprinkles),
  tree(196, 214, 130, 0.1, RAINBOW),
  tree(-26, 232, 150, -0.08, PINK_SWIRL),
  tree(116, 330, 84, 0.03, MINT_SWIRL),
);

/** The board: the middle of its first cell lies at (53, 50). */
const board = layers(canePanel([CELL_COLORS[1]!, CELL_COLORS[1]!], 20, 13), (ctx) => {
  ctx.fillStyle = CELL_COLORS[0]!;
  for (let cell = 0; cell < 81; cell += 2) {
    ctx.fill(rounded(21.5 + (cell % 9) * 65, 21.5 + Math.floor(cell / 9) * 59, 63, 57, 8));
  }
});

const heldCell = inset(1, jelly('#d99a1c', 8, 2));

/** Where a candy has popped. New candies lie on it, so it stays plain: a rim or a shine would say that they have won. */
const winTile: Draw = (ctx, w, h) => filled(ctx, rounded(1, 1, w - 2, h - 2, 8), '#64409f');

/** A bar of chocolate under icing. */
export const chocolate: Draw = (ctx, w, h) =>
  filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, ['#8a4526', '#5c2814', '#3d170b']));

/** Candies heaped at a corner of a plate. */
const heap = (first: number): Draw =>
  lifted(
    layers(
      placed(34, 0, 96, 96, swirl(first % 2 ? [...MINT_SWIRL, ...MINT_SWIRL] : [...RAINBOW, ...RAINBOW])),
      placed(0, 58, 66, 66, turned(-0.3, plainCandy(flavours[first]!))),
      placed(92, 62, 62, 62, turned(0.3, plainCandy(flavours[first + 1]!))),
      placed(44, 72, 68, 68, plainCandy(flavours[first + 4]!)),
    ),
    4,
    2,
  );

/** The plate of a popup, with candies at its lower corners. */
export const festivePlate: Draw = (ctx, w, h) =>
  layers(
    glow('pink', 0.6),
    placed(44, 14, w - 88, h - 40, canePanel(['#a43df0', '#6a1fc4', '#47108f'], 56, 18)),
    placed(2, h - 146, 156, 142, heap(0)),
    placed(w - 158, h - 146, 156, 142, heap(1)),
  )(ctx, w, h);

export const sceneFrames: Frames = {
  Background: tile(1280, 720, background),
  BgScroll: frame(630, 572, placed(0, 1, 626, 570, board)),
  BgItem: frame(65, 59, heldCell),
  BgItemBot: frame(65, 59, heldCell),
  BgItemWin: frame(65, 59, winTile),
  BgFooter: tile(640, 112, chocolate, placed(0, 0, 640, 24, lifted(drips(['#ffd3ea', '#ff8fc6'], 23), 3, 2))),
  bgEffectCoinWin: frame(820, 270, festivePlate),
  // The margin on the right is all that stays on the stage when the chat is closed.
  BgChat: frame(282, 384, placed(0, 0, 277, 384, canePanel(['#ffc9e3', '#f79ac8'], 20, 8))),
  BgHeaderChat: frame(170, 46, jelly('#e0338a', 20)),
  BackGroundNotify: frame(225, 380, canePanel(['#3d1c72', '#26104d'], 18, 7)),
  BgHeaderNotify: frame(190, 42, jelly('#ffd23a', 20)),
  Thumb: frame(6, 20, (ctx, w, h) => filled(ctx, rounded(0, 0, w, h, w / 2), linear(ctx, 0, 0, w, 0, ICING))),
  BackgroundTutorial: frame(1145, 560, canePanel(['#6a2bc0', '#3d1c72'], 40, 16)),
};
