import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { bold } from '../textStyles.ts';
import { IndianBonusResultItem } from './IndianBonusResultItem.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The icons of the bonus game's result lines: first the coins (99), then the free spins' symbol. */
    ListConfigItemBonus: number[];
  }
}

const COUNT_SECONDS = 1;
const X = 113;
const Y = { panel: 34, firstLine: 130, otherLines: 230 };

/** Left of the board: the meter's coins, and the lines with the coins and the free spins won. */
export class BonusResults extends Container {
  readonly coinLine: Text | undefined;
  readonly freeLine: Text | undefined;

  /** Starts with the totals of the game board, which are not 0 in a continued game. */
  constructor() {
    super({ x: X, eventMode: 'none' });
    const { gameBoard } = game();
    const style = bold('fontHelvetins', 24, '#4a1404');
    const panel = this.addChild(new Container({ y: Y.panel }));
    panel.addChild(
      new Sprite(texture(atlas.bonusGame, 'itemResult')),
      centredText(messageText('TxtTotal'), style, 110, 40),
      centredText(Coin(gameBoard.setBetRate(gameBoard.bonusCoin)), { ...style, fill: '#ffe873' }, 110, 65),
    );
    [this.coinLine, this.freeLine] = PreLoaderConfig.ListConfigItemBonus.map((symbol, index) => {
      const line = this.addChild(new IndianBonusResultItem(symbol));
      line.y = index === 0 ? Y.firstLine : Y.otherLines;
      return line.txtResult;
    });
    this.showTotals();
  }

  showTotals(): void {
    const { gameBoard } = game();
    if (this.coinLine) tweenCoin(this.coinLine, gameBoard.setBetRate(gameBoard.totalCoinInBonus), COUNT_SECONDS);
    if (this.freeLine) this.freeLine.text = String(gameBoard.totalFreeInBonus);
  }
}
