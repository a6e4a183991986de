import type { AtlasTable } from '../../../art/kit.ts';
import { frame, large, pictures, repeated, ribbon, rounded, series } from '../../../art/kit.ts';
import { bag, band, slot } from './kit/bag.ts';
import { bonusChest, bonusShell, goldArrow, hiddenCoin, slab, valueCoin } from './kit/bonusItems.ts';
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

/** The games that a lucky catch opens, and the player's bag. */
export const sideGames: AtlasTable = {
  AtlasBonusGame: large(0.75, {
    BackgroundBounsGame: frame(1280, 720, coinScene),
    bgBonusGameThanTai: frame(1280, 720, shellScene),
    bgBonusDedOzir: frame(1280, 720, chestScene),
    CoinNormal: frame(200, 200, hiddenCoin(0)),
    ...series('CoinOpen', 10, 200, 200, hiddenCoin),
    ...series('ItemsCoin', 5, 200, 200, (_, value) => valueCoin(value)),
    ...series('ItemShell', 8, 180, 170, (_, step) => bonusShell(step / 7)),
    ...series('ItemChest', 8, 240, 220, (_, step) => bonusChest(step / 7)),
    arrow: frame(84, 84, goldArrow),
    floorArrow: frame(120, 60, slab('#2a4aa8')),
    bgWinBonus: frame(640, 200, ribbon('red')),
    bgCompoBonusGame: frame(240, 50, namePlate('#ffb81f')),
    ...repeated('bonusProgressBar', 2, [
      frame(180, 24, (ctx, w, h) => {
        ctx.fillStyle = '#ffc42e';
        ctx.fill(rounded(0, 0, w, h, h / 2));
      }),
    ]),
    ...repeated(
      'bonusIconGift',
      2,
      pictures(2, 50, 50, (phase) => gift(phase)),
    ),
  }),
  AtlasCompoItem: {
    ...series('btnBag', 8, 64, 64, bag),
    bg: frame(64, 64, slot('#ffb81f', '#12306a')),
    ...Object.fromEntries(LEVELS.map(([metal, color], i) => [`bglevel${i}`, frame(84, 82, slot(metal, color))])),
    ...Object.fromEntries(LEVELS.map(([metal, color], i) => [`bgImage${i}`, frame(200, 200, slot(metal, color))])),
    ...Object.fromEntries(LEVELS.map(([, color], i) => [`ribbonItems${i}`, frame(200, 60, band(color))])),
    ribbonItem: frame(84, 24, band('#d8202a')),
    bgQuality: frame(34, 22, band('#e0701a')),
  },
};
