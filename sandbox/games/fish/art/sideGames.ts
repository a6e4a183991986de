import { frame, large, numbered, pictures, repeated, series } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { filtered, placed } from '../../../art/kit/combine.ts';
import { filled } from '../../../art/kit/paint.ts';
import { well } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { bag, bagSheet, band, itemRays, itemRibbon, slot } from './kit/bag.ts';
import {
  arrowSocket,
  bonusChest,
  bonusShell,
  goldArrow,
  hiddenCoin,
  slab,
  valueCoin,
  winBanner,
} from './kit/bonusItems.ts';
import { chestScene, coinScene, shellScene } from './kit/bonusScenes.ts';
import { gift } from './kit/gifts.ts';
import { namePlate } from './kit/seats.ts';

const LEVELS = [
  ['#a8b4c8', '#5a6a84'],
  ['#5ad87a', '#1a7a4a'],
  ['#5ab8ff', '#1a5ab0'],
  ['#c88aff', '#6a2ac0'],
  ['#ffb81f', '#b8601a'],
  ['#ff7a8a', '#c01a3a'],
] as const;

/** Rows overlap by 50 pixels, so a coin has that much margin. */
const coinInRow = (coin: Draw): Draw => placed(4, 9, 192, 192, coin);

/** An open chest grows dark, so that the number on it stands out. */
const chestInRow = (open: number): Draw =>
  placed(18, 34, 204, 187, filtered(`brightness(${1 - 0.4 * open})`, bonusChest(open)));

/** The games that a lucky catch opens, and the player's bag. */
export const sideGames: AtlasTable = {
  AtlasBonusGame: large(0.75, {
    BackgroundBounsGame: frame(1280, 720, coinScene),
    bgBonusGameThanTai: frame(1280, 720, shellScene),
    bgBonusDedOzir: frame(1280, 720, chestScene),
    CoinNormal: frame(200, 210, coinInRow(hiddenCoin(0))),
    ...numbered('CoinOpen', 10, 200, 210, (phase) => coinInRow(hiddenCoin(phase))),
    ...numbered('ItemsCoin', 5, 200, 210, (_, value) => coinInRow(valueCoin(value))),
    ...numbered('ItemShell', 8, 180, 188, (_, step) => placed(7, 32, 166, 152, bonusShell(step / 7))),
    ...numbered('ItemChest', 8, 240, 230, (_, step) => chestInRow(step / 7)),
    arrow: frame(84, 84, goldArrow),
    // The app lays the arrows at these places.
    floorArrow: frame(120, 56, slab('#2a4aa8'), ...[37, 84].map((x) => placed(x - 19, 9, 38, 38, arrowSocket))),
    bgWinBonus: frame(700, 200, winBanner),
    bgCompoBonusGame: frame(240, 50, namePlate('#ffb81f')),
    ...repeated('bonusProgressBar', 2, [
      frame(180, 24, (ctx, w, h) => filled(ctx, rounded(0, 0, w, h, h / 2), '#ffc42e')),
    ]),
    ...repeated(
      'bonusIconGift',
      2,
      pictures(2, 50, 50, (phase) => gift(phase)),
    ),
  }),
  AtlasCompoItem: {
    ...series('btnBag', 8, 52, 52, bag),
    bg: frame(320, 260, bagSheet),
    ...Object.fromEntries(LEVELS.map(([metal, color], i) => [`bglevel${i}`, frame(84, 82, slot(metal, color))])),
    ...numbered('bgImage', 6, 240, 240, (_, step) => itemRays(step / 5)),
    ...numbered('ribbonItems', 6, 212, 150, (_, step) => itemRibbon(step / 5)),
    // No wider than the slot, and glassy: it lies over the item's lower third.
    ribbonItem: frame(78, 24, well('night', 0.82, 6)),
    bgQuality: frame(34, 22, band('#e0701a')),
  },
};
