import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { YELLOW } from '../styles.ts';

const BALANCE = { x: 55, y: 50, width: 90 };
/** The middles of two lines. Fonts differ in the room above their letters. */
const FIGURES = { x: 110, winY: 20, betY: 54 };
const COUNT_SECONDS = { bet: 0.3, win: 0.4 };
/** `hasBet` is true from this total. */
const NOTABLE_BET = 1000;

const style = (fontSize: number, fill = 0xffffff): TextStyleRecord => ({
  fontFamily: fontName('fontAlterGothic'),
  fontSize,
  fill,
});
const caption = (key: string): string => messageText(`CompoOwnerInfo.${key}`);

/** The player's balance, and the win and the stakes of this round. Amounts are server coins. */
export class TaiXiuMyInfoText extends GameCompo {
  /** Counted up by `showCoinWin`. */
  coinWin = 0;
  /** The one counter of both figures, so a win counts on from the last stake. */
  currentCoin = 0;
  /** Kept, but not shown. */
  NameUser = '';
  /** What the banker can pay; kept, but not shown. */
  CoinCanPay = 0;

  readonly txtBalance = makeText('', style(22, YELLOW), 0, 0, Anchor.CENTRE);
  readonly txtCoinWinLose = makeText('0', style(22));
  readonly txtBetCoin = makeText('0', style(22));

  private readonly _background = new Sprite(texture('AtlasInfoUser', 'GoldUser'));
  private _coin = 0;
  private _allBetCoin = 0;

  protected build(): void {
    const winCaption = makeText(caption('txtWin'), style(18), FIGURES.x, FIGURES.winY, Anchor.LEFT);
    const betCaption = makeText(caption('txtBet'), style(18), FIGURES.x, FIGURES.betY, Anchor.LEFT);
    const iconX = FIGURES.x + winCaption.width + 15;
    // In some languages the lower caption is the longer one.
    fitWidth(betCaption, iconX - FIGURES.x - 2);
    this.eventMode = 'none';
    this.addChild(this._background, makeText(caption('txtMyCoin'), style(18, YELLOW), BALANCE.x, 20, Anchor.TOP));
    this.addChild(this.txtBalance).label = 'txtBalance';
    this._addFigure('txtCoinWinLose', winCaption, iconX);
    this._addFigure('txtBetCoin', betCaption, iconX);
    this.arrangeTextField();
  }

  get Coin(): number {
    return this._coin;
  }
  set Coin(coin: number) {
    this._coin = coin;
    this.txtBalance.text = coinText(coin);
    fitWidth(this.txtBalance, BALANCE.width);
  }

  /** Adds to the round's stakes. */
  set AddAllBetCoin(coin: number) {
    this._allBetCoin += coin;
    this._countTo(this._allBetCoin, this.txtBetCoin, COUNT_SECONDS.bet);
  }

  get hasBet(): boolean {
    return this._allBetCoin >= NOTABLE_BET;
  }

  showCoinWin(): void {
    if (this.coinWin > 0) this._countTo(this.coinWin, this.txtCoinWinLose, COUNT_SECONDS.win);
  }

  reset(): void {
    this._allBetCoin = this.coinWin = 0;
    this.AddAllBetCoin = 0;
    this._write(this.txtCoinWinLose, 0);
    this.arrangeTextField();
  }

  /** Runs whenever somebody enters or leaves, so it must keep the figures. */
  arrangeTextField(): void {
    this.txtBalance.position.copyFrom(BALANCE);
  }

  updateBetText(): void {
    this.txtBetCoin.position.set(180, 47);
  }

  private _addFigure(name: 'txtCoinWinLose' | 'txtBetCoin', title: Text, iconX: number): void {
    const coin = texture('AtlasButtonFunny', 'CoinGoldUserInfo');
    const icon = new Sprite({ texture: coin, x: iconX, y: title.y, anchor: Anchor.LEFT });
    const figure = Object.assign(this[name], { label: name, anchor: Anchor.LEFT });
    figure.position.set(iconX + icon.width + 3, title.y);
    this.addChild(title, icon, figure);
  }

  private _countTo(to: number, figure: Text, seconds: number): void {
    countAmount(this, { from: this.currentCoin, to, seconds, ease: 'power2.out' }, (coin) => {
      this.currentCoin = coin;
      this._write(figure, coin);
    });
  }

  private _write(figure: Text, coin: number): void {
    figure.text = coinText(coin);
    fitWidth(figure, Math.max(BALANCE.width, this._background.width - figure.x - 4));
  }
}
