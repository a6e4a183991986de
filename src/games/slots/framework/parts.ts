import type { Container, PointData } from 'pixi.js';
import type { Cell } from '../../../rules/slots/board.ts';
import type { Payline } from '../../../rules/slots/lineWins.ts';
import type { WinClass } from './SlotBoardBase.ts';

/*
 * The interfaces through which a slot's components call each other. A component that a game doesn't have, or that
 * the configuration switches off, is undefined, and callers skip it.
 */

/** Lives as long as its scene. */
export interface SlotPart {
  initInGame(): void;
  disposeInGame(): void;
}

/** The reels, or any other board that shows results. Each method ends its step with the display controller's `goOn`. */
export interface Reels extends Container {
  /** Turns to the result on the game board. Ends the step 'reels'. */
  playTurning(): void;
  /** Shows the wins of that result. Ends the step 'wins'. */
  playAnimationWinLineStep(): void;
  /** Shows the last board of a restored chain without turning. Ends the step 'wins'. */
  resume(): void;
  /** Animates the jackpot symbols; the explosion follows by itself. */
  playMovieWinJackpot?(): void;
  /** Leads into free spins in place of the plain popup. The step 'startFreeSpins' is then the game's to end. */
  playAnimationSpecialEffects?(): void;
  /** Brings the reels back after the popup that announces free spins. Ends the step 'startFreeSpins'. */
  playTurningFakeHideStartFree?(): void;
  pauseTimeLineWinStep(): void;
  resumeTimeLineWinStep(): void;
  cellAt(cell: Cell): Container;
  /** The cell centres that a payline crosses, in games with lines. */
  courseOf?(line: Payline): PointData[];
}

export interface SpinButton extends Container {
  enabled: boolean;
  /** The player's tap. */
  onClick(): void;
  /** Asks for a spin. Automatic play and free spins call it. */
  spin(): void;
  playEffectDebitCoin(): void;
  stopEffectDebitCoin(): void;
}

export interface JackpotPanel extends Container {
  updateCoinJackpot(amounts: number[]): void;
  /** Lights one jackpot, or none with -1. */
  updateJackpotByBetCoin(tier: number): void;
  disableJackpotActive(): void;
}

/** What a won jackpot plays; `onEnd` lets the game go on. */
export interface JackpotExplosion extends Container {
  /** Where it begins: at the jackpot that the stake reaches. */
  setPositionMovies(x: number, y: number): void;
  showEffect(x: number, y: number, coins: number, onEnd: () => void): void;
}

export interface LineTable extends Container {
  openTableLine(): void;
  closeTableLine(): void;
  /** Marks a number of lines as the chosen one. */
  selectNumber(count: number): void;
}

export interface BetTable extends Container {
  openTableBetCoin(): void;
  closeTableBetCoin(): void;
  selectBetCoin(index: number): void;
}

/** The numbered lines beside the reels. */
export interface LineLegend extends Container {
  /** With `all`, several lines lie over the symbols; a single one lies under them. */
  onShowLineById(id: number, all: boolean): void;
  onHideLineById(): void;
  updateItemClick(enabled: boolean): void;
  /** Where the number of lines is chosen here. */
  enableGroundBtnLine?(enabled: boolean): void;
  reset(): void;
}

export interface FreeSpinPopup extends Container {
  showBackgroundFreeSpin?(): void;
  showStartFreeSpin(count: number): void;
  /** A popup that only announces the run has none. */
  showResultFreeSpin?(coins: number): void;
  closeFreeSpin(): void;
}

/** The meter of the bonus game. */
export interface BonusBar extends Container {
  /** The points that it shows now. */
  currentPoint: number;
  /** The target of collected points. */
  txtPoint: Container;
  updateBonusInfo(points: number, maxPoints: number, coins: number): void;
  resetBonusInfo(): void;
}

/** Opens with the server's answer. */
export interface BonusGame extends Container {
  /** Closes the game. Must lead to the display controller's `endBonusGame`. */
  leave(): void;
}

export interface WaitingRoom extends Container {
  show(): void;
  showBannerFirst?(): void;
}

/** Shows how large a win was. No spin starts while it is seen. */
export interface WinPopup extends Container {
  /** True while it plays the cues of the bar's count-up itself, until it closes. */
  readonly ownsWinCues?: boolean;
  /** By default the board's `coinWin`, as a medium win. */
  showEffectWin(winClass?: WinClass, amount?: number, onGone?: () => void): void;
  hide(): void;
}

/** A shower of coins. */
export interface CoinShower extends Container {
  showParticleCoinWin(): void;
  hindParticleCoinWin(): void;
}

/** What other players win. */
export interface WinNoticeList extends Container {
  /** The server tells its latest wins to whoever joins, also after a lost connection. */
  takePastWins(): void;
  addContent(kind: number, nickName: string, coins: number, label?: string, detail?: string): void;
}
