import { Text } from 'pixi.js';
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
  /** In games where the player chooses how many lines he plays. */
  protected txtNumRow?: Text;
  protected txtBtnQuay!: Text;
  /** What the player can't touch while the reels turn. */
  protected readonly betControls: TextureButton[] = [];
  protected abstract readonly labelStyles: { word: TextStyleRecord; number: TextStyleRecord };

  private _countUp?: CoinCountUp;
  private _label: number | string = '';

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
    if (this.txtNumRow) this.txtNumRow.text = String(this.board.totalRowBet);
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

  /** Counts the win up, and then shows the balance with it, unless more may follow. */
  tweenCoinWin(amount: number, seconds = 0): void {
    this._countUp?.play(amount, seconds || countUpSeconds, () => {
      if (this.board.isWinOpen) return;
      this._countUp?.reset();
      this.updateMyCoin(this.board.myCoin);
    });
  }

  stopTweenCoinWin(): void {
    const { isWinOpen, isStartFreeSpin, myCoin, coinWin } = this.board;
    this._countUp?.finish(coinWin);
    if (isWinOpen || isStartFreeSpin) return;
    this._countUp?.reset();
    this.updateMyCoin(myCoin);
  }

  resetCoinWin(): void {
    this._countUp?.reset();
    this.txtCoinWin.text = '0';
  }

  // What single lines have won, in bars that have a place for it

  showItemsWinAndCoinWinForLine(_amount: number, _symbol: number, _count: number): void {}
  clearListItemsResult(): void {}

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
