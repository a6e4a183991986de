import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { game } from '../game.ts';
import { symbolFrames } from '../reels/reelLook.ts';
import { numberStyle } from '../textStyles.ts';

/** Places are relative to the middle of the box. */
const SYMBOL = { x: -44, y: -11, scale: 0.4 };
const COUNT = { x: 24, y: -24 };
const AMOUNT = { x: 24, y: 1 };

/** Shows one win on the bar: its symbol, the number of reels that it covers, and its coins. */
export class IndianLineResultBox extends Container {
  private readonly _symbol = this.addChild(new Sprite({ ...SYMBOL, anchor: 0.5 }));
  private readonly _count = this.addChild(centredText('', numberStyle(17), COUNT.x, COUNT.y));
  private readonly _amount = this.addChild(centredText('', numberStyle(20), AMOUNT.x, AMOUNT.y));

  constructor(middle: PointData) {
    super({ ...middle, label: 'itemResult', visible: false, eventMode: 'none' });
    this._amount.label = 'txtLineWin';
  }

  /** `lineWin` is a server amount. */
  showItemWin(columns: number, symbol: number, lineWin: number): void {
    this._symbol.texture = symbolFrames(symbol)[0]!;
    this._count.text = `× ${columns}`;
    this._amount.text = Coin(game().gameBoard.setBetRate(lineWin));
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
