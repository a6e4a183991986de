import { frame, series } from '../frames.ts';
import type { AtlasTable, Draw, Frames } from '../frames.ts';
import { roundButton } from '../kit/buttons.ts';
import { layers, placed, stretched, turned, within } from '../kit/combine.ts';
import { petal } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled, GOLD, radial } from '../kit/paint.ts';
import { panel } from '../kit/panels.ts';
import { circle } from '../kit/shapes.ts';
import { emotions } from './tableEmotions.ts';

const FRAMES = 10;
const movies: Frames = emotions.movies;

/** What a code of the chat shows: the face of that number, or a sign that swings or beats. */
const face =
  (number: number): ((phase: number, index: number) => Draw) =>
  (_, i) =>
    movies[`e${number}_${i}`]!.draw;
const swinging =
  (sign: Draw): ((phase: number) => Draw) =>
  (phase) =>
    turned(Math.sin(phase * Math.PI * 2) * 0.3, sign);
const beating =
  (sign: Draw): ((phase: number) => Draw) =>
  (phase) => {
    const size = 0.86 + Math.sin(phase * Math.PI * 2) * 0.14;
    return stretched(size, size, sign);
  };

const flower: Draw = (ctx, w, h) => {
  for (let i = 0; i < 5; i++) turned((i / 5) * Math.PI * 2, within(0.32, 0.02, 0.36, 0.48, petal('pink')))(ctx, w, h);
  filled(ctx, circle(w / 2, h / 2, w * 0.13), radial(ctx, w / 2, h / 2, 0, w * 0.14, ['#fffbd0', '#ffc61a']));
};

const hand = glyph('thumb', ['#ffe9a8', '#ffb52e'], '#7a3d02');

const CODES: Record<string, (phase: number, index: number) => Draw> = {
  angry: face(13),
  blush: face(18),
  bye: swinging(layers(movies['e1_0']!.draw, within(0.5, 0.5, 0.5, 0.5, hand))),
  cry: face(12),
  evil: face(25),
  flower: swinging(flower),
  heart: beating(glyph('heart', ['#ff9db5', '#f0143c'], '#6b0418')),
  kiss: face(6),
  laugh: face(2),
  liar: face(26),
  no: face(14),
  rolleyes: face(19),
  shakeHand: swinging(glyph('friends', ['#ffe9a8', '#ffb52e'], '#7a3d02')),
  shocked: face(15),
  shrug: face(21),
  smile: face(1),
  sweat: face(20),
  think: face(30),
  thumb: beating(hand),
  thumbDown: beating(stretched(1, -1, hand)),
  tongue: face(4),
  typing: swinging(glyph('edit', GOLD)),
  victory: face(29),
  weird: face(16),
  whistle: (phase, i) => layers(face(10)(phase, i), within(0.55, 0, 0.45, 0.45, glyph('music', GOLD))),
  lol: face(3),
};

const codes: Frames = Object.assign(
  {},
  ...Object.entries(CODES).map(([name, make]) => series(name, FRAMES, 28, 28, make)),
);

export const chat: AtlasTable = {
  AtlasCompoChat: {
    // Slimmer than what a finger hits, so that it keeps off the lines beside it.
    Thumb: frame(25, 40, placed(7, 0, 12, 40, panel({ color: 'gold', radius: 6, rimWidth: 2, shadow: 1 }))),
    btnSend: frame(40, 34, roundButton('send', 'green')),
    btnListNickNameUp: frame(30, 30, roundButton('arrowUp')),
    IconEmotion: frame(22, 22, movies['e1_0']!.draw),
    IconSystem: frame(14, 14, glyph('info', ['#ffd95c', '#ff8a1f'])),
    IconJoin: frame(14, 14, glyph('plus', ['#b6f27a', '#3dbb36'])),
    IconQuit: frame(14, 14, glyph('minus', ['#ff9a9a', '#e3122f'])),
    btnCloseEmotionTable: frame(18, 18, roundButton('cross', 'red')),
    btnDeleteWhite: frame(10, 10, glyph('cross', ['#ffffff'])),
    btnDeleteBlack: frame(10, 10, glyph('cross', ['#2a2238'], 'rgba(255,255,255,0.4)')),
    ...codes,
  },
};
