import { frame, listed } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { beast } from '../../../art/kit/beasts.ts';
import { cardRanks } from '../../../art/kit/cardRanks.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { filtered, inset, layers, placed, within } from '../../../art/kit/combine.ts';
import { glow, halo, rays, sparkle } from '../../../art/kit/effects.ts';
import { closeUp, phucSymbol, symbolSet, wildSymbol } from '../../../art/kit/lineB.ts';
import { clipped } from '../../../art/kit/paint.ts';
import { phoenix } from '../../../art/kit/phoenix.ts';
import { rank, restingSymbol } from '../../../art/kit/reelSymbols.ts';
import type { LiveSymbol } from '../../../art/kit/reelSymbols.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { ingot, lantern, redEnvelope } from '../../../art/kit/treasure.ts';
import { winFrame } from '../../../art/kit/winFrame.ts';

/** At this height the three rows lie in the middle of the reels' window. */
const SIZE = 194;
/** Symbols are drawn in a box of this size. */
const BOX = 136;
const HIGHEST_SYMBOL = 20;

const onTile = (figure: Draw, color: Color): LiveSymbol => ({ figure, color });
const middle = (draw: Draw, inset = 26): Draw => placed(inset, inset, BOX - 2 * inset, BOX - 2 * inset, draw);

const tiger = onTile(middle(beast('whiteTiger'), 22), 'sky');
const lion = onTile(middle(beast('lion'), 20), 'purple');
const coins = restingSymbol(onTile(placed(22, 34, 92, 66, coinPile(3)), 'blue'));

const ranks = cardRanks(rank);

export const symbols = symbolSet({
  size: SIZE,
  live: {
    1: wildSymbol('red', 'yellow'),
    2: phucSymbol,
    17: onTile(placed(18, 20, 100, 96, phoenix), '#6a1a8a'),
    18: onTile(middle(beast('monkey'), 24), 'green'),
  },
  still: {
    // Never dealt: the reels take their measures from it.
    3: coins,
    ...ranks,
    13: coins,
    14: restingSymbol(onTile(middle(ingot), '#8a1a2a')),
    15: restingSymbol(onTile(placed(36, 26, 64, 82, redEnvelope()), 'orange')),
    16: restingSymbol(onTile(placed(34, 18, 68, 96, lantern()), 'teal')),
    19: restingSymbol(tiger),
    20: restingSymbol(lion),
  },
});

/** A third of the figure as it flashes up. */
const glint = ({ figure }: LiveSymbol, third: number): Draw =>
  filtered('brightness(1.7) saturate(1.3)', (ctx, w, h) =>
    clipped(ctx, rounded(0, (h * third) / 3, w, h / 3, 0), () => figure(ctx, w, h)),
  );

const layer = (draw: Draw) =>
  frame(SIZE, SIZE, (ctx) => {
    ctx.scale(SIZE / BOX, SIZE / BOX);
    draw(ctx, BOX, BOX);
  });

/** The second frame of each rank: it shows while a won rank flashes. */
const litRanks: Frames = Object.fromEntries(
  Object.entries(ranks).map(([id, figure]) => [
    `item${id}Run0002`,
    { ...layer(layers(glow('yellow', 1), rays('yellow', 14, 0.9), inset(15, winFrame), figure)), trim: true },
  ]),
);

/** The layers of a symbol's light show. */
function shining(id: number, symbol: LiveSymbol): Frames {
  return {
    [`item${id}Light`]: layer(layers(glow('yellow', 1), rays('yellow', 18, 0.9))),
    [`item${id}Discus`]: layer(halo('yellow', 0.1)),
    [`item${id}Full`]: layer(restingSymbol(symbol)),
    [`item${id}Tail`]: layer(glint(symbol, 2)),
    [`item${id}Body`]: layer(glint(symbol, 1)),
    [`item${id}Head`]: layer(layers(glint(symbol, 0), placed(84, 18, 30, 30, sparkle()))),
  };
}

export const symbolFrames: Frames = {
  ...symbols.movies,
  ...litRanks,
  ...shining(19, tiger),
  ...shining(20, lion),
  item1LightSt0001: frame(220, 220, glow('yellow', 0.8), rays('orange', 20, 1)),
  item1LightNd0001: frame(220, 220, halo('yellow', 0.12)),
};

/** The symbol that each step of the symbol bet stands for. */
export const CHOICES = [16, 17, 18, 19, 20];

function choiceFrames(symbol: number, index: number): Frames {
  const picture = within(0.06, 0.02, 0.88, 0.82, closeUp(symbols.still(symbol)));
  // The first picture never lights, so it is always in its colours.
  const normal = index === 0 ? picture : filtered('grayscale(0.8) brightness(0.55)', picture);
  return {
    [`GoldenFangChoice${index + 1}Normal`]: frame(66, 72, normal),
    [`GoldenFangChoice${index + 1}Selected`]: frame(66, 72, glow('yellow', 1), picture),
  };
}

/** The list has a place for every number, so symbols that don't exist get a stand-in. */
const icons = Array.from({ length: HIGHEST_SYMBOL }, (_, index) =>
  symbols.icon([4, 5, 12].includes(index + 1) ? 3 : index + 1, 28),
);

export const itemFrames: Frames = Object.assign(listed('itemWin', icons), ...CHOICES.map(choiceFrames)) as Frames;
