import type { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { jackpotSymbol } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';
import { coinText } from '../looks.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnTextKey } from '../ownTexts.ts';
import { BIG_SYMBOLS, ORDINARY_SYMBOLS, SCATTER, WILD } from '../reels/symbols.ts';
import { firstFrame, header, MARGIN, picture, plainText, plate } from './pageParts.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** For the guide: each symbol's coins a way for 1 to 5 reels, at that stake. Without it no figures are shown. */
    GuidePays?: { stake: number; pays: Record<number, number[]> };
  }
}

/** Between the margins of the panel, which is a little wider than a page. */
const WIDTH = 926;
const GAP = 20;

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The place of a plate in a row of `count`. */
const boxOf = (index: number, count: number, y: number, height: number): Box => {
  const width = (WIDTH - GAP * (count - 1)) / count;
  return { x: MARGIN + index * (width + GAP), y, width, height };
};

function symbolPicture(id: number, x: number, y: number, scale = 1): Sprite {
  const sprite = picture(firstFrame(atlas.item, `item${id}Run`), x, y, scale);
  sprite.anchor.set(0.5);
  return sprite;
}

/** A symbol on a plate, with its rule below it. */
function explained(id: number, { x, y, width, height }: Box, key: OwnTextKey): Container[] {
  const middle = x + width / 2;
  const rule = plainText(ownText(key), y + height * 0.66, { x: middle, fontSize: 24, width: width - GAP });
  rule.anchor.x = 0.5;
  rule.style.align = 'center';
  return [plate(x, y, width, height), symbolPicture(id, middle, y + height * 0.36, 1.5), rule];
}

/** A symbol on a plate with its pays to the right, the longest win first. */
function withPays(id: number, { x, y, width, height }: Box, scale: number, fontSize: number): Container[] {
  const middle = y + height / 2;
  const pays = PreLoaderConfig.GuidePays?.pays[id] ?? [];
  const lines = pays.flatMap((coins, index) => (coins > 0 ? [`${index + 1}×  ${coinText(coins)}`] : [])).reverse();
  const text = plainText(lines.join('\n'), middle, { x: x + width * 0.6, fontSize });
  text.anchor.y = 0.5;
  return [plate(x, y, width, height), symbolPicture(id, x + width * 0.3, middle, scale), text];
}

function paysNote(): string {
  const stake = PreLoaderConfig.GuidePays?.stake;
  return stake ? StringUtils.formatString(ownText('pays'), coinText(stake)) : '';
}

export const waysPage = (): Container[] => [
  header(ownText('waysTitle')),
  plainText(ownText('ways'), 150),
  ...explained(WILD, boxOf(0, 2, 240, 350), 'wild'),
  ...explained(SCATTER, boxOf(1, 2, 240, 350), 'scatter'),
];

export const bigSymbolsPage = (): Container[] => [
  header(ownText('bigTitle')),
  plainText(`${ownText('big')}\n${paysNote()}`, 150),
  ...BIG_SYMBOLS.flatMap((id, index) => withPays(id, boxOf(index, 3, 226, 374), 0.8, 30)),
];

export const symbolsPage = (): Container[] => [
  header(ownText('paysTitle')),
  plainText(paysNote(), 150),
  // Three in the second row, which stand in its middle
  ...ORDINARY_SYMBOLS.flatMap((id, index) =>
    withPays(id, index < 4 ? boxOf(index, 4, 200, 190) : boxOf(index - 3.5, 4, 410, 190), 0.9, 24),
  ),
];

export const stakePage = (): Container[] => [
  header(ownText('betTitle')),
  plainText(ownText('bet'), 150),
  ...explained(jackpotSymbol, boxOf(0, 1, 240, 350), 'jackpot'),
];
