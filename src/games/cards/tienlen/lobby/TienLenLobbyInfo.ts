import type { TienLenTourInfo } from '../../../../net/protocol/tienlen/messages.ts';

export interface TourState extends TienLenTourInfo {
  /** The current round is being played; otherwise it waits for its start. */
  isPlaying: boolean;
  /** Whole seconds until the round starts or, while it is played, until it ends. */
  timeCountDown: number;
  betCoins?: number;
}

export class TienLenLobbyInfo {
  /** The table creation that waits for its answer; -1 when there is none. */
  dataCreatRoom = { betCoins: -1, kindRoom: -1 };
  /** The jackpot's minimum bet and its amount. */
  jackpotInfo = { betCoins: -1, jackpotCoins: -1 };
  /** An invitation to another server was accepted, and is answered once that server's lobby shows. */
  hasAcceptedInvite = false;
  infoTour: TourState = { tourId: 0, isPlaying: false, timeCountDown: 0, infoTimeTour: [] };
}
