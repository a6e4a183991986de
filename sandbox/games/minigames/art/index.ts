import { frame, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { cardFan } from '../../../art/kit/cards.ts';
import type { Color } from '../../../art/kit/color.ts';
import { inset, layers, turned, within } from '../../../art/kit/combine.ts';
import { die } from '../../../art/kit/dice.ts';
import { glow, lamps, sweep } from '../../../art/kit/effects.ts';
import { filled, GOLD, linear, lined } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { ownFrames } from './own.ts';
import { slotSymbols } from './symbols.ts';

const BUTTON = 88;
const ICON = 96;

const ball = roundButton(undefined, '#b0148c');

/** The die hops and rocks, and the lamps run; at phase 0 all is at rest. */
function lively(phase: number, index: number): Draw {
  const hop = Math.sin(phase * Math.PI);
  return layers(
    ball,
    lamps(14, Math.floor(index / 3) % 2 ? 1 : 0, 'yellow', 0.075),
    within(0.14, 0.16, 0.5, 0.48, turned(-0.3, cardFan('K♠ A♥', 0.2 + 0.15 * hop))),
    within(0.43, 0.2 - 0.1 * hop, 0.42, 0.44, turned(0.25 + 0.5 * Math.sin(phase * 2 * Math.PI), die(1, 4, 5))),
    within(0.1, 0.55, 0.8, 0.3, text('MINI', { ...GOLD_TEXT, size: 23 })),
  );
}

/** The game's name is written across the lower part by the app. */
const icon = (color: Color, picture: Draw) =>
  frame(
    ICON,
    ICON,
    panel({ color, radius: 16, rim: GOLD, rimWidth: 3, shadow: 1 }),
    inset(8, glow('white', 0.35)),
    picture,
  );

/** A speech bubble whose tip lies in the corner that nine-slicing keeps. */
const bubble: Draw = (ctx, w, h) => {
  const shape = new Path2D(`M10 18H${w - 54}l14-15l14 15H${w - 10}q8 0 8 8V${h - 10}q0 8-8 8H10q-8 0-8-8V26q0-8 8-8z`);
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#3a1170', '#1a0838']));
  lined(ctx, shape, '#f7c64a', 2.5);
};

export const atlases: AtlasTable = {
  AtlasGeneralMini: {
    ButtonMiniGame: frame(BUTTON, BUTTON, ball, lamps(14, 0, 'yellow', 0.075)),
    bgListMiniGame: frame(90, 70, bubble),
    iconBigSmall: icon(
      '#a3162e',
      layers(within(0.1, 0.1, 0.46, 0.52, die(6, 3, 2)), within(0.44, 0.2, 0.46, 0.52, die(1, 4, 5))),
    ),
    iconSlot: icon('violet', within(0.08, -0.04, 0.84, 0.84, slotSymbols['itemWild']!.draw)),
    iconPoker: icon('#0d7a4c', within(0.08, 0.1, 0.84, 0.6, cardFan('Q♦ K♣ A♥', 0.24))),
    light: frame(44, 44, sweep(1)),
  },
  AtlasGeneralMiniAnimation: numbered('iconMiniGame', 18, BUTTON, BUTTON, lively),
  AtlasMiniGamesOwn: ownFrames,
};
