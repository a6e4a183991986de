import { Sprite } from 'pixi.js';
import { Observable } from '../../../../core/Observable.ts';
import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { BUTTONS } from '../atlases.ts';
import { myBalance } from '../game.ts';
import { CoinText } from '../widgets/CoinText.ts';
import { at, caption, GOLD, LEFT_MIDDLE, named, picture, plain, tahoma, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const [WIDTH, HEIGHT, LEFT_COLUMN] = [260, 72, 105];
const [UPPER_ROW, LOWER_ROW] = [HEIGHT / 4, (HEIGHT * 3) / 4];
const plate = drawnPlate(WIDTH, HEIGHT, { fill: '#00000080', edge: '#c9962e', radius: 15, line: 2 });
const WHITE_TEXT = tahoma(plain(14));
const YELLOW_TEXT = tahoma(plain(14, YELLOW));

/** My balance, this hand's win and the bet. Coins that are still flying to the panel are held back from the balance. */
export class TienLenCoinPanel extends TienLenCompo {
  static readonly HEIGHT = HEIGHT;

  totalCoinWin = 0;

  private readonly _myCoins = at(LEFT_COLUMN / 2, LOWER_ROW - 4, named('myCoins', new CoinText(YELLOW_TEXT)));
  private readonly _coinWin = named('coinWin', new CoinText(WHITE_TEXT, LEFT_MIDDLE));
  private readonly _bet = caption('0', WHITE_TEXT, LEFT_MIDDLE);
  private readonly _obsUpdateCoin = new Observable<number>();
  /** Held-back coins by their id. */
  private readonly _pending = new Map<number, number>();
  private _lastId = 0;
  /** The last balance that the server gave. */
  private _balance = 0;
  private _target = 0;

  constructor() {
    super();
    const lines = new Graphics()
      .rect(LEFT_COLUMN, 2, 1, HEIGHT - 4)
      .rect(LEFT_COLUMN, HEIGHT / 2, WIDTH - LEFT_COLUMN - 2, 1)
      .paint(GOLD);
    const icon = at(3, 15, picture(BUTTONS, 'CoinGoldUserInfo', 0));
    const title = caption(stringText('CompoOwnerInfo.txtMyCoin'), YELLOW_TEXT, LEFT_MIDDLE);
    const win = at(110, UPPER_ROW, caption(stringText('CompoOwnerInfo.txtWin'), WHITE_TEXT, LEFT_MIDDLE));
    const bet = at(110, LOWER_ROW, caption(stringText('CompoOwnerInfo.txtBet'), WHITE_TEXT, LEFT_MIDDLE));
    const valuesX = win.x + Math.max(win.width, bet.width) + 10;
    this.addChild(
      new Sprite(plate()),
      lines,
      icon,
      at(icon.x + icon.width + 4, icon.y + icon.height / 2, title),
      this._myCoins,
      win,
      bet,
    );
    this.addChild(at(valuesX, UPPER_ROW, this._coinWin), at(valuesX, LOWER_ROW, this._bet));

    this._myCoins.onShown = (coins) => {
      this._myCoins.style.fontSize = this._myCoins.text.length > 10 ? 12 : 14;
      this._obsUpdateCoin.notifyObservers(coins);
    };
  }

  /** The balance as it is shown now. */
  get currentMyCoins(): number {
    return this._myCoins.amount;
  }

  addObsUpdateCoin(listener: (shown: number) => void): void {
    this._obsUpdateCoin.add(listener);
  }

  /** Holds coins back until `updateMyCoinById` is called with the returned id. */
  addMyCoins(coins: number): number {
    this._pending.set(++this._lastId, coins);
    return this._lastId;
  }

  /** An unknown id adds nothing. The balance may have come before the win, and then already shows it. */
  updateMyCoinById(id: number): void {
    const coins = this._pending.get(id) ?? 0;
    this._pending.delete(id);
    this._countTo(Math.min(this._target + coins, this._balance));
  }

  updateMyCoin(balance = myBalance()): void {
    this._balance = balance;
    const heldBack = [...this._pending.values()].reduce((sum, coins) => sum + coins, 0);
    this._countTo(Math.max(0, balance - heldBack));
  }

  updateCoinBet(coins: number): void {
    this._bet.text = Coin(coins);
  }

  /** A loss shows at once. */
  updateCoinWin(coins: number): void {
    this.totalCoinWin += coins;
    if (this.totalCoinWin > 0) this._coinWin.countTo(this.totalCoinWin);
    else this._coinWin.showAtOnce(this.totalCoinWin);
  }

  reset(): void {
    this._coinWin.stop();
  }

  /** Flights that are dropped for a new hand never land, so their coins are shown now. */
  clear(): void {
    this.totalCoinWin = 0;
    this._coinWin.showAtOnce(0);
    this._pending.clear();
    if (this._target !== this._balance) this._countTo(this._balance);
  }

  private _countTo(target: number): void {
    this._target = target;
    this._myCoins.countTo(target);
  }
}
