import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';

interface DownCards {
  listIdCardsDown: Cards;
  playerNo: number;
}

const NO_PLAY: DownCards = { listIdCardsDown: [], playerNo: -1 };

/** What the scene knows of the hand in progress. */
export class TienLenGameInfo {
  /** The table's turn time in seconds. */
  timeCountDown = 0;
  /** The last play, and the one before it. */
  userDownCards = NO_PLAY;
  userDownCardsPrevious = NO_PLAY;
  /** I have been dealt into this hand. */
  isPlaying = false;

  clear(): void {
    this.userDownCards = this.userDownCardsPrevious = NO_PLAY;
    this.isPlaying = false;
  }
}
