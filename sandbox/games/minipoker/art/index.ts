import { frame } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { button, checkBox, closeButton } from '../../../art/kit/buttons.ts';
import { cardBack, COURT_HALVES, suitMark } from '../../../art/kit/cards.ts';
import type { Suit } from '../../../art/kit/cards.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { placed, turned, within } from '../../../art/kit/combine.ts';
import { chip } from '../../../art/kit/dice.ts';
import { glow } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { clipped, filled, GOLD, linear, lined } from '../../../art/kit/paint.ts';
import { panel, plate } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { leftHalf } from '../../minigames/art/parts.ts';

const SUITS: Record<string, Suit> = { Bich: 'spade', Chuon: 'club', Ro: 'diamond', Co: 'heart' };

const highlight: Draw = (ctx, w, h) => {
  const shape = rounded(3, 3, w - 6, h - 6, 6);
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#fffbe0', '#ffe27a']));
  lined(ctx, shape, '#ff9d00', 3);
};

/** The figure is drawn wider than its frame, so that the face is large enough. */
const COURTS = Object.entries(COURT_HALVES).map(
  ([rank, figure]) =>
    [
      rank,
      frame(38, 54, (ctx, w, h) =>
        clipped(ctx, rounded(0, 0, w, h, 6), () => within(-0.14, 0, 1.28, 1, figure)(ctx, w, h)),
      ),
    ] as const,
);

function faces(): Frames {
  const frames: Frames = {};
  for (const [name, suit] of Object.entries(SUITS)) {
    frames[name] = frame(38, 38, suitMark(suit));
    for (const [rank, figure] of COURTS) frames[rank + name] = figure;
  }
  return frames;
}

/** `tick` is where the app puts the tick, from the button's middle. */
const autoButton = (tickX: number) =>
  frame(
    96,
    56,
    placed(0, 0, 96, 52, button({ color: 'blue', round: 0.3 })),
    placed(48 + tickX - 13, 11, 26, 26, checkBox(false)),
  );

const shared: Frames = {
  bgScrollCard: leftHalf(386, 112, panel({ color: 'night', radius: 14, rim: GOLD, rimWidth: 3, shadow: 1 })),
  iconAuto: frame(26, 26, glyph('check', ['#d8ffb0', '#58d61f'])),
  btnClose: frame(42, 42, closeButton()),
  icon: frame(
    110,
    124,
    glow('yellow', 0.45),
    within(0.02, 0.16, 0.5, 0.46, turned(-0.3, chip('blue'))),
    within(0.46, 0.1, 0.52, 0.48, turned(0.3, chip('red'))),
    within(0, 0.42, 1, 0.56, coinPile()),
    within(0.22, 0.16, 0.56, 0.5, glyph('crown', GOLD)),
  ),
};

export const atlases: AtlasTable = {
  AtlasMiniPoker: {
    ...shared,
    bgJackpot: frame(300, 46, plate()),
    btnAutoSpin: autoButton(-21),
    // The label stands above the middle, so the button gets a deep base.
    btnSpin: frame(
      140,
      76,
      placed(0, 18, 140, 52, button({ color: '#7a1408', round: 0.34 })),
      placed(0, 2, 140, 58, button({ color: 'orange', round: 0.3 })),
    ),
  },
  'AtlasMiniPoker-default': {
    ...shared,
    bgJackpot: frame(212, 66, placed(0, 12, 212, 42, plate())),
    btnAutoSpin: autoButton(-26),
    btnSpin: frame(140, 60, button({ color: 'orange', round: 0.3 })),
  },
  AtlasMiniPokerCard: { cardUp: frame(66, 90, cardBack()), highlightCard: frame(70, 94, highlight), ...faces() },
};
