import type { Container } from 'pixi.js';

/*
 * What the parts of a slot ask of each other. A part that a game hasn't got, or that the configuration leaves out,
 * is absent, and whoever asks for it goes on without.
 */

/** Lives as long as its scene. */
export interface SlotPart {
  initInGame(): void;
  disposeInGame(): void;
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
  enableChoice?(enabled: boolean): void;
  reset(): void;
}

export interface FreeSpinPopup extends Container {
  showBackgroundFreeSpin(): void;
  showStartFreeSpin(count: number): void;
  showResultFreeSpin(coins: number): void;
  closeFreeSpin(): void;
}

/** The meter of the bonus game. */
export interface BonusBar extends Container {
  /** What it shows. */
  currentPoint: number;
  /** Where collected points fly to. */
  txtPoint: Container;
  updateBonusInfo(points: number, maxPoints: number, coins: number): void;
  resetBonusInfo(): void;
}

export interface WaitingRoom extends Container {
  show(): void;
  showBannerFirst(): void;
}

/** Shows how large a win was. No spin starts while it is seen. */
export interface WinPopup extends Container {
  showEffectWin(winClass: number): void;
  hide(): void;
}

/** A shower of coins. */
export interface CoinShower extends Container {
  showParticleCoinWin(): void;
  hindParticleCoinWin(): void;
}

/** What other players win. */
export interface WinNoticeList extends Container {
  addContent(kind: number, nickName: string, coins: number, label?: string, detail?: string): void;
}
