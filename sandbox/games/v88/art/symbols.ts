import { frame, numbered, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { cardRanks } from '../../../art/kit/cardRanks.ts';
import { letter } from '../../../art/kit/classics.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import {
  filtered,
  inset,
  layers,
  lifted,
  nothing,
  placed,
  reused,
  scaled,
  stretched,
  turned,
  within,
} from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { lantern, moneyBag, redEnvelope } from '../../../art/kit/treasure.ts';
import { goldText, gong, TREASURES } from './figures.ts';

const [WIDTH, HEIGHT] = [146, 158];
const MOVIE_FRAMES = 10;
/** The lists of backgrounds and icons have a place for every number up to 20. */
const LISTED = 21;

const [phoenix, boat, turtle, ingot, coins] = TREASURES as [Draw, Draw, Draw, Draw, Draw];

export const wild = reused(
  within(0.08, 0.04, 0.84, 0.8, hero('wealth')),
  within(0, 0.66, 1, 0.28, ribbon('red', 'WILD')),
);
const jackpot = reused(within(0.08, 0.2, 0.84, 0.5, coinPile(4)), within(0, 0.52, 1, 0.3, ribbon('red', 'JACKPOT')));

/** A symbol's figure, the colour of its tile, and the room around the figure. The card ranks have no tile. */
type Figure = [figure: Draw, tile?: Color | undefined, margin?: number];

const FIGURES: Record<number, Figure> = {
  2: [gong, '#0c7a5a', 0.09],
  // Never dealt: the reels take their measures from it.
  3: [coins],
  ...cardRanks<Figure>((word, color) => [letter(word, color), undefined, 0.1]),
  13: [lantern(), '#1a3a6a'],
  14: [turned(0.16, redEnvelope()), '#b8641a', 0.16],
  15: [moneyBag('#d8283a'), '#3a6a1a'],
  16: [coins, '#1f4fb0'],
  17: [ingot, '#a3122a'],
  18: [turtle, '#8a1a6a', 0.1],
  19: [boat, '#0c7a9a', 0.1],
  20: [phoenix, '#4b1f9e', 0.07],
};

const inMargin = (draw: Draw, margin = 0.12): Draw => within(margin, margin, 1 - 2 * margin, 1 - 2 * margin, draw);

const pictures: Record<number, Draw> = {
  1: wild,
  ...Object.fromEntries(
    Object.entries(FIGURES).map(([id, [figure, , margin]]) => [id, reused(inMargin(lifted(figure, 6, 3), margin))]),
  ),
};

export const pictureOf = (symbol: number): Draw => pictures[symbol] ?? nothing;

const OTHER_TILES: Record<number, Color> = { 1: '#e8a51c', 100: '#4b1f9e' };

function tileOf(symbol: number): Draw {
  const color = FIGURES[symbol]?.[1] ?? OTHER_TILES[symbol];
  return color
    ? layers(
        placed(3, 5, WIDTH - 6, HEIGHT - 10, panel({ color, radius: 18, rimWidth: 5, lattice: true })),
        inset(10, glow('white', 0.35)),
      )
    : nothing;
}

/** A whole cell as it stands on the reels, in a box of any size. */
export const cellOf = (symbol: number): Draw => reused(scaled(WIDTH, HEIGHT, tileOf(symbol), pictureOf(symbol)));

/** What shows while a won symbol blinks: the same figure, shining. At rest the symbol covers it. */
function shining(symbol: number): Draw {
  const look = symbol > 3 && FIGURES[symbol];
  // A little smaller, so that its edge doesn't show around the symbol.
  return look ? inMargin(filtered('brightness(1.7) saturate(1.2)', look[0]), (look[2] ?? 0.12) + 0.015) : nothing;
}

/** The picture swells in rays of light. */
const movie = (name: string, picture: Draw): Frames =>
  numbered(name, MOVIE_FRAMES, WIDTH, HEIGHT, (phase) => {
    const wave = Math.sin(phase * Math.PI);
    const swell = 1 + 0.09 * wave;
    return layers(
      turned(phase * 0.45, rays('yellow', 14, wave)),
      stretched(swell, swell, picture),
      placed(10 + 90 * phase, 14, 40 * wave, 40 * wave, phase ? sparkle() : nothing),
    );
  });

const stills = Object.keys(FIGURES)
  .map(Number)
  .filter((symbol) => symbol > 2);

export const itemFrames: Frames = {
  ...movie('Vovarodu88Item1Run', pictureOf(1)),
  ...movie('Vovarodu88Item2Run', pictureOf(2)),
  // It brings its tile, since it is laid over that of the symbol before it.
  ...movie('item100Run', layers(tileOf(100), glow('yellow', 0.8), jackpot)),
  ...Object.fromEntries(
    stills.map((symbol) => [`Vovarodu88Item${symbol}Run0001`, frame(WIDTH, HEIGHT, pictureOf(symbol))]),
  ),
  ...series('Vovarodu88ItemBG', LISTED, WIDTH, HEIGHT, (_, symbol) => layers(tileOf(symbol), shining(symbol))),
  ...series('itemsWin', LISTED, 25, 28, (_, symbol) => cellOf(symbol)),
  ...numbered('CoinFly', 16, 40, 40, (phase) => coin(phase)),
  OCuoc: frame(19, 19, inset(1, well('#7a3a30', 1, 3))),
  OCuoc_active: frame(19, 19, inset(1, panel({ color: 'yellow', radius: 3, rim: false }))),
  // The bowl stands between its two halves.
  GrandIcon: frame(
    500,
    95,
    placed(18, 20, 120, 66, goldText('V88')),
    placed(335, 20, 140, 42, goldText('243')),
    placed(335, 60, 140, 26, goldText('WAYS')),
  ),
};
