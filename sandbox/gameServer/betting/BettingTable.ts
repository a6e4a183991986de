import {
  bet,
  BettingCommand as Command,
  BettingWireKeys as Key,
  listedUsers,
  standingBets,
} from '../../../src/net/protocol/betting.ts';
import type { BalanceRow, Bet } from '../../../src/net/protocol/betting.ts';
import { maybe, readJson, writeJson } from '../../../src/net/protocol/json.ts';
import type { JsonField } from '../../../src/net/protocol/json.ts';
import { JSONKeys } from '../../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../src/net/protocol/RequestKeys.ts';
import { VariableKeys } from '../../../src/net/protocol/rooms.ts';
import { inPlayersLanguage } from '../../site/Localized.ts';
import { Refused } from '../Game.ts';
import type { Body, Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { Bank } from './Bank.ts';
import { levelTable } from './Crowd.ts';
import { tableRefusals } from './refusals.ts';
import { totalOf } from './Round.ts';
import type { Bettor, RoundRules, Settlement } from './RoundRules.ts';
import { RoundTable } from './RoundTable.ts';
import type { TableOrders } from './tableOrders.ts';

type Handler = (player: GamePlayer, body: Body) => void;

/** The order `lateSettlement`: longer than any room's chips fly. */
const LATE_SECONDS = 7;
/** The order `earlyStart`: in the middle of every room's reveal. */
const EARLY_START_SECONDS = 2.5;
/** From this many wins in a row, each brings a prize of one minimum bet for every win of the run. */
const COMBO_WINS = 3;

const balanceRows = (settlements: readonly Settlement[]): BalanceRow[] =>
  settlements.map(({ bettor, net }) => [bettor.id, net, bettor.balance]);

/** A round table that speaks the messages of `protocol/betting.ts`. A room adds its end string and its own fields. */
export abstract class BettingTable<R> extends RoundTable<R> {
  readonly commands: Table['commands'] = {};
  readonly extensions: NonNullable<Table['extensions']> = {
    [RequestKeys.SET_BET_RANGE]: this.refusing(RequestKeys.SET_BET_RANGE, (player, body) =>
      this.changeRange(player, body),
    ),
    // Nobody can lock a table here.
    [RequestKeys.GET_LOCK_BOARD]: (player) =>
      player.sendCommand(RequestKeys.GET_LOCK_BOARD, { [JSONKeys.LOCK_BOARD]: false }),
  };

  protected readonly bank: Bank;
  /** One bet in a message, and all bets on the table. */
  protected readonly bet: JsonField<Bet, unknown> = bet;
  protected readonly bets: JsonField<Bet[], unknown> = standingBets;
  /** Units of `WAITING_BET_TIME` in a second. */
  protected readonly timeUnit: number = 1;
  private _isSettlementLate = false;
  private _sendLateSettlement?: () => void;
  private _isStartEarly = false;
  /** Wins in a row, by user id. */
  private readonly _runs = new Map<number, number>();

  constructor(room: GameRoom, rules: RoundRules<R>) {
    super(room, rules);
    this.bank = new Bank(room, this.crowd);
    room.variables.set(VariableKeys.BET_COIN, this.lowestRange.brmc);
    room.variables.set(VariableKeys.MAX_BET, this.lowestRange.brxc);
    room.variables.set(VariableKeys.TIME_OUT, rules.bettingSeconds);
    this.on(Command.USER_BET, (player, body) => this.placeBets(player, [this.readBet(body, player)]));
  }

  /** The text under "rmi". A banker's settlement is among them and has no bets. */
  protected abstract endString(settlements: readonly Settlement[]): string;

  override onArrive(player: GamePlayer): void {
    super.onArrive(player);
    this.bank.welcome(player);
  }

  onJoin(player: GamePlayer): void {
    player.sendCommand(RequestKeys.USER_LEVEL_TABLE, { [JSONKeys.USER_LEVEL_TABLE]: levelTable });
    player.sendCommand(RequestKeys.GAME_DATA, this.snapshot(player));
  }

  /** A deposit or another game has changed the player's coins, which everybody sees on the seat. */
  onBalance({ id, balance }: GamePlayer): void {
    const event = { r: this.room.id, u: id, vl: [[VariableKeys.COIN, 0, balance] as const] };
    for (const player of this.room.players.values()) player.sendEvent('USER_VARIABLES', event);
  }

  /** Registers one of the room's commands. */
  protected on(cmd: number, handle: Handler): void {
    this.commands[cmd] = this.refusing(cmd, handle);
  }

  /** Answers a `Refused` in the form that the betting rooms read. */
  protected refusing(cmd: number, handle: Handler): Handler {
    return (player, body) => {
      try {
        handle(player, body);
      } catch (error) {
        if (!(error instanceof Refused)) throw error;
        const place = { [Key.CUOC_ID]: body[Key.CUOC_ID], [Key.NUMBER_BET]: body[Key.NUMBER_BET] };
        const text = inPlayersLanguage(error.text, player.player);
        player.send(Command.ERROR, { [Key.ERROR_MSG]: text, [Key.ERROR_COMMAND]: cmd, ...place });
      }
    };
  }

  /** Throws `Refused`. */
  protected readBet(body: Body, player: GamePlayer): Bet {
    const wanted = readJson(maybe(this.bet), { ...body, [JSONKeys.USER_ID]: player.id }, 'bet');
    if (!wanted) throw new Refused('There is no such bet');
    return wanted;
  }

  private _write(placed: Bet): Body {
    return writeJson(this.bet, placed) as Body;
  }

  protected override checkBet(bet: Bet, before: readonly Bet[]): void {
    super.checkBet(bet, before);
    const mostLoss = [...before, bet].reduce((sum, each) => sum + (this.rules.mostWin?.(each) ?? 0), 0);
    this.bank.check(bet.userId, mostLoss);
  }

  protected changeRange(player: GamePlayer, body: Body): void {
    const id = body[JSONKeys.BET_RANGE_DATA_ID];
    if (id !== this.rangeOf(player.id).brid && !this.mayChangeRange(player)) {
      throw new Refused(tableRefusals.rangeInUse);
    }
    this.chooseRange(player, id);
    player.sendCommand(RequestKeys.SET_BET_RANGE, { [JSONKeys.BET_RANGE_DATA_ID]: id, ...this._limits(player) });
  }

  protected override mayChangeRange(player: Bettor): boolean {
    return this.phase === 'idle' || this.phase === 'result' || this.round.betsOf(player.id).length === 0;
  }

  /** The betting time left in the room's unit; 0 when betting is closed. */
  protected get timeLeft(): number {
    return this.phase === 'betting' ? Math.round(this.secondsLeft * this.timeUnit) : 0;
  }

  protected startBody(): Body {
    return { [Key.WAITING_BET_TIME]: this.timeLeft, [Key.MD5_RESULT]: this.round.digest, [Key.OWNER_ID]: this.bank.id };
  }

  protected snapshot(player: GamePlayer): Body {
    const bets = this.phase === 'result' ? [] : this.round.bets;
    return {
      ...this.startBody(),
      ...this._limits(player),
      [JSONKeys.BET_RANGE_DATA]: this.rangesFor(player),
      [JSONKeys.USER_ID]: player.id,
      [Key.MATCH_ID]: this.round.matchId,
      [Key.IS_NHA_CAI_LEAVE]: this.bank.isLeaving,
      [Key.ALREADY_BET]: totalOf(bets.filter(({ userId }) => userId === player.id)),
      [Key.CUOC_INFO]: writeJson(this.bets, bets),
    };
  }

  /** The body of `SET_RESULT`, for the rooms that send it from `announceResult`. */
  protected resultBody(): Body {
    const { result, matchId, digest, key } = this.round;
    return {
      [Key.ORIGINAL_RESULT]: this.rules.describe(result, matchId),
      [Key.MD5_RESULT]: digest,
      [Key.ENCRYPT_KEY]: key,
      [Key.RESULT_TIME_OUT]: this.rules.pauseSeconds(result) * this.timeUnit,
      [Key.TYPE_END_MATCH]: 0,
      [Key.OWNER_ID]: this.bank.id,
    };
  }

  /** The answer to a request for the room's users. */
  protected usersBody(): Body {
    const users = this.users.map(({ id, player, balance }) => ({
      userId: id,
      nickName: player.displayName,
      coin: balance,
    }));
    return writeJson(listedUsers, { users }) as Body;
  }

  protected announceStart(): void {
    this.room.broadcastCommand(RequestKeys.UPDATE_MATCHID, { [Key.MATCH_ID]: this.round.matchId });
    this.room.broadcast(Command.START_GAME, this.startBody());
  }

  protected announceBet(bet: Bet, bettor: Bettor): void {
    this.room.broadcast(Command.USER_BET, { ...this._write(bet), [Key.MY_COIN]: bettor.balance });
  }

  protected override announceClosed(): void {
    this.room.broadcast(Command.WAITING_BET_TIME_OUT);
  }

  protected announceSettlement(settlements: Settlement[]): void {
    const { round } = this;
    const body = { ...this.resultBody(), [JSONKeys.MORE_INFO]: this.endString(settlements) };
    const send = (): void =>
      this.room.broadcastCommand(RequestKeys.END_MATCH, { ...body, [JSONKeys.RESULT_DATA]: balanceRows(settlements) });
    if (this._isSettlementLate) {
      this._sendLateSettlement = () => {
        this._sendLateSettlement = undefined;
        if (this.round === round) send();
      };
      this.room.after(1000 * LATE_SECONDS, () => this._sendLateSettlement?.());
    } else send();
    if (this._isStartEarly) this.enterPhase('result', EARLY_START_SECONDS, () => this.startRound());
    this._isSettlementLate = this._isStartEarly = false;
  }

  protected override announceRefund(refunds: Settlement[], isCancelled: boolean): void {
    this.room.broadcast(isCancelled ? Command.CANCEL_GAME : Command.CANCEL_BET, {
      [Key.LIST_CUOC_TRA_VE]: refunds.flatMap(({ bets }) => bets.map((bet) => this._write(bet))),
      [JSONKeys.RESULT_DATA]: balanceRows(refunds),
    });
  }

  protected override settle(): Settlement[] {
    const settlements = super.settle();
    return [...settlements, ...this.bank.settle(settlements)];
  }

  protected override beforeRound(): void {
    this._sendLateSettlement?.();
    super.beforeRound();
    if (this.bank.handOver()) this._announceBanker();
  }

  protected override mustStay(member: Bettor): boolean {
    return this.bank.involves(member);
  }

  protected override orders(): TableOrders {
    return {
      ...super.orders(),
      lateSettlement: () => (this._isSettlementLate = true),
      earlyStart: () => (this._isStartEarly = true),
      room: ({ kind, rules }) => {
        this.bank.setRoomKind(String(kind));
        if (typeof rules === 'string') this.room.variables.set(VariableKeys.RULES, rules);
      },
      changeBanker: ({ userId }) => this.bank.queue(this.users.find(({ id }) => id === userId)),
      bankerLeaves: () => {
        this.bank.isLeaving = true;
        this._announceBanker();
      },
      winCombo: ({ wins = 3, prize = 50 * this.lowestRange.brmc }) => {
        for (const player of this.room.players.values()) this.awardCombo(player, Number(wins), Number(prize));
      },
    };
  }

  /** Counts the players' wins in a row. A prize waits for the app's reveal, or it would give the result away. */
  protected countRuns(settlements: readonly Settlement[], revealSeconds: number): void {
    for (const { bettor, net } of settlements) {
      if (!this.room.portal.players.get(bettor.id)) continue;
      const run = net > 0 ? (this._runs.get(bettor.id) ?? 0) + 1 : 0;
      const wins = this.round.order === 'combo' ? Math.max(run, COMBO_WINS) : run;
      this._runs.set(bettor.id, wins);
      if (wins < COMBO_WINS) continue;
      this.room.after(1000 * revealSeconds, () => {
        const player = this.room.players.get(bettor.id);
        if (player) this.awardCombo(player, wins, wins * this.lowestRange.brmc);
      });
    }
  }

  /** Pays and announces the prize for a run of wins. */
  protected awardCombo(player: GamePlayer, wins: number, prize: number): void {
    player.pay(prize);
    player.sendCommand(RequestKeys.CONSECUTIVE_WIN, { [JSONKeys.COIN]: prize, [JSONKeys.NUM_WIN]: wins });
    this.onBalance(player);
  }

  private _announceBanker(): void {
    const { id, isLeaving } = this.bank;
    this.room.broadcast(Command.CHANGE_OWNER, { [Key.OWNER_ID]: id, [Key.IS_NHA_CAI_LEAVE]: isLeaving });
  }

  private _limits(player: GamePlayer): Body {
    const { brmc, brxc } = this.rangeOf(player.id);
    return { [Key.MIN_BET_COIN]: brmc, [Key.MAX_BET_COIN]: brxc };
  }
}
