/*
 * Runs a Bau Cua table on top of the shared betting table, with `bauCuaRules` deciding draws and
 * payouts. The class adds what differs in this game: a command that doubles a player's bets, a
 * betting clock that leaves out the shake, and the text that closes a round. Two of its orders
 * change the ranges in the next snapshot only, through a field that the snapshot empties.
 */
import { BauCua, BauCuaWireKeys as Key } from '../../../src/net/protocol/bauCua.ts';
import { writeEndString } from '../../../src/net/protocol/betting.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { JSONKeys } from '../../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../src/net/protocol/RequestKeys.ts';
import { winnersOf } from '../../../src/rules/betting/baucua.ts';
import type { Dice } from '../../../src/rules/betting/baucua.ts';
import { BettingTable } from '../../gameServer/betting/BettingTable.ts';
import { tableRefusals } from '../../gameServer/betting/refusals.ts';
import { totalOf } from '../../gameServer/betting/Round.ts';
import type { Settlement } from '../../gameServer/betting/RoundRules.ts';
import type { TableOrders } from '../../gameServer/betting/tableOrders.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Body, Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { bauCuaRules, SHAKE_SECONDS } from './rules.ts';

/** From the result until the app has paid the chips. */
const REVEAL_SECONDS = 7;

class BauCuaTable extends BettingTable<Dice> {
  /** Replaces the ranges of the next snapshot. */
  private _nextRanges?: Body;

  constructor(room: GameRoom) {
    super(room, bauCuaRules);
    this.on(BauCua.USER_DOUBLE_BET, (player) => this._doubleBets(player));
    this.on(RequestKeys.SET_BET_RANGE, (player, body) => this.changeRange(player, body));
  }

  /** The app uses a new range without waiting for the answer. */
  protected override mayChangeRange(): boolean {
    return true;
  }

  protected override startBody(): Body {
    // With 24 seconds left at the start, 4 of them for the shake, the app is told 20.
    return { ...super.startBody(), [Key.WAITING_BET_TIME]: this.timeLeft - SHAKE_SECONDS };
  }

  protected override snapshot(player: GamePlayer): Body {
    // The replacement is spread last, so it wins over the inherited ranges; when there is none,
    // nothing is spread.
    const snapshot = { ...super.snapshot(player), [Key.WAITING_BET_TIME]: this.timeLeft, ...this._nextRanges };
    // Used up by one snapshot, so the player after that gets the real ranges again.
    this._nextRanges = undefined;
    return snapshot;
  }

  protected override announceSettlement(settlements: Settlement[]): void {
    super.announceSettlement(settlements);
    this.countRuns(settlements, REVEAL_SECONDS);
  }

  protected endString(settlements: readonly Settlement[]): string {
    const { result, matchId } = this.round;
    const records = settlements.map(({ bettor, net }) => ({ userId: bettor.id, net }));
    // The dice are written as thrown, repeats included, such as "2,5,2".
    return writeEndString(records, winnersOf(result).join(','), result.join(','), matchId);
  }

  /** The room has no message for taking one user's bets back. */
  protected override orders(): TableOrders {
    const { takeBack: _takeBack, ...orders } = super.orders();
    return {
      ...orders,
      // The key is there with the value undefined, so it overrides the ranges and JSON then leaves
      // it out. `emptyRanges` sends a list without entries instead.
      noRanges: () => (this._nextRanges = { [JSONKeys.BET_RANGE_DATA]: undefined }),
      emptyRanges: () => (this._nextRanges = { [JSONKeys.BET_RANGE_DATA]: [] }),
    };
  }

  /**
   * Doubles by betting the same again, with one new bet per field for all that lies there. Bets of
   * 5 on field 1, 10 on field 3 and 5 on field 1 add 10 to each of the two. The whole list is
   * worked out before `placeBets` runs, so the new bets don't count towards their own amounts.
   */
  private _doubleBets(player: GamePlayer): void {
    const bets = this.round.betsOf(player.id);
    if (bets.length === 0) throw new Refused(tableRefusals.nothingToRepeat);
    const cells = [...new Set(bets.map(({ betId }) => betId))];
    this.placeBets(
      player,
      cells.map((betId) => ({ betId, coin: totalOf(bets.filter((bet) => bet.betId === betId)) })),
    );
  }
}

export const bauCua: Game = { id: GameId.BAU_CUA, shared: true, open: (room) => new BauCuaTable(room) };
