import { isTierLocked } from './jackpots/ItemJackpotType.ts';
import { slot } from './slot.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';
import type { SlotComponentsBase } from './SlotComponentsBase.ts';

/** The lower half of a slot's display controller: it keeps bar, lists, lines and jackpot panel in step with the board. */
export abstract class SlotPanelsBase<
  Board extends SlotBoardBase = SlotBoardBase,
  Parts extends SlotComponentsBase = SlotComponentsBase,
> {
  protected get board(): Board {
    return slot().gameBoard as Board;
  }
  protected get parts(): Parts {
    return slot().componentController as Parts;
  }

  // The control bar

  /** Switches the controls of the bet. They can't be switched on while a spin is under way. */
  enableAllButton(enabled: boolean): void {
    const isOn = enabled && !this.board.isInScroll;
    this.parts.compoButton.enableAllBtn(isOn);
    this.parts.compoGroupLineWin?.enableGroundBtnLine?.(isOn);
  }

  /** Shows the number of free spins left on the spin button, or its usual word. */
  changeNumBtnSpin(label: number | string): void {
    this.parts.compoButton.changeNumBtnSpin(label);
  }

  /** Shows an amount as the balance; by default the real balance. */
  updateCoin(coin?: number): void {
    this.parts.compoButton.coins.showBalance(coin);
  }

  /** Shows the balance, unless that would give away a win that is still to be shown. */
  showBalance(): void {
    const { isInScroll, shownCoin } = this.board;
    if (!isInScroll && !this.parts.compoButton.coins.isCounting) this.updateCoin(shownCoin);
  }

  tweenCoinWin(coin: number, seconds?: number): void {
    this.parts.compoButton.tweenCoinWin(coin, seconds);
  }

  stopTweenCoinWin(): void {
    this.parts.compoButton.stopTweenCoinWin();
  }

  /** Empties the win box; its amount is in the balance from now on. */
  resetCoinWin(): void {
    this.board.coinWin = 0;
    this.parts.compoButton.resetCoinWin();
  }

  updateBonusInfo(points: number, maxPoints: number, coins: number): void {
    this.parts.compoBonusInfo?.updateBonusInfo(points, maxPoints, coins);
  }

  resetBonusInfo(): void {
    this.parts.compoBonusInfo?.resetBonusInfo();
  }

  // Lines

  resetStartMatch(): void {
    this.parts.compoButton.clearListItemsResult();
    this.parts.compoGroupLineWin?.reset();
  }

  /** Shows one line's win on the bar. */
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

  /** Finds the most lines that the player can pay at this level. If there are none, `report` refuses the bet. */
  checkLine(report = true): { pass: boolean; totalRowBet: number } {
    const { board } = this;
    const totalRowBet = board.lineCounts.findLast((count) =>
      this.isPayable(board.stakeOf(board.betCoin, count), board.limit),
    );
    if (totalRowBet === undefined && report) this.refuseBet();
    return { pass: totalRowBet !== undefined, totalRowBet: totalRowBet ?? 0 };
  }

  /** Finds the highest level that the player can pay at the chosen lines. If there is none, `report` refuses the bet. */
  checkBetCoin(report = true): { pass: boolean; currentIndexMoneyBet: number } {
    const { board } = this;
    const index = board.betList.findLastIndex((level) => this.isPayable(board.stakeOf(level), board.limit));
    if (index < 0 && report) this.refuseBet();
    return { pass: index >= 0, currentIndexMoneyBet: Math.max(0, index) };
  }

  /** Whether any level can be paid at any count. If not, the bet is refused. */
  checkBet(): { pass: boolean } {
    const { board } = this;
    const pass = board.lineCounts.some((count) =>
      board.betList.some((level) => this.isPayable(board.stakeOf(level, count), board.limit)),
    );
    if (!pass) this.refuseBet();
    return { pass };
  }

  /** No bet can be paid: tells the player, and falls back to the smallest. */
  refuseBet(): void {
    slot().popupController.showTooFewCoins();
    this.resetValueBet();
  }

  resetValueBet(): void {
    const { board } = this;
    board.totalRowBet = board.lineCounts[0] ?? 0;
    board.betCoin = board.betList[0] ?? 0;
    board.currentIndexMoneyBet = 0;
    this.showBet();
  }

  /** Shows the board's bet on the bar, in the lists and on the jackpot panel. */
  showBet(): void {
    this.parts.compoButton.updateTextWhenChangeRowBet(true);
    this.parts.compoButton.updateTextWhenChangeBetCoin(true);
  }

  /** Games that accept a stake equal to the balance in these checks override this. */
  protected isPayable(stake: number, coins: number): boolean {
    return stake < coins;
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
    this.parts.compoCoinJackpot?.updateJackpotByBetCoin(this.checkMaxJackpotCanPlayByVip(reached));
  }

  /** The tier that is played for with a stake that reaches `tier`: the highest open one, or -1. */
  protected checkMaxJackpotCanPlayByVip(tier: number): number {
    return isTierLocked(tier) ? this.checkMaxJackpotCanPlayByVip(tier - 1) : tier;
  }
}
