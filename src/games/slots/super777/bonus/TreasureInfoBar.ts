import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta, GOLD } from '../looks.ts';
import { listItemGemInfo } from './gems.ts';
import type { Gem } from './gems.ts';

const TOP = 600;
const LABELS = { count: 3, gap: 10, size: 22 };
const COUNT_SECONDS = 1.5;

/** Font sizes for amounts up to six digits, with seven digits, and with more. */
type Sizes = readonly [number, number, number];
const BET_SIZES: Sizes = [30, 26, 22];
const WIN_SIZES: Sizes = [30, 35, 30];

const sizeFor = (amount: number, [usual, millions, more]: Sizes): number => {
  if (amount > 9_999_999) return more;
  return amount > 999_999 ? millions : usual;
};

const labelStyle = (isLit: boolean) => {
  const colors = isLit ? { fill: GOLD, stroke: '#000000' } : { fill: '#3a2412', stroke: '#ffffff' };
  return toTextStyle(alberta(LABELS.size, { ...colors, strokeThickness: 3, fontWeight: 'bold' }));
};

/** The bar under the map: the bet, three multipliers for each gem, and the win. */
export class TreasureInfoBar extends Container {
  private readonly _txtBetCoinBonus = centredText('', alberta(30), 180, 695 - TOP);
  private readonly _txtCoinWinBonus = centredText('0', alberta(30), 1085, 693 - TOP);
  private readonly _labels = new Map<Gem, Text[]>();
  /** The gems found so far. */
  private _found: Gem[] = [];

  constructor() {
    super({ label: 'bgInfoBonus', y: TOP, eventMode: 'none' });
    const caption = (key: string, x: number) =>
      centredText(messageText(key), alberta(26, { fill: GOLD }), x, 664 - TOP);
    this.addChild(new Sprite(texture(atlas.background, 'bgInfoBonus')), this._txtBetCoinBonus, this._txtCoinWinBonus);
    this.addChild(caption('txtTotalBonus', this._txtBetCoinBonus.x), caption('txtWinBonus', this._txtCoinWinBonus.x));
  }

  /** Builds the labels, once, when the server has told the multipliers. */
  addBonusInfo(): void {
    if (this._labels.size > 0 || game().gameBoard.listInfoBonus.length === 0) return;
    listItemGemInfo.forEach((gem, index) => {
      const text = `x${game().gameBoard.listInfoBonus[index] ?? ''}`;
      const labels = Array.from({ length: LABELS.count }, (_, column) => {
        const label = this.addChild(new Text({ text, style: labelStyle(false), ...gem.labels }));
        label.x += column * (label.width + LABELS.gap);
        return label;
      });
      this._labels.set(gem, labels);
    });
  }

  updateCoinBetBonusGame(bet: number): void {
    this._txtBetCoinBonus.text = Coin(game().gameBoard.setBetRate(bet));
    this._txtBetCoinBonus.style.fontSize = sizeFor(bet, BET_SIZES);
  }

  /** No label is lit and no win is shown. */
  resetItem(): void {
    gsap.killTweensOf(this._txtCoinWinBonus);
    this._txtCoinWinBonus.text = '0';
    this._txtCoinWinBonus.visible = false;
    for (const gem of new Set(this._found)) for (const label of this._labels.get(gem)!) label.style = labelStyle(false);
    this._found = [];
  }

  /** Lights the gem's next label, if it has one left. */
  light(gem: Gem): void {
    const label = this._labels.get(gem)?.[this._found.filter((found) => found === gem).length];
    if (!label) return;
    label.style = labelStyle(true);
    this._found.push(gem);
  }

  showWin(coins: number): void {
    this._txtCoinWinBonus.visible = true;
    this._txtCoinWinBonus.style.fontSize = sizeFor(coins, WIN_SIZES);
    tweenCoin(this._txtCoinWinBonus, game().gameBoard.setBetRate(coins), COUNT_SECONDS);
  }
}
