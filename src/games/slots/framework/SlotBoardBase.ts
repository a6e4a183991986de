import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SpinRequest, WinRecord } from '../../../net/protocol/slots.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';

export const WinClass = { normal: 0, medium: 1, big: 2 } as const;
export type WinClass = (typeof WinClass)[keyof typeof WinClass];

/**
 * What is going on in a slot: the bet, the last result and where the game stands. It draws nothing.
 * The receive side fills it before the reels turn, and nothing changes a result while they do.
 * Amounts are the server's.
 */
export abstract class SlotBoardBase {
  /** For the shell, which asks every game. */
  readonly backToLobby?: boolean;

  // The bet
  betCoin = 0;
  currentIndexMoneyBet = 0;
  totalRowBet = 0;

  // The last result
  /** What the reels show, from the left and from the top. */
  listResult: number[][] = [];
  resultData: WinRecord[] = [];
  /** What the spin won, and what that has added up to since the player's last own spin. */
  spinWin = 0;
  coinWin = 0;
  /** The last spin belonged to the one before it; the next one belongs to the last. Such spins cost nothing. */
  isHeld = false;
  goesOn = false;
  typeWin: WinClass = WinClass.normal;
  isWinJackpot = false;
  jackpotWin = 0;
  locationItemWild: Cell[] = [];
  locationItemScatter: Cell[] = [];

  // Free spins
  /** Still to be played. */
  totalFreeSpin = 0;
  /** The last spin was a free one. */
  isFreeSpin = false;
  /** The last spin won a series. */
  isStartFreeSpin = false;
  /** The last spin ended the series. */
  isEndFree = false;
  /** Played in this series. */
  currentFreeSpin = 0;

  // Automatic spins
  /** The player's choice. */
  autoSpinSelected = false;
  /** The choice as it stood when the last result had been shown. */
  isAutoSpin = false;
  /** The reels turn, or their result isn't shown yet. */
  isInScroll = false;
  /** The looping wins have been shown once; their sounds are over. */
  playedSoundLineWin = false;

  // The bonus game
  isMiniGame = false;
  isAutoPlayMiniGame = false;
  bonusPoint = 0;
  currentBonusPoint = 0;
  bonusMaxPoint = 0;
  bonusCoin = 0;

  // Jackpots, the smallest first
  /** Stakes from which they are in play. */
  listCoinJackpotConfig: number[] = [];

  /** The player's balance as the server knows it, wins included. */
  private _balance = 0;

  /** The stakes of one line, the smallest first. */
  abstract get betList(): number[];
  /** The numbers of lines to choose from, the smallest first. */
  get lineCounts(): number[] {
    return PreLoaderConfig.CompoListNumRowBet.listNumber;
  }
  /** Lines bet when the game opens. */
  protected get usualLines(): number {
    return PreLoaderConfig.DefaultTotaleLine;
  }

  initInGame(): void {
    this.balance = AppInfo.userOwner?.coin ?? 0;
    this.betCoin = this.betList[this.currentIndexMoneyBet] ?? 0;
    this.totalRowBet = this.usualLines;
  }

  /** After a new `listResult`: finds the symbols that mean something. */
  processResult(): void {
    this.locationItemWild = findSymbol(this.listResult, 1);
    this.locationItemScatter = findSymbol(this.listResult, 2);
  }

  /** The stake of one spin. */
  get betMoney(): number {
    return this.betCoin * this.totalRowBet;
  }

  /** What the server is asked for. */
  get spinRequest(): SpinRequest {
    return { bm: this.betMoney, ddc: this.totalRowBet, ias: false };
  }

  /** The bet with which the server goes on. */
  restoreBet({ bm, ddc = 1 }: SpinRequest): void {
    this.totalRowBet = ddc;
    this.betCoin = bm / ddc;
    this.currentIndexMoneyBet = Math.max(0, this.betList.indexOf(this.betCoin));
  }

  /** More may be added to the win before the player gets it. */
  get isWinOpen(): boolean {
    return this.isFreeSpin || this.goesOn;
  }

  get balance(): number {
    return this._balance;
  }
  set balance(balance: number) {
    this._balance = balance;
    // Everybody else reads it there.
    if (AppInfo.userOwner) AppInfo.userOwner.coin = balance;
  }

  /** What the bar shows until the win has been counted up. */
  get coin(): number {
    return this.balance - this.coinWin;
  }
  /** What the player can bet. */
  get myCoin(): number {
    return this.balance;
  }

  get isCheckHaveSpin(): boolean {
    return this.myCoin >= this.betMoney;
  }

  /** The meter is full: the bonus game is due. */
  get isBounsGame(): boolean {
    return this.bonusMaxPoint > 0 && this.bonusPoint >= this.bonusMaxPoint;
  }

  /** How large a win is against the stake. */
  winClassOf(win: number): WinClass {
    const ratio = win / this.betMoney;
    if (ratio < PreLoaderConfig.LimitMediumWin) return WinClass.normal;
    return ratio < PreLoaderConfig.LimitBigWin ? WinClass.medium : WinClass.big;
  }

  /** A server amount as it is shown. */
  setBetRate(amount: number): number {
    return amount * (PreLoaderConfig.MoneyRate ?? 1);
  }
}
