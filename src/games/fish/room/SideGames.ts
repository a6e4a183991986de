import type { BanCa } from './BanCa.ts';

/** A game inside the room. It disposes itself when it is over. */
export interface SideGame {
  dispose(): void;
}

/** At most one side game at a time. */
export class SideGames {
  currentMiniGame?: SideGame;

  constructor(protected readonly room: BanCa) {}

  /** A new game ends the one before. */
  openSideGame(game: SideGame): void {
    this.currentMiniGame?.dispose();
    this.currentMiniGame = game;
    this.room.displayController.firing.onMouseUpToStopFire();
  }

  /** Every game calls this at its end. */
  forget(game: SideGame): void {
    if (this.currentMiniGame === game) this.currentMiniGame = undefined;
  }

  dispose(): void {
    this.currentMiniGame?.dispose();
    this.currentMiniGame = undefined;
  }
}
