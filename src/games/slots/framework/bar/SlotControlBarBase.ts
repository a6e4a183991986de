import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { SizedText } from '../fontSizeByLength.ts';
import type { SizesByLength } from '../fontSizeByLength.ts';
import type { SpinButton } from '../parts.ts';
import { slot } from '../slot.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import type { BarCoins } from './BarCoins.ts';

const countUpSeconds = 2;

/**
 * The strip under the reels: balance, bet, lines, win and the buttons. A game's `build` makes and places them;
 * this class keeps their values up to date.
 */
export abstract class SlotControlBarBase extends SlotCompo {
  btnSpin!: SpinButton;
  coins!: BarCoins;
  protected txtBetCoin!: Text;
  protected txtTotalBetCoin!: Text;
  /** Only in games where the number of lines can be chosen. */
  protected txtNumRow?: Text;
  protected txtBtnQuay!: Text;
  /** The buttons that are disabled while the bet can't be changed. */
  protected readonly betControls: { enabled: boolean }[] = [];
  /** For `txtBtnQuay`. A bar whose spin button has a label of its own needs neither. */
  protected readonly labelStyles?: { word: TextStyleRecord; number: TextStyleRecord };

  private _label: number | string = '';

  override init(): void {
    super.init();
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

  /** Adds a centred text that lets touches through. */
  protected addText(x: number, y: number, style: TextStyleRecord, text = '', sizes?: SizesByLength): SizedText {
    const options = { text, style: toTextStyle(style), anchor: 0.5, eventMode: 'none' } as const;
    const label = this.addChild(new SizedText(options, sizes));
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

  /** With `notify` the list of line counts and the jackpot panel follow. */
  updateTextWhenChangeRowBet(notify = false): void {
    if (this.txtNumRow) this.txtNumRow.text = this.board.labelOfCount(this.board.totalRowBet);
    this._updateStake(notify);
    if (notify) this.display.selectNumber(this.board.totalRowBet);
  }

  updateTextWhenChangeBetCoin(notify = false): void {
    this.txtBetCoin.text = Coin(this.board.setBetRate(this.board.betCoin));
    this._updateStake(notify);
    if (notify) this.display.selectBetCoin(this.board.currentIndexMoneyBet);
  }

  private _updateStake(notify: boolean): void {
    this.txtTotalBetCoin.text = Coin(this.board.setBetRate(this.board.betMoney));
    if (notify) this.display.checkJackpotCanPlay();
  }

  // Coins

  tweenCoinWin(amount: number, seconds = 0): void {
    this.coins.countWin(amount, seconds || countUpSeconds);
  }

  stopTweenCoinWin(): void {
    this.coins.finishWin();
  }

  resetCoinWin(): void {
    this.coins.resetWin();
  }

  // One line's win, in bars that have a box for it

  showItemsWinAndCoinWinForLine(_amount: number, _symbol: number, _count: number): void {}
  clearListItemsResult(): void {}

  // Buttons

  /** Whatever changes closes the list of levels; the list of line counts stays open until the bet is locked. */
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

  /** Shows the number of free spins left, or the button's usual word. */
  changeNumBtnSpin(label: number | string): void {
    this._label = label;
    this.txtBtnQuay.text = String(label);
    this.dressLabel();
  }

  protected dressLabel(): void {
    if (!this.labelStyles) return;
    const style = typeof this._label === 'number' ? this.labelStyles.number : this.labelStyles.word;
    this.txtBtnQuay.style = toTextStyle(this.btnSpin.enabled ? style : { ...style, fill: '#aaaaaa' });
  }
}
