import { AppInfo } from '../../../core/AppInfo.ts';
import type { CoinShower, SlotPart, WinPopup } from './parts.ts';
import { slot } from './slot.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';
import type { SlotComponentsBase } from './SlotComponentsBase.ts';

/**
 * Leads a slot from one step to the next: the receive side and the pieces call it, and it calls the pieces.
 * What only one piece does is asked of that piece directly.
 */
export class SlotDisplayBase implements SlotPart {
  effectWin?: WinPopup;
  effectCoinWin?: CoinShower;

  initInGame(): void {}

  /** The effects lie on a layer and go with it. */
  disposeInGame(): void {}

  protected get board(): SlotBoardBase {
    return slot().gameBoard;
  }
  protected get parts(): SlotComponentsBase {
    return slot().componentController;
  }

  // Spins

  /** The next automatic or free spin, unless something is in its way; that calls again when it has gone. */
  startSpin(): void {
    const { autoSpinSelected, totalFreeSpin } = this.board;
    if (this.parts.compoWaitingRoom?.visible || this.effectWin?.visible) return;
    if (!autoSpinSelected && totalFreeSpin === 0) return;
    this.stopAutoSpin();
    this.parts.compoButton.btnSpin.onClick();
    this.hideLineWin();
  }

  /** Turns the reels to the result on the board. */
  playTurning(): void {
    const { board } = this;
    board.isInScroll = true;
    this.parts.compoButton.btnSpin.isSent = false;
    if (board.isFreeSpin) this.changeNumBtnSpin(board.totalFreeSpin);
    this.parts.compoGroupScrollLine.playTurning();
  }

  stopAutoSpin(): void {
    this.parts.compoGroupScrollLine.stopAutoSpin();
  }

  /** The server has refused a request, or it was lost: the player may try again. */
  onRefused(): void {
    this.board.isInScroll = false;
    this.board.isAutoSpin = false;
    this.parts.compoButton.btnSpin.isSent = false;
    this.parts.compoButton.btnSpin.stopEffectDebitCoin();
    this.enableAllButton(true, true);
  }

  resetStartMatch(): void {
    this.parts.compoButton.clearListItemsResult();
    this.parts.compoGroupLineWin?.reset();
  }

  // The control bar

  /** The spin button is only ever given back here, and not while spins go on by themselves. */
  enableAllButton(enabled: boolean, withSpin = false): void {
    if (withSpin && !this.board.isAutoSpin && !this.board.isFreeSpin) this.btnSpinEnable(true);
    this.parts.compoButton.enableAllBtn(enabled);
    this.parts.compoGroupLineWin?.enableChoice?.(enabled);
  }

  btnSpinEnable(enabled: boolean): void {
    this.parts.compoButton.enabledBtnSpin(enabled);
  }

  /** The free spins left, or the button's word. */
  changeNumBtnSpin(label: number | string): void {
    this.parts.compoButton.changeNumBtnSpin(label);
  }

  /** Without an amount, the player's coins. */
  updateCoin(coin?: number): void {
    this.parts.compoButton.updateMyCoin(coin);
  }

  tweenCoinWin(coin: number, seconds?: number): void {
    this.parts.compoButton.tweenCoinWin(coin, seconds);
  }

  stopTweenCoinWin(): void {
    this.parts.compoButton.stopTweenCoinWin();
  }

  // Lines

  /** What one line won, on the bar. */
  showItemsWinAndCoinWinForLine(coins: number, symbol: number, count: number): void {
    this.parts.compoButton.showItemsWinAndCoinWinForLine(coins, symbol, count);
  }

  hideAllItemsWinAndCoinWinForLine(): void {
    this.parts.compoButton.clearListItemsResult();
  }

  showLineWin(id: number, all: boolean): void {
    this.parts.compoGroupLineWin?.onShowLineById(id, all);
  }

  hideLineWin(): void {
    this.parts.compoGroupLineWin?.onHideLineById();
  }

  updateItemClick(enabled: boolean): void {
    this.parts.compoGroupLineWin?.updateItemClick(enabled);
  }

  // The bet

  openTableLine(): void {
    this.parts.compoListNumRowBet?.openTableLine();
  }
  openTableBetCoin(): void {
    this.parts.compoSelectedBetCoin?.openTableBetCoin();
  }
  selectNumber(count: number): void {
    this.parts.compoListNumRowBet?.selectNumber(count);
  }
  selectBetCoin(index: number): void {
    this.parts.compoSelectedBetCoin?.selectBetCoin(index);
  }

  /** The most lines that the player can pay at this stake. `report` tells when there are none, and starts over. */
  checkLine(report = true): { pass: boolean; totalRowBet: number } {
    const { lineCounts, betCoin, myCoin } = this.board;
    const totalRowBet = lineCounts.findLast((count) => this.isPayable(betCoin * count, myCoin));
    if (totalRowBet === undefined && report) this.refuseBet();
    return { pass: totalRowBet !== undefined, totalRowBet: totalRowBet ?? 0 };
  }

  /** The same for the highest stake at these lines. */
  checkBetCoin(report = true): { pass: boolean; currentIndexMoneyBet: number } {
    const { betList, totalRowBet, myCoin } = this.board;
    const index = betList.findLastIndex((bet) => this.isPayable(bet * totalRowBet, myCoin));
    if (index < 0 && report) this.refuseBet();
    return { pass: index >= 0, currentIndexMoneyBet: Math.max(0, index) };
  }

  /** The smallest bet. */
  resetValueBet(): void {
    const { board } = this;
    board.totalRowBet = board.lineCounts[0] ?? 0;
    board.betCoin = board.betList[0] ?? 0;
    board.currentIndexMoneyBet = 0;
    this.parts.compoButton.updateTextWhenChangeRowBet(true);
    this.parts.compoButton.updateTextWhenChangeBetCoin(true);
  }

  /** Whether a stake counts as payable that takes all the player has, is each game's own rule. */
  protected isPayable(stake: number, coins: number): boolean {
    return stake < coins;
  }

  private refuseBet(): void {
    slot().popupController.showTooFewCoins();
    this.resetValueBet();
  }

  // Jackpots

  updateCoinJackpot(amounts: number[]): void {
    this.parts.compoCoinJackpot?.updateCoinJackpot(amounts);
  }

  /** Lights the jackpot that the stake reaches, as far as the player's VIP level allows. */
  checkJackpotCanPlay(): void {
    const { listCoinJackpotConfig, betMoney } = this.board;
    if (!listCoinJackpotConfig.length) return;
    const reached = listCoinJackpotConfig.findLastIndex((stake) => betMoney >= stake);
    const highest = this.highestJackpot();
    if (highest === -1) this.parts.compoCoinJackpot?.disableJackpotActive();
    else this.parts.compoCoinJackpot?.updateJackpotByBetCoin(Math.min(reached, highest ?? reached));
  }

  protected highestJackpot(): number | undefined {
    return AppInfo.findMaxTypeJackpot();
  }

  // Free spins

  /** The scene's look and music in free spins, and back. */
  updateBackgroundStartFreeSpin(): void {}
  updateBackgroundEndFreeSpin(): void {}

  /** The first step of a series; without a popup the spins begin at once. */
  showBackgroundFreeSpin(): void {
    if (this.parts.compoFreeSpin) {
      this.parts.compoFreeSpin.showBackgroundFreeSpin();
      return;
    }
    this.updateBackgroundStartFreeSpin();
    this.changeNumBtnSpin(this.board.totalFreeSpin);
    this.startSpin();
  }

  showStartFreeSpin(): void {
    this.parts.compoFreeSpin?.showStartFreeSpin(this.board.totalFreeSpin);
  }

  /** The start popup has gone. */
  playTurningFakeHideStartFree(): void {
    this.parts.compoGroupScrollLine.playTurningFakeHideStartFree();
  }

  checkEndFree(): void {
    const { isFreeSpin, totalFreeSpin, goesOn } = this.board;
    this.board.isEndFree = isFreeSpin && totalFreeSpin === 0 && !goesOn;
  }

  endFreeSpin(): void {
    if (this.board.isEndFree) this.showResultFreeSpin(this.board.coinWin);
  }

  showResultFreeSpin(coins: number): void {
    if (this.parts.compoFreeSpin) {
      this.effectCoinWin?.showParticleCoinWin();
      this.parts.compoFreeSpin.showResultFreeSpin(coins);
      return;
    }
    this.updateBackgroundEndFreeSpin();
    this.updateCoin(this.board.balance);
    this.btnSpinEnable(true);
  }

  closeFreeSpin(): void {
    this.parts.compoFreeSpin?.closeFreeSpin();
  }
}
