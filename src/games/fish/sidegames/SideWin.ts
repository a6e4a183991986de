import type { Container } from 'pixi.js';
import type { BanCa } from '../room/BanCa.ts';
import { LatePay } from '../room/LatePay.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { MIDDLE } from '../room/places.ts';

/** What a side game pays: the server has booked it at once, the winner sees it when the coins land. */
export class SideWin {
  readonly seat: CompoBaseStation | undefined;
  private readonly _pay: LatePay;
  private _coins = 0;

  constructor(
    private readonly _room: BanCa,
    userId: number,
    private readonly _game?: Container,
  ) {
    this.seat = _room.seats.getUserSeatByUserID(userId);
    this._pay = new LatePay(this.seat);
  }

  /** `money` is the winner's new balance, if the server sends it. */
  book(coins: number, money?: number): void {
    this._coins += coins;
    this._pay.add(coins, money);
  }

  /** The seat shows the new balance before the coins fly. */
  reveal(): void {
    this._pay.land();
  }

  /** Coins burst out in the middle, over the game, and fly to the winner, as for a fish of this type. */
  show(fishType: number, isMine?: boolean): void {
    const { wins } = this._room.displayController;
    if (this._game) this._game.zIndex = 0;
    const position = this.seat?.destroyed ? undefined : this.seat?.basePosition;
    wins.effectFishDie(fishType, MIDDLE, this._coins, position, isMine);
    this.land();
  }

  /** Also when the game ends early and the coins aren't shown. */
  land(): void {
    this._coins = 0;
    this._pay.land();
  }
}
