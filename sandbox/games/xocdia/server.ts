import { RoundPhase, writeEndString } from '../../../src/net/protocol/betting.ts';
import type { Bet, EndRecord } from '../../../src/net/protocol/betting.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { writeJson } from '../../../src/net/protocol/json.ts';
import { VariableKeys } from '../../../src/net/protocol/rooms.ts';
import { NO_DOOR, topPlayers, XocDiaVip, XocDiaWireKeys as Key } from '../../../src/net/protocol/xocdia.ts';
import { Door, isDoorOpen, winningDoors } from '../../../src/rules/betting/xocdia.ts';
import { BettingTable } from '../../gameServer/betting/BettingTable.ts';
import { tableRefusals } from '../../gameServer/betting/refusals.ts';
import { totalOf } from '../../gameServer/betting/Round.ts';
import type { Settlement } from '../../gameServer/betting/RoundRules.ts';
import type { TableOrders } from '../../gameServer/betting/tableOrders.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Body, Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { xocDiaRules } from './rules.ts';

/** All six doors, and no maximum of the room's own. */
const DEFAULT_RULES = '1,0';
const SALE_SECONDS = 3;
const MORE_BETTING_SECONDS = 8;
const DAY = 86_400_000;

class XocDiaTable extends BettingTable<number> {
  protected override readonly timeUnit = 1000;
  /** The door that was sold, and in which match. */
  private _sale = { matchId: 0, door: NO_DOOR };

  constructor(room: GameRoom) {
    super(room, xocDiaRules);
    room.variables.set(VariableKeys.RULES, DEFAULT_RULES);
    this.on(XocDiaVip.LIST_USER_IN_ROOM, (player) => player.send(XocDiaVip.LIST_USER_IN_ROOM, this.usersBody()));
    this.on(XocDiaVip.GET_VUA_XOC_DIA, (player) => player.send(XocDiaVip.GET_VUA_XOC_DIA, this._topPlayers()));
    for (const cmd of [XocDiaVip.SET_RESULT, XocDiaVip.DEMO_COMMAND]) {
      this.on(cmd, () => {
        throw new Refused('Only the table decides the result');
      });
    }
  }

  protected override checkBet(bet: Bet, before: readonly Bet[]): void {
    super.checkBet(bet, before);
    const rules = String(this.room.variables.get(VariableKeys.RULES));
    if (!isDoorOpen(bet.betId, rules)) throw new Refused('This room plays only even and odd');
    if (bet.betId === this._soldDoor) throw new Refused(tableRefusals.doorSold);
  }

  protected override snapshot(player: GamePlayer): Body {
    const isBackTooLate = this.phase === 'result' && this.round.betsOf(player.id).length > 0;
    return {
      ...super.snapshot(player),
      ...this._saleBody(),
      [Key.STATUS_XOCDIA]: this._status,
      [Key.LIST_RESULT_MATCH]: this.history.map(({ result }) => result).join(','),
      [Key.IS_LEAVE]: isBackTooLate,
      [Key.TIME_WAIT_TO_NEW_MATCH]: Math.ceil(this.secondsLeft),
    };
  }

  protected override announceResult(): void {
    this.room.broadcast(XocDiaVip.SET_RESULT, this.resultBody());
  }

  protected endString(settlements: readonly Settlement[]): string {
    const { result, matchId } = this.round;
    const records = settlements.map((settlement) => this._record(settlement));
    return writeEndString(records, winningDoors(result).join(','), result, matchId);
  }

  protected override orders(): TableOrders {
    return {
      ...super.orders(),
      sellDoor: ({ door = Door.CHAN }) => this.phase === 'betting' && this._sell(Number(door)),
      kings: () => this.room.broadcast(XocDiaVip.GET_VUA_XOC_DIA, this._topPlayers()),
    };
  }

  private get _soldDoor(): number {
    return this._sale.matchId === this.round.matchId ? this._sale.door : NO_DOOR;
  }

  private get _status(): number {
    if (this.phase !== 'betting') return RoundPhase.FINISH_GAME;
    return this._soldDoor === NO_DOOR ? RoundPhase.WAITING_BET_TIME_OUT : RoundPhase.TIME_BET_MORE;
  }

  /** Nobody can buy here, so the sale only locks the door for the rest of the round. */
  private _sell(door: number): void {
    this._sale = { matchId: this.round.matchId, door };
    this.room.broadcast(XocDiaVip.BAN_CUA, this._saleBody());
    this.enterPhase('closed', SALE_SECONDS, () => {
      this.openBetting(MORE_BETTING_SECONDS);
      this.room.broadcast(XocDiaVip.TIME_BET_MORE, { ...this._saleBody(), [Key.WAITING_BET_TIME]: this.timeLeft });
    });
  }

  private _saleBody(): Body {
    return {
      [Key.CUOCID_LOCK]: this._soldDoor,
      [Key.COIN_SELL]: stakesOn(this._soldDoor, this.round.bets),
      [Key.TOTAL_COIN_USER_BUY]: 0,
      [Key.MY_COIN_BUY]: 0,
    };
  }

  /** A player's stakes are summed by door. The owner of a room has the sold door in their place. */
  private _record({ bettor, bets, net }: Settlement): EndRecord {
    const all = this.round.bets;
    const doors = [...new Set(bets.map(({ betId }) => betId))];
    const sale = [Math.max(0, this._soldDoor), stakesOn(this._soldDoor, all), totalOf(all), 0];
    const isOwner = bettor.id === this.bank.id;
    return { userId: bettor.id, net, bets: isOwner ? [sale] : doors.map((door) => [door, stakesOn(door, bets)]) };
  }

  private _topPlayers(): Body {
    const users = this.users.map(({ id, player, balance }) => ({
      userId: id,
      nickName: player.displayName,
      coin: balance,
    }));
    const end = new Date(Date.now() + 7 * DAY).toISOString().slice(0, 10);
    return writeJson(topPlayers, { players: users.toSorted((a, b) => b.coin - a.coin), endTime: end }) as Body;
  }
}

const stakesOn = (door: number, bets: readonly Bet[]): number => totalOf(bets.filter(({ betId }) => betId === door));

export const xocDia: Game = { id: GameId.XOC_DIA, shared: true, open: (room) => new XocDiaTable(room) };
