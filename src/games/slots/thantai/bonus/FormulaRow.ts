import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { PointData, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

const CAPTION_Y = 650;
const VALUE_Y = 690;
const X = { total: 505, times: 620, rate: 690, equals: 740, win: 840 };
const WIDEST_WIN = 170;
const COUNT_SECONDS = 2;

const FAIRNESS = { x: 640, digestY: 695, keyY: 710 };
const FAIRNESS_STYLE = { fontFamily: 'Arial', fontSize: 14, fontWeight: 'bold', fill: '#ffffff' } as const;
/** The formula moves up by this much when the fairness lines would run through its values. */
const FAIRNESS_ROOM = 26;

/** "Total x rate = win" along the bottom edge, and below it the digest and key that prove the game fair. */
export class FormulaRow extends Container {
  private readonly _lift = PreLoaderConfig.EnableMD5 ? FAIRNESS_ROOM : 0;
  private readonly _total = this._addValue('0', X.total, 'txtBonusTotal');
  private readonly _rate = this._addValue('0', X.rate, 'txtRate');
  private readonly _win = this._addValue('0', X.win, 'txtBonusWin');
  private readonly _digest = this._addFairnessLine(FAIRNESS.digestY, 'txtMd5');
  private readonly _key = this._addFairnessLine(FAIRNESS.keyY, 'txtKey');

  constructor() {
    super({ label: 'formula', eventMode: 'none' });
    this._addValue('x', X.times);
    this._addValue('=', X.equals);
    for (const [key, x] of Object.entries({ txtTotalBonus: X.total, txtBetRateBonus: X.rate, txtWinBonus: X.win })) {
      this.addChild(centredText(messageText(key), numberStyle(26), x, CAPTION_Y - this._lift));
    }
  }

  get placeOfRate(): PointData {
    return this._rate.position;
  }

  /** Starts a game. `total` is a server amount. */
  updateCoinInBonusGame(total: number, digest: string): void {
    gsap.killTweensOf(this._win);
    this._total.text = Coin(game().gameBoard.setBetRate(total));
    this._rate.text = this._win.text = '0';
    this._win.scale.set(1);
    if (this._digest) this._digest.text = digest && `MD5: ${digest}`;
    if (this._key) this._key.text = '';
  }

  updateTextRateWhenEndBonus(rate: number, key: string): void {
    this._rate.text = String(rate);
    if (this._key) this._key.text = key && `Key: ${key}`;
  }

  /** `coins` is a server amount. */
  tweenCoinWinWhenEndBonusGame(coins: number): void {
    const amount = game().gameBoard.setBetRate(coins);
    // Measured with the final amount, so that it never runs into the equals sign.
    this._win.text = Coin(amount);
    fitWidth(this._win, WIDEST_WIN);
    this._win.text = '0';
    tweenCoin(this._win, amount, COUNT_SECONDS);
  }

  private _addValue(text: string, x: number, label = text): Text {
    return Object.assign(this.addChild(centredText(text, numberStyle(36), x, VALUE_Y - this._lift)), { label });
  }

  private _addFairnessLine(y: number, label: string): Text | undefined {
    if (!PreLoaderConfig.EnableMD5) return undefined;
    return Object.assign(this.addChild(centredText('', FAIRNESS_STYLE, FAIRNESS.x, y)), { label });
  }
}
