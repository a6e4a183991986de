import { frame, large, numbered, series, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { starBadge } from '../../../art/kit/badges.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { inset, layers, lifted, placed, reused, turned, within } from '../../../art/kit/combine.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { sunburst } from '../../../art/kit/halls.ts';
import { fallingLight, openingCoin, templeDoors } from '../../../art/kit/hiddenCoins.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { ribbon, titlePlate } from '../../../art/kit/ribbons.ts';
import { bowl, DARK_LACQUER, goldText, gong, LACQUER, TREASURES } from './figures.ts';
import { wild } from './symbols.ts';

const COIN = 150;
/** The free room around a coin, without which the small ones in the table would touch the prizes above them. */
const AROUND_COIN = 10;
const FACE_COLORS: Color[] = ['purple', 'sky', 'pink', 'red', 'blue'];
const JADE_COIN = { face: ['#9af0c8', '#12a574', '#06523a'], stamp: 'help' } as const;

export const closedCoin = coin(0, JADE_COIN);
export const coinFace = (kind: number): Draw =>
  reused(roundButton(undefined, FACE_COLORS[kind]!), within(0.17, 0.15, 0.66, 0.66, lifted(TREASURES[kind]!)));

/** The top 35 pixels lie above the stage. */
const inPlace = (draw: Draw): Draw => placed(10, 10, 160, 160, draw);

export const bowlFrames: Frames = {
  ...series('BowlNormal', 4, 180, 180, (_, stage) => inPlace(bowl(stage))),
  ...numbered('Bowl', 16, 180, 180, (phase, index) =>
    layers(
      turned(phase, rays('yellow', 16, phase)),
      inPlace(turned((index % 2 ? 0.1 : -0.1) * Math.sin(phase * Math.PI), bowl(3))),
    ),
  ),
};

export const coinOpenFrames: Frames = numbered('CoinOpen', 8, COIN, COIN, (phase) =>
  inset(AROUND_COIN, openingCoin(JADE_COIN)(phase)),
);

export const bonusFrames: Frames = {
  CoinNormal: frame(COIN, COIN, inset(AROUND_COIN, closedCoin)),
  ...numbered('ItemsCoin', TREASURES.length, COIN, COIN, (_, kind) => inset(AROUND_COIN, coinFace(kind))),
  TextRate_x: frame(15, 28, goldText('x')),
  ...series('TextRate_', 10, 16, 28, (_, digit) => goldText(String(digit))),
  // Narrower, or it would stand apart from the next digit.
  TextRate_1: frame(11, 28, goldText('1')),
  BGTextBonus: frame(
    246,
    38,
    panel({ color: LACQUER, radius: 18, rimWidth: 3 }),
    placed(34, 7, 64, 24, well('black', 0.75, 10)),
    placed(130, 7, 104, 24, well('black', 0.75, 10)),
    placed(7, 6, 26, 26, gong),
    placed(102, 6, 26, 26, coin()),
  ),
  ...templeDoors(LACQUER, '#0c7a5a', gong),
};

const sockets = Array.from({ length: 15 }, (_, index) =>
  placed(
    75 + 180 * (index % 5),
    75 + 180 * Math.floor(index / 5),
    COIN,
    COIN,
    inset(AROUND_COIN - 4, well('black', 0.55, COIN / 2)),
  ),
);

const jadeRays = sunburst('#04382c', '#07503e', 32);

export const bonusBackgroundFrames: Frames = large(
  // At which the stage measures whole pixels.
  0.7,
  {
    bg: tile(
      1280,
      720,
      jadeRays,
      placed(-40, 590, 400, 150, coinPile(2)),
      placed(680, 590, 400, 150, coinPile(6)),
      placed(44, 48, 932, 568, panel({ color: LACQUER, radius: 40, rimWidth: 10, lattice: true })),
      ...sockets,
      placed(1022, 14, 264, 504, panel({ color: DARK_LACQUER, radius: 24, rimWidth: 7 })),
      placed(1043, 34, 222, 94, well('black', 0.5, 14)),
      ...[152, 242, 332, 421].map((y) => placed(1043, y, 222, 76, well('black', 0.5, 14))),
      // What has to be found three times for the prize beside it.
      ...[50, 168, 257, 347, 435].map((y, kind) => placed(1051, y - 12, 28, 25, TREASURES[kind]!)),
    ),
    TitleBonus: frame(720, 76, placed(300, 2, 420, 72, titlePlate('#0c7a5a', 'BONUS GAME'))),
    ...numbered('AnimationCoinFly', 8, 140, 500, fallingLight),
    BgPopup: frame(
      800,
      400,
      glow('yellow', 0.6),
      placed(20, 50, 760, 300, panel({ color: '#0c5a46', radius: 50, rimWidth: 12, lattice: true, shadow: 3 })),
      placed(340, 245, 400, 70, well('black', 0.7, 30)),
      placed(40, 40, 310, 310, rays('yellow', 18, 0.9), within(0.08, -0.04, 0.84, 0.84, bowl(3))),
    ),
    NameNotifyWin: frame(320, 125, placed(0, 24, 320, 96, ribbon('red', 'BONUS'))),
    BgTutorial: tile(
      1280,
      720,
      jadeRays,
      placed(70, 300, 1140, 270, panel({ color: DARK_LACQUER, radius: 30, rimWidth: 7 })),
    ),
    TitleTutorial: frame(420, 72, titlePlate(LACQUER, 'BONUS GAME')),
    SymbolTutorial: frame(540, 96, ...TREASURES.map((_, kind) => placed(111 * kind, 0, 96, 96, coinFace(kind)))),
    BgStar: frame(32, 32, starBadge()),
    BgWild: frame(54, 56, wild),
    BgNumber: frame(54, 54, gong),
  },
  false,
);
