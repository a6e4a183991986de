import { RoundPhase, writeEndString } from '../../../src/net/protocol/betting.ts';
import type { Bet, EndRecord } from '../../../src/net/protocol/betting.ts';
import {
  DoanSo,
  doanSoBet,
  doanSoBets,
  DoanSoEndType,
  DoanSoWireKeys as Key,
  NUMBER_SEPARATOR,
} from '../../../src/net/protocol/doanSo.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { writeJson } from '../../../src/net/protocol/json.ts';
import { drawSeconds, keyOf } from '../../../src/rules/betting/doanso.ts';
import { BettingTable } from '../../gameServer/betting/BettingTable.ts';
import { tableRefusals } from '../../gameServer/betting/refusals.ts';
import type { Settlement } from '../../gameServer/betting/RoundRules.ts';
import type { TableOrders } from '../../gameServer/betting/tableOrders.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Body, Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { doanSoRules } from './rules.ts';

/** From the last ball until the app has shown the amounts. An earlier prize would give the result away. */
const SETTLEMENT_SECONDS = 4.5;

class DoanSoTable extends BettingTable<number[]> {
  protected override readonly bet = doanSoBet;
  protected override readonly bets = doanSoBets;
  /** By user id: the bets of the last round in which the player took part. */
  private readonly _lastBets = new Map<number, readonly Bet[]>();

  constructor(room: GameRoom) {
    super(room, doanSoRules);
    this.on(DoanSo.RE_BET, (player) => this._betAgain(player));
    this.on(DoanSo.GET_LIST_CUOC, (player) => player.send(DoanSo.GET_LIST_CUOC, this._betsBody()));
    this.on(DoanSo.LIST_USER_IN_ROOM, (player) => player.send(DoanSo.LIST_USER_IN_ROOM, this.usersBody()));
  }

  override onJoin(player: GamePlayer): void {
    const rounds = this.history.map(({ result, matchId, key }) => [result.join(','), matchId, key].join('|'));
    super.onJoin(player);
    player.send(DoanSo.LIST_5_RECENT_RESULT, { [Key.LIST_5_RECENT_RESULT]: rounds });
  }

  protected override snapshot(player: GamePlayer): Body {
    const pause = this.phase === 'closed' ? this.rules.pauseSeconds(this.round.result) : 0;
    return {
      ...super.snapshot(player),
      ...this._betsBody(),
      [Key.IS_PLAYING]: this.phase === 'betting',
      [Key.STATUS_INGAME]: this.phase === 'result' ? RoundPhase.FINISH_GAME : RoundPhase.WAITING_BET_TIME_OUT,
      [Key.WAITING_BET_TIME]: this.rules.bettingSeconds,
      [Key.REMAIN_TIME_BET]: Math.max(1, Math.floor(this.secondsLeft + pause)),
    };
  }

  protected override finishRound(): void {
    const { outcomes } = this.room.portal;
    const order = this.round.order ?? outcomes.takeIf(String(GameId.DOAN_SO), (outcome) => outcome === 'cancel');
    if (order === 'cancel') this.orders()['cancel']!({});
    else super.finishRound();
  }

  protected override announceResult(): void {
    const type = this.round.order === 'endType1' ? DoanSoEndType.CAN_HET_END_MATCH : DoanSoEndType.NORMAL_END_MATCH;
    this.room.broadcast(DoanSo.SET_RESULT, { ...this.resultBody(), [Key.TYPE_END_MATCH]: type });
  }

  protected override announceSettlement(settlements: Settlement[]): void {
    super.announceSettlement(settlements);
    for (const { bettor, bets } of settlements) {
      if (!this.room.portal.players.get(bettor.id)) continue;
      this._lastBets.set(bettor.id, bets);
    }
    this.countRuns(settlements, drawSeconds(this.round.result.length) + SETTLEMENT_SECONDS);
  }

  protected endString(settlements: readonly Settlement[]): string {
    const { result, matchId } = this.round;
    const records = settlements.map((settlement) => this._record(settlement));
    return writeEndString(records, result.join(','), matchId);
  }

  /** The room has no message for taking one user's bets back. */
  protected override orders(): TableOrders {
    const { takeBack: _takeBack, ...orders } = super.orders();
    return orders;
  }

  private _betsBody(): Body {
    return { [Key.CUOC_INFO]: writeJson<unknown>(this.bets, this.phase === 'result' ? [] : this.round.bets) };
  }

  private _betAgain(player: GamePlayer): void {
    const bets = this._lastBets.get(player.id);
    if (!bets?.length) throw new Refused(tableRefusals.nothingToRepeat);
    this.placeBets(player, bets);
  }

  /** Equal bets are listed once, with the sum of their net results. */
  private _record({ bettor, bets, net }: Settlement): EndRecord {
    const places = [...new Map(bets.map((bet) => [keyOf(bet), bet]))].map(([key, { betId, numbers = [] }]) => {
      const equal = bets.filter((bet) => keyOf(bet) === key);
      return [betId, numbers.join(NUMBER_SEPARATOR), this.rules.net(equal, this.round.result, bets)];
    });
    return { userId: bettor.id, net, bets: places };
  }
}

export const doanSo: Game = { id: GameId.DOAN_SO, shared: true, open: (room) => new DoanSoTable(room) };
