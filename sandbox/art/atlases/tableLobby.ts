/*
 * Builds the atlas for a list of tables: the hall behind it, buttons, seat bars and the jackpot
 * board. Where a frame gets several painters, they stack, as with an icon over its button. The
 * hall, the seats and the sunken board are painted here, while the rest is put together from the
 * kit. The seat frames are generated from a table of states and spread in among the fixed names.
 */
import { frame, tile } from '../frames.ts';
import type { AtlasTable, Draw, Frames } from '../frames.ts';
import { medal, starBadge } from '../kit/badges.ts';
import { button, roundButton } from '../kit/buttons.ts';
import { coin } from '../kit/coins.ts';
import { clear, dark, light } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { within } from '../kit/combine.ts';
import { glow } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { clipped, filled, GOLD, innerShadow, linear, lined, moved, radial } from '../kit/paint.ts';
import { panel } from '../kit/panels.ts';
import { Path2D, rect, rounded } from '../kit/shapes.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';

/** The upper left quarter of a symmetric hall; the app mirrors it three times. */
const quarter: Draw = (ctx, w, h) => {
  // The middle of the whole hall is this picture's lower right corner, (w, h). Light and arcs are
  // centred there, so they join up across the mirrored edges.
  filled(ctx, rect(0, 0, w, h), radial(ctx, w, h, 0, w * 1.1, ['#1f9a5c', [0.4, '#0f6b3f'], '#06301d']));
  ctx.strokeStyle = 'rgba(255,233,168,0.07)';
  ctx.lineWidth = 2;
  for (let i = 0; i < 16; i++) {
    ctx.beginPath();
    // From left to straight up, the quarter of the circle that falls inside the picture. The radii
    // run from 60 to 720, just short of the 734 pixel diagonal of 640 by 360.
    ctx.arc(w, h, 60 + i * 44, Math.PI, Math.PI * 1.5);
    ctx.stroke();
  }
  ctx.fillStyle = 'rgba(255,233,168,0.06)';
  for (let i = 0; i < 9; i++)
    moved(ctx, [w, h, -(i / 8) * (Math.PI / 2)], () => ctx.fill(new Path2D('M-120 0Q-230 -26 -340 0Q-230 26 -120 0z')));
};

/** One seat of a table: a segment of a bar, rounded at the outer end. */
function seat(color: string, outer: boolean): Draw {
  return (ctx, w, h) => {
    const shape = new Path2D();
    // The radii go clockwise from the upper left, so the outer end is the left one. In a bar 20
    // high, two radii of 10 exceed the 18 pixels of the side, and the canvas shrinks all the
    // corners to nine tenths.
    shape.roundRect(1, 1, w - 2, h - 2, outer ? [h / 2, 3, 3, h / 2] : 3);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, [light(color, 0.45), color, dark(color, 0.4)]));
    clipped(ctx, shape, () => filled(ctx, rect(0, 2, w, h * 0.3), clear('#ffffff', 0.35)));
    // Painted last, so that the highlight does not cover the outline.
    lined(ctx, shape, dark(color, 0.6), 1.2);
  };
}

const SEATS = { NoUser: '#4a3a6a', Free: '#2fb344', User: '#ff8a1f' };

/**
 * Three states by three pieces give nine frames, such as bar2FreeFirst. The keys of SEATS become
 * part of these names, so renaming a state renames its frames.
 */
const seats: Frames = Object.fromEntries(
  Object.entries(SEATS).flatMap(([state, color]) => [
    [`bar2${state}First`, frame(62, 20, seat(color, true))],
    [`bar4${state}First`, frame(30, 20, seat(color, true))],
    [`bar4${state}Normal`, frame(30, 20, seat(color, false))],
  ]),
);

const action = (color: Color): Draw => button({ color, round: 0.4 });

const hollow: Draw = (ctx, w, h) => {
  const shape = rounded(2, 2, w - 4, h - 4, 26);
  // Translucent, so that what lies behind still shows through.
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['rgba(20,6,54,0.85)', 'rgba(44,18,100,0.85)']));
  innerShadow(ctx, shape, 'rgba(0,0,0,0.6)', 16, 4);
};

/** The list of tables and its jackpot winners. */
export const tableLobby: AtlasTable = {
  AtlasTLKhmerLobbyOmbrel: {
    backgroundLobby: tile(640, 360, quarter),
    btnBack: frame(66, 66, roundButton('back', 'purple')),
    iconCoin: frame(60, 60, coin()),
    btnBuy: frame(130, 54, button({ color: 'orange', round: 0.5 })),
    btnPlayNow: frame(240, 78, action('green')),
    btnNewTable: frame(240, 78, action('orange')),
    btnSupport: frame(200, 78, action('blue'), within(0.1, 0.24, 0.16, 0.42, glyph('chat'))),
    btnJackpot: frame(76, 66, glow('yellow'), within(0.14, 0.06, 0.72, 0.82, starBadge('red'))),
    btnReset: frame(56, 56, roundButton('refresh', 'teal')),
    bgBoardLobby: frame(400, 300, panel({ color: 'violet', lattice: true, radius: 40, rimWidth: 6, shadow: 3 })),
    iconWaiting: frame(36, 36, roundButton('clock', 'blue')),
    btnPlaying: frame(36, 36, roundButton('play', 'green')),
    btnJackpotBoard: frame(64, 56, glow('yellow'), within(0.12, 0, 0.76, 0.9, starBadge('red'))),
    iconUser: frame(30, 30, glyph('user')),
    ...seats,
    bgTopJackpot: frame(200, 200, panel({ color: 'red', radius: 12, rimWidth: 5, shadow: 1 })),
    bgContenTopJackpot: frame(200, 200, hollow),
    txtTopJackpot: frame(360, 64, text('TOP JACKPOT', { ...GOLD_TEXT, fill: GOLD })),
    iconTopJackpot1st: frame(44, 44, medal(1)),
    iconTopJackpot2nd: frame(44, 44, medal(2)),
    iconTopJackpot3rd: frame(44, 44, medal(3)),
  },
};
