import { FREE_SPIN_OFFERS } from '../../../../src/rules/slots/heroes.ts';
import { frame, large, listed, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { button } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed, stretched } from '../../../art/kit/combine.ts';
import { flame, glow, sparkle } from '../../../art/kit/effects.ts';
import { closeUp, dragonBanner, roundFace, starFrame } from '../../../art/kit/lineB.ts';
import { panel } from '../../../art/kit/panels.ts';
import { ribbon, titlePlate } from '../../../art/kit/ribbons.ts';
import { buttonFrames, pressFrames } from '../../../art/kit/slotBar.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { thumbFrame } from './controls.ts';
import { HEROES } from './heroes.ts';
import { lineChart } from './lines.ts';
import { symbols } from './symbols.ts';

export const symbolAt = (symbol: number, x: number, y: number, size: number): Draw =>
  placed(x, y, size, size, closeUp(symbols.still(symbol)));

/** Symbols side by side, each `pitch` from the last. */
export const symbolRow = (ids: readonly number[], size: number, pitch: number, x = 0, y = 0): Draw =>
  layers(...ids.map((id, index) => symbolAt(id, x + index * pitch, y, size)));

/** Each offer's card has the colour of the hero that it adds. */
const cardColor = (wildHeroes: readonly number[]): Color => HEROES[wildHeroes[0]!]!.color;

/** The third offer's picture is wider and is laid further left. */
function offerHeroes(wildHeroes: readonly number[]) {
  const [width, size] = [wildHeroes.length === 3 ? 310 : 266, [140, 116, 80][wildHeroes.length - 1]!];
  const left = (Math.min(width, 304) - wildHeroes.length * size) / 2;
  return frame(width, 200, symbolRow(wildHeroes, size, size, left, 124 - size / 2));
}

const band = (height: number, color: Color) => frame(280, height, button({ color, round: 0.3 }));

export const freeSpinFrames: Frames = large(
  0.65,
  {
    ...listed(
      'bgChoose',
      FREE_SPIN_OFFERS.map(({ wildHeroes }) =>
        frame(
          290,
          350,
          placed(8, 0, 274, 350, panel({ color: cardColor(wildHeroes), lattice: true, radius: 18, rimWidth: 5 })),
        ),
      ),
    ),
    ...listed(
      'bgChooseItem',
      FREE_SPIN_OFFERS.map(({ wildHeroes }) => offerHeroes(wildHeroes)),
    ),
    bgHeaderItem: band(50, '#3a1a08'),
    bgFooterItem: band(58, 'orange'),
    bgHeaderFreeSpin: frame(830, 58, placed(150, 0, 530, 58, titlePlate('#7a0f1a'))),
    // It flies downwards in its picture, with its tail above it.
    ...numbered('fireFly', 6, 90, 150, (phase) =>
      layers(
        flame(phase, 'orange'),
        placed(5, 70, 80, 80, glow('yellow', 1)),
        placed(15, 80, 60, 60, stretched(1 - phase / 3, 1 - phase / 3, sparkle())),
      ),
    ),
    ...numbered('fireExplode', 14, 260, 260, (phase) => burst(phase, 'fire', 2)),
  },
  false,
);

const title = (words: string, color: Color) =>
  frame(600, 170, ribbon(color), placed(90, 20, 420, 100, text(words, { ...GOLD_TEXT, size: 66 })));

export const popupFrames: Frames = {
  TXTBigWin_en: title('BIG WIN', 'red'),
  TXTMidiumWin_en: title('NICE WIN', 'purple'),
  Start: starFrame,
  BGDragon: dragonBanner('blue'),
  Thumb: thumbFrame,
  ...pressFrames('btnShowChat', 54, 54, roundFace('chat', 'teal')),
  ...buttonFrames(
    { up: 'BtnNextUp', hover: 'BtnNextHover', down: 'BtnNextDown', off: 'BtnNextDisable' },
    76,
    100,
    // Level with the start button between them.
    (press) => placed(0, 14, 76, 76, roundFace('arrowLeft', 'orange')(press)),
  ),

  ItemWildPageSecond: frame(140, 120, symbolAt(1, 20, 4, 110)),
  ItemScatterPageSecond: frame(140, 140, symbolAt(2, 14, 20, 110)),
  IconPageSecond: frame(270, 100, symbolRow([3, 4, 5], 90, 90, 0, 10)),
  // The names stand left of it and the descriptions right of it, both further out with each row.
  IconArmyPageThird: frame(
    160,
    130,
    symbolRow([5], 38, 0, 52, 0),
    symbolRow([4, 5], 38, 42, 30, 44),
    symbolRow([3, 4, 5], 38, 42, 10, 88),
  ),
  IconScatterPageThird: frame(56, 76, symbolAt(2, 4, 24, 48)),
  LinePageFourth: lineChart,
};
