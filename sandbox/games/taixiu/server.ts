/*
 * Runs the game's table on the server, adding this game's messages to the general betting table.
 * The base class is given the rules and keeps the round; the handlers here answer requests for the
 * current bets and the user lists. At the end of a round the settlements become one string with
 * the records, the winning bets, the dice and the match id.
 */
import { writeEndString } from '../../../src/net/protocol/betting.ts';
import type { Bet, EndRecord } from '../../../src/net/protocol/betting.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { writeJson } from '../../../src/net/protocol/json.ts';
import { TaiXiu, TaiXiuWireKeys as Key } from '../../../src/net/protocol/taixiu.ts';
import { BettingTable } from '../../gameServer/betting/BettingTable.ts';
import type { Settlement } from '../../gameServer/betting/RoundRules.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Body, Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { hitsOf, netOf, taiXiuRules } from './rules.ts';
import type { Dice } from './rules.ts';

const DEALER_CHARACTER = 1;

class TaiXiuTable extends BettingTable<Dice> {
  constructor(room: GameRoom) {
    super(room, taiXiuRules);
    // The answer goes only to the player who asked and shows the bets of the current round.
    this.on(TaiXiu.GET_LIST_CUOC, (player) =>
      player.send(TaiXiu.GET_LIST_CUOC, { [Key.CUOC_INFO]: writeJson(this.bets, this.round.bets) }),
    );
    // The ranking of every event group is the list of the room's users.
    for (const cmd of [TaiXiu.LIST_USER_IN_ROOM, TaiXiu.VUA_TAI_XIU]) {
      this.on(cmd, (player) => player.send(cmd, this.usersBody()));
    }
  }

  protected override readBet(body: Body, player: GamePlayer): Bet {
    // A bet sent just before a round changed could otherwise count for the next one. It is refused
    // before the base class reads the rest.
    if (body[Key.MATCH_ID] !== this.round.matchId) throw new Refused('This bet is for another round');
    return super.readBet(body, player);
  }

  protected override startBody(): Body {
    // Extends the base message rather than replacing it, so the common fields of a round's start
    // stay in.
    return { ...super.startBody(), [Key.CHARACTER_ID]: DEALER_CHARACTER };
  }

  protected endString(settlements: readonly Settlement[]): string {
    const { result, matchId } = this.round;
    const records = settlements.map((settlement) => this._record(settlement));
    // The winning bet ids come before the dice, both joined by commas; for 4, 4, 4 the dice part
    // is "4,4,4".
    return writeEndString(records, hitsOf(result).join(','), result.join(','), matchId);
  }

  /** Only the banker is settled without bets, and that record has no field for them. */
  private _record({ bettor, bets, net }: Settlement): EndRecord {
    // Each bet is settled again on its own, because the settlement carries just the player's net
    // sum.
    const results = bets.map((bet) => [bet.betId, netOf(bet, this.round.result)]);
    return { userId: bettor.id, net, bets: bets.length > 0 ? results : undefined };
  }
}

/**
 * Every opened room gets a table of its own, so rounds and bets aren't shared between rooms.
 */
export const taiXiu: Game = { id: GameId.TAI_XIU, shared: true, open: (room) => new TaiXiuTable(room) };
