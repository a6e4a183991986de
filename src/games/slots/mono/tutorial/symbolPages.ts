import type { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { jackpotSymbol } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';
import { coinText } from '../looks.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnTextKey } from '../ownTexts.ts';
import { BIG_SYMBOLS, ORDINARY_SYMBOLS, SCATTER, WILD } from '../reels/symbols.ts';
import { firstFrame, header, MARGIN, picture, plainText } from './pageParts.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** For the guide: each symbol's coins a way for 1 to 5 reels, at that stake. Without it no figures are shown. */
    GuidePays?: { stake: number; pays: Record<number, number[]> };
  }
}

const symbolPicture = (id: number, x: number, y: number, scale = 1): Sprite =>
  picture(firstFrame(atlas.item, `item${id}Run`), x, y, scale);

const explained = (id: number, y: number, key: OwnTextKey): Container[] => [
  symbolPicture(id, MARGIN, y),
  plainText(ownText(key), y + 40, { x: 290, width: 700 }),
];

/** A symbol with its pays to the right, the longest win first. */
function withPays(id: number, x: number, y: number, scale: number): Container[] {
  const sprite = symbolPicture(id, x, y, scale);
  const pays = PreLoaderConfig.GuidePays?.pays[id] ?? [];
  const lines = pays.flatMap((coins, index) => (coins > 0 ? [`${index + 1}×  ${coinText(coins)}`] : [])).reverse();
  return [sprite, plainText(lines.join('\n'), y + 5, { x: x + sprite.width + 10, fontSize: 20 })];
}

function paysNote(): string {
  const stake = PreLoaderConfig.GuidePays?.stake;
  return stake ? StringUtils.formatString(ownText('pays'), coinText(stake)) : '';
}

export const waysPage = (): Container[] => [
  header(ownText('waysTitle')),
  plainText(ownText('ways'), 150),
  ...explained(WILD, 270, 'wild'),
  ...explained(SCATTER, 420, 'scatter'),
];

export const bigSymbolsPage = (): Container[] => [
  header(ownText('bigTitle')),
  plainText(`${ownText('big')}\n${paysNote()}`, 150),
  ...BIG_SYMBOLS.flatMap((id, index) => withPays(id, MARGIN + 310 * index, 240, 0.8)),
];

export const symbolsPage = (): Container[] => [
  header(ownText('paysTitle')),
  plainText(paysNote(), 150),
  ...ORDINARY_SYMBOLS.flatMap((id, index) => withPays(id, MARGIN + 240 * (index % 4), index < 4 ? 240 : 410, 0.8)),
];

export const stakePage = (): Container[] => [
  header(ownText('betTitle')),
  plainText(ownText('bet'), 150),
  ...explained(jackpotSymbol, 270, 'jackpot'),
];
