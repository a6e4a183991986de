import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { slot } from '../slot.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import { CoinCountUp } from './CoinCountUp.ts';
import type { SlotSpinButtonBase } from './SlotSpinButtonBase.ts';

const countUpSeconds = 2;
/** Where the first picture of a won line stands in its box, by how many there are. */
const firstPictureAt = [0, 0, 65, 50, 35, 33];

/**
 * The strip under the reels: balance, bet, lines, win and the buttons. A game's `build` makes and places them;
 * what they show and when they can be pressed is seen to here.
 */
export abstract class SlotControlBarBase extends SlotCompo {
  btnSpin!: SlotSpinButtonBase;
  protected txtCoin!: Text;
  protected txtCoinWin!: Text;
  protected txtBetCoin!: Text;
  protected txtTotalBetCoin!: Text;
  protected txtNumRow!: Text;
  protected txtBtnQuay!: Text;
  protected txtResultCoin!: Text;
  /** The box that shows the won lines, one after another. */
  protected bgCoinWin!: Sprite;
  /** What the player can't touch while the reels turn. */
  protected readonly betControls: TextureButton[] = [];
  protected abstract readonly labelStyles: { word: TextStyleRecord; number: TextStyleRecord };

  private readonly _linePictures: Sprite[] = [];
  private _countUp?: CoinCountUp;
  private _label: number | string = '';

  /** How a symbol looks among those of a won line. */
  protected abstract linePicture(symbol: number): Texture;

  override init(): void {
    super.init();
    this._countUp ??= new CoinCountUp(this.txtCoinWin);
    this.changeNumBtnSpin(messageText('txtBtnSpin'));
    this.updateTextWhenChangeBetCoin(true);
    this.updateTextWhenChangeRowBet(true);
  }

  protected get board(): SlotBoardBase {
    return slot().gameBoard;
  }
  protected get display(): SlotDisplayBase {
    return slot().displayController;
  }

  /** A text around a middle. Touches go through it to what lies below. */
  protected addText(x: number, y: number, style: TextStyleRecord, text = ''): Text {
    const label = this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5, eventMode: 'none' }));
    label.position.set(x, y);
    return label;
  }

  // The bet

  chooseBet(index: number): void {
    this.board.currentIndexMoneyBet = index;
    this.board.betCoin = this.board.betList[index]!;
    this.updateTextWhenChangeBetCoin(true);
  }

  chooseLines(count: number): void {
    this.board.totalRowBet = count;
    this.updateTextWhenChangeRowBet(true);
  }

  /** `notify` tells the list of line counts and the jackpots too. */
  updateTextWhenChangeRowBet(notify = false): void {
    this.txtNumRow.text = String(this.board.totalRowBet);
    this.updateStake(notify);
    if (notify) this.display.selectNumber(this.board.totalRowBet);
  }

  updateTextWhenChangeBetCoin(notify = false): void {
    this.txtBetCoin.text = Coin(this.board.setBetRate(this.board.betCoin));
    this.updateStake(notify);
    if (notify) this.display.selectBetCoin(this.board.currentIndexMoneyBet);
  }

  private updateStake(notify: boolean): void {
    this.txtTotalBetCoin.text = Coin(this.board.setBetRate(this.board.betMoney));
    if (notify) this.display.checkJackpotCanPlay();
  }

  // Coins

  updateMyCoin(coin = this.board.balance): void {
    this.txtCoin.text = Coin(this.board.setBetRate(coin));
  }

  /** Counts the win up, and then shows the balance with it; free spins keep that for their end. */
  tweenCoinWin(amount: number, seconds = 0): void {
    this._countUp?.play(amount, seconds || countUpSeconds, () => {
      if (this.board.isFreeSpin) return;
      this._countUp?.reset();
      this.updateMyCoin(this.board.myCoin);
    });
  }

  stopTweenCoinWin(): void {
    const { isFreeSpin, isStartFreeSpin, myCoin, coinWin } = this.board;
    this._countUp?.finish(coinWin);
    if (isFreeSpin || isStartFreeSpin) return;
    this._countUp?.reset();
    this.updateMyCoin(myCoin);
  }

  resetCoinWin(): void {
    this._countUp?.reset();
    this.txtCoinWin.text = '0';
  }

  // The won line

  showItemsWinAndCoinWinForLine(amount: number, symbol: number, count: number): void {
    this.clearListItemsResult();
    this.txtResultCoin.text = Coin(this.board.setBetRate(amount));
    const { x, y, height } = this.bgCoinWin;
    for (let index = 0; index < count; index++) {
      const picture = this.addChild(new Sprite({ texture: this.linePicture(symbol), anchor: 0.5, eventMode: 'none' }));
      if (count === 5) picture.scale.set(0.8);
      picture.position.set(x + firstPictureAt[count]! + index * picture.width, y + height / 2 - 15);
      this._linePictures.push(picture);
    }
  }

  clearListItemsResult(): void {
    for (const picture of this._linePictures.splice(0)) picture.destroy();
    this.txtResultCoin.text = '';
  }

  // Buttons

  enableAllBtn(enabled: boolean): void {
    const { compoListNumRowBet, compoSelectedBetCoin } = slot().componentController;
    if (!enabled) compoListNumRowBet?.closeTableLine();
    compoSelectedBetCoin?.closeTableBetCoin();
    for (const button of this.betControls) button.enabled = enabled;
  }

  enabledBtnSpin(enabled: boolean): void {
    this.btnSpin.enabled = enabled;
    this.dressLabel();
  }

  /** How many free spins are left, or the button's word. */
  changeNumBtnSpin(label: number | string): void {
    this._label = label;
    this.txtBtnQuay.text = String(label);
    this.dressLabel();
  }

  private dressLabel(): void {
    const style = typeof this._label === 'number' ? this.labelStyles.number : this.labelStyles.word;
    this.txtBtnQuay.style = toTextStyle(this.btnSpin.enabled ? style : { ...style, fill: '#aaaaaa' });
  }

  override destroy(): void {
    this._countUp?.stop();
    super.destroy();
  }
}
