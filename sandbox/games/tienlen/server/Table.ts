import { seatCountOf, TienLenChatKinds, TienLenChatType } from '../../../../src/net/protocol/tienlen/constants.ts';
import { JOIN_ACCEPTED, TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import type { TienLenTableInfo } from '../../../../src/net/protocol/tienlen/messages.ts';
import { BETS_TO_SIT, BETS_TO_STAY } from '../rules.ts';
import type { CardServer } from './CardServer.ts';
import type { Send } from './Connection.ts';
import type { Member } from './Crowd.ts';
import { Match } from './Match.ts';
import { Timers } from './Timers.ts';
import type { World } from './World.ts';

/** What a tournament needs to know of its tables. */
export interface TourHooks {
  onCoins(userId: number, change: number): void;
  onLeft(userId: number): void;
}

export interface TableOptions {
  kind: number;
  bet: number;
  turnSeconds: number;
  /** A standing table keeps about this many simulated players. Any other table closes when its last real one leaves. */
  standingBots?: number;
  tour?: TourHooks;
}

export interface Seat {
  readonly position: number;
  readonly member: Member;
  /** Turns in a row that have run out. */
  timeouts: number;
  /** Runs when the hand is over, for a player who can't go before. */
  afterHand?: () => void;
}

const IDLE_TIMEOUTS = 2;

/** Seats, viewers and the course from one hand to the next. Hands are played only while a real player is there. */
export class Table {
  readonly id: number;
  readonly world: World;
  readonly timers = new Timers();
  match?: Match;
  /** Leads the next hand. */
  lastWinner?: Member;

  private readonly _seats: (Seat | undefined)[];
  private readonly _viewers = new Set<number>();
  /** The pause or count-down before the next deal. */
  private _waiting?: { cancel(): void; dealAt?: number };
  private _onLastHand?: () => void;

  constructor(
    readonly server: CardServer,
    readonly options: TableOptions,
  ) {
    this.world = server.world;
    this.id = this.world.nextTableId();
    this._seats = Array.from({ length: seatCountOf(options.kind) }, () => undefined);
  }

  readonly broadcast: Send = (message, values) => {
    for (const userId of this.audience) this.server.to(userId)(message, values);
  };

  get seats(): Seat[] {
    return this._seats.filter((seat) => seat !== undefined);
  }

  /** The real players who sit or watch here. */
  get audience(): number[] {
    return [...this.seats.filter(({ member }) => !member.isBot).map(({ member }) => member.id), ...this._viewers];
  }

  get freePositions(): number[] {
    return [...this._seats.keys()].filter((position) => !this._seats[position]);
  }

  get isListed(): boolean {
    return !this.options.tour && this.seats.length > 0;
  }

  get info(): TienLenTableInfo {
    const { bet, kind } = this.options;
    return {
      tableId: this.id,
      betCoins: bet,
      minCoins: bet * BETS_TO_SIT,
      userCount: this.seats.length,
      tableKind: kind,
    };
  }

  has(userId: number): boolean {
    return this._viewers.has(userId) || this.seatOf(userId) !== undefined;
  }

  seatOf(userId: number): Seat | undefined {
    return this.seats.find(({ member }) => member.id === userId);
  }

  /** Player numbers start at 1, because 0 means nobody. */
  recordOf({ position, member: { id, displayName, avatar } }: Seat) {
    const coins = this.world.portal.wallet.balance(id);
    return { userId: id, playerNo: position + 1, position, displayName, avatar, coins };
  }

  // Coming and going

  /** Takes the wanted seat, or any free one. The caller shows the table to a real player. */
  sit(member: Member, wanted?: number): void {
    const free = this.freePositions;
    const position = free.find((one) => one === wanted) ?? free[0];
    if (position === undefined) return;
    const seat: Seat = { position, member, timeouts: 0 };
    this._viewers.delete(member.id);
    this.broadcast(Replies.otherUserJoin, { ...this.recordOf(seat), seated: true });
    this._seats[position] = seat;
    if (member.isBot) this._countDown();
  }

  seatBot(bot = this.world.crowd.newBot(this.options.bet)): void {
    this.world.crowd.topUp(bot, this.options.bet);
    this.sit(bot);
  }

  watch(userId: number): void {
    this._viewers.add(userId);
  }

  /** Sends the table as it is now to somebody who has joined or come back. */
  show(userId: number): void {
    const send = this.server.to(userId);
    const { kind, bet, turnSeconds } = this.options;
    const users = this.seats.map((seat) => this.recordOf(seat));
    const table = { users, turnSeconds, tableId: this.id, kind, bet, matchId: this.match?.id ?? 0 };
    send(Replies.joiningTable, { code: JOIN_ACCEPTED, table });
    const dealAt = this._waiting?.dealAt;
    if (this.match) this.match.show(userId);
    else if (dealAt) send(Replies.startGame, { milliseconds: Math.max(0, dealAt - Date.now()) });
    else this._countDown();
  }

  /** A request that crosses a deal waits for the end of that hand. */
  stand(userId: number): void {
    this.whenFree(userId, () => {
      this.remove(userId);
      this.server.to(userId)(Replies.standUp, { userId });
      if (this.options.tour) this.options.tour.onLeft(userId);
      else this.server.sendLobby(userId);
    });
  }

  /** Runs the call now, or after the hand that this player is in. */
  whenFree(userId: number, call: () => void): void {
    const seat = this.seatOf(userId);
    if (seat && this.match?.includes(seat)) seat.afterHand = call;
    else call();
  }

  /** A player in a hand keeps the seat and is played by time-outs. A tournament keeps it for the whole round. */
  onDisconnect(userId: number): void {
    const seat = this.seatOf(userId);
    if (!this.options.tour && !(seat && this.match?.includes(seat))) this.remove(userId);
  }

  /** Removes a player without notifying them. */
  remove(userId: number): void {
    const seat = this.seatOf(userId);
    this._viewers.delete(userId);
    if (seat) {
      this._seats[seat.position] = undefined;
      this.broadcast(Replies.standUp, { userId });
    }
    if (this.audience.length === 0) this.rest();
    else if (this.seats.length < 2) this._stopWaiting();
  }

  chat(userId: number, code: number, targetUserId: number): void {
    const type = TienLenChatKinds.GetTypeChat(code);
    const target = this.seatOf(targetUserId)?.member;
    if (!this.seatOf(userId) || type < 0 || (type === TienLenChatType.THROWN && !target)) return;
    this.broadcast(Replies.chat, { userId, code, targetUserId });
    const { crowd, pace } = this.world;
    if (target?.isBot && !pace.quiet && crowd.random.chance(0.6)) {
      this.timers.after(2, () => this.chat(target.id, crowd.random.between(0, 5), userId));
    }
  }

  // From hand to hand

  /** No hand is dealt after the one that is running; `onDone` follows when that is over. */
  finish(onDone: () => void): void {
    this._stopWaiting();
    this._onLastHand = onDone;
    if (!this.match) onDone();
  }

  /** No real player is here: the simulated players stop, and a table that isn't a standing one closes. */
  rest(): void {
    this.timers.clear();
    this.match = this._waiting = this.lastWinner = undefined;
    const { standingBots } = this.options;
    if (standingBots === undefined) this.server.tables.delete(this.id);
    else {
      for (const { position } of this.seats.slice(standingBots)) this._seats[position] = undefined;
      while (this.seats.length < standingBots) this.seatBot();
    }
  }

  /** `extraPause` gives a celebration its time, in seconds. */
  onMatchOver(extraPause: number): void {
    this.match = undefined;
    this._waiting = {
      cancel: this.timers.after(this.world.pace.pause + extraPause, () => {
        this._waiting = undefined;
        this._shuffleCompany();
        this._countDown();
      }),
    };
    for (const seat of this.seats) this._releaseAfterHand(seat);
    if (this._onLastHand) this.finish(this._onLastHand);
    else this._chatter();
  }

  private _releaseAfterHand(seat: Seat): void {
    const { afterHand, member } = seat;
    seat.afterHand = undefined;
    if (member.isBot) return;
    if (afterHand) afterHand();
    else if (!this.server.sessions.has(member.id)) this.onDisconnect(member.id);
    else if (seat.timeouts >= IDLE_TIMEOUTS) this.server.to(member.id)(Replies.kickIdle, {});
  }

  private _countDown(): void {
    if (this.match || this._waiting || this._onLastHand || this.audience.length === 0 || this.seats.length < 2) return;
    const { start } = this.world.pace;
    this._waiting = { cancel: this.timers.after(start, () => this._deal()), dealAt: Date.now() + start * 1000 };
    this.broadcast(Replies.startGame, { milliseconds: start * 1000 });
  }

  private _stopWaiting(): void {
    this._waiting?.cancel();
    this._waiting = undefined;
  }

  private _deal(): void {
    const { bet } = this.options;
    for (const { member, timeouts } of this.seats) {
      if (member.isBot) this.world.crowd.topUp(member, bet);
      else if (this.world.portal.wallet.balance(member.id) < bet * BETS_TO_STAY) {
        this.stand(member.id);
        this.server.sessions.get(member.id)?.connection.refuse('outOfCoins');
      } else if (timeouts >= IDLE_TIMEOUTS) this.stand(member.id);
    }
    this._waiting = undefined;
    if (this.audience.length === 0 || this.seats.length < 2) return;
    this.match = new Match(this);
    this.match.start();
  }

  private _chatter(): void {
    const { crowd, pace } = this.world;
    const bots = this.seats.filter(({ member }) => member.isBot);
    if (pace.quiet || bots.length === 0 || !crowd.random.chance(0.5)) return;
    const codes = Object.values(TienLenChatKinds.ITEM).filter((code = 0) => code > TienLenChatKinds.START_ICON);
    this.timers.after(3, () => this.chat(crowd.random.pick(bots).member.id, crowd.random.pick(codes) ?? 0, 0));
  }

  /** Now and then a simulated player leaves, and another one sits down a little later. */
  private _shuffleCompany(): void {
    const { crowd, pace } = this.world;
    const bots = this.seats.filter(({ member }) => member.isBot);
    if (pace.quiet || this.options.tour || bots.length < 2 || !crowd.random.chance(0.15)) return;
    this.remove(crowd.random.pick(bots).member.id);
    this.timers.after(crowd.random.between(2, 12), () => this.seatBot());
  }
}
