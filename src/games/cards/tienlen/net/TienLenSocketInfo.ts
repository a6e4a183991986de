/** The two servers between which a tournament moves the player. */
export class TienLenSocketInfo {
  /** The server to return to; empty while no tournament is joined. */
  socketGame = '';
  socketTour = '';
  isTour = false;

  clear(): void {
    this.socketGame = '';
    this.isTour = false;
  }
}
