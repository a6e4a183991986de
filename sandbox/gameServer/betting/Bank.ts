import { Refused } from '../Game.ts';
import type { GameRoom } from '../GameRoom.ts';
import type { Crowd } from './Crowd.ts';
import { tableRefusals } from './refusals.ts';
import type { Bettor, Settlement } from './RoundRules.ts';

const SIMULATED_BANKERS_COINS = 50_000_000;

/** Takes the other side of every bet: the house, or a user as banker. */
export class Bank {
  /** The banker gives the bank back to the house after this round. */
  isLeaving = false;
  private _banker?: Bettor;
  private _next?: Bettor;
  private _isNextPlayerOwner = false;

  constructor(
    private readonly _room: GameRoom,
    private readonly _crowd: Crowd,
  ) {
    this.setRoomKind('default');
  }

  /** The banker's user id; 0 for the house. */
  get id(): number {
    return this._banker?.id ?? 0;
  }

  /** `default`: the house's room. `mine`: the next player to enter owns it. `other`: a simulated player does. */
  setRoomKind(kind: string): void {
    if (!['default', 'mine', 'other'].includes(kind)) throw new Error(`No room of the kind "${kind}"`);
    this._room.name = `${kind === 'default' ? 'default' : 'table'}_${this._room.id}`;
    this._isNextPlayerOwner = kind === 'mine';
    this._setOwner(kind === 'other' ? this._crowd.add(SIMULATED_BANKERS_COINS) : undefined);
  }

  welcome(player: Bettor): void {
    if (this._isNextPlayerOwner) this._setOwner(player);
    this._isNextPlayerOwner = false;
  }

  /** Names the banker of the next round; without one, a simulated player comes for it. */
  queue(next: Bettor | undefined): void {
    this._next = next ?? this._crowd.add(SIMULATED_BANKERS_COINS);
  }

  involves(user: Bettor): boolean {
    return user === this._banker || user === this._next;
  }

  /** Between two rounds. True when the banker has changed. Nobody banks on from the lobby. */
  handOver(): boolean {
    if (!this._next && !this.isLeaving && !this._isBankerAway) return false;
    this._setOwner(this._next);
    this._next = undefined;
    this.isLeaving = false;
    return true;
  }

  /** Throws `Refused` unless the bank takes a bet of this user, which raises its possible loss to `mostLoss`. */
  check(userId: number, mostLoss: number): void {
    if (!this._banker) return;
    if (userId === this._banker.id) throw new Refused(tableRefusals.bankerBets);
    if (mostLoss > this._banker.balance) throw new Refused(tableRefusals.bankTooSmall);
  }

  /** Books the opposite of the players' results for a user who banks. */
  settle(players: readonly Settlement[]): Settlement[] {
    const bettor = this._banker;
    if (!bettor) return [];
    // A banker may have spent coins elsewhere since the bets were taken; the house then pays the rest.
    const net = Math.max(
      players.reduce((sum, player) => sum - player.net, 0),
      -bettor.balance,
    );
    if (net >= 0) bettor.pay(net);
    else bettor.take(-net);
    return [{ bettor, bets: [], net }];
  }

  private get _isBankerAway(): boolean {
    const isHere = this._room.players.has(this.id) || this._crowd.members.some(({ id }) => id === this.id);
    return this._banker !== undefined && !isHere;
  }

  private _setOwner(owner: Bettor | undefined): void {
    this._banker = owner;
    this._room.ownerId = owner?.id ?? 0;
  }
}
