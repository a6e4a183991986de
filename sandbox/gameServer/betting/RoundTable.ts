import type { Bet, BetRange } from '../../../src/net/protocol/betting.ts';
import { tellBalance } from '../../master/signedIn.ts';
import { Random } from '../../Random.ts';
import { inPlayersLanguage } from '../../site/Localized.ts';
import { Refused } from '../Game.ts';
import type { Body, Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { refusals } from '../refusals.ts';
import { Crowd } from './Crowd.ts';
import { tableRefusals } from './refusals.ts';
import { Round, totalOf } from './Round.ts';
import type { BetPlace, Bettor, RoundRules, Settlement, TableRange } from './RoundRules.ts';
import { registerTable } from './tableOrders.ts';
import type { TableOrders } from './tableOrders.ts';

/** `idle`: nobody is in the room, and no round runs. */
export type Phase = 'idle' | 'betting' | 'closed' | 'result';

const FIRST_MATCH_ID = 5_301;
const PAST_RESULTS = 17;
const MOST_PAST_RESULTS = 120;
/** The betting time that players are told while the order `hold` keeps betting open. */
const HELD_SECONDS = 99;
/** The part of the betting time that is left when the first player enters. */
const LEFT_FOR_FIRST_PLAYER = 0.9;

const USUAL_CROWD = { size: 7, mostBets: 40, turnover: 0.15 };
/** The order `crowd`: enough chips to pass every limit of the apps' chip layers. */
const LARGE_CROWD = { size: 12, betsOnOnePlace: 60, otherBets: 260 };
/** Stakes of simulated players, in minimum bets. */
const SIMULATED_STAKES = [1, 1, 5, 5, 5, 10, 10, 50, 100];

/**
 * A shared table that plays in rounds: clock, stakes, refusals, settlement, simulated players and the orders of tests.
 * It sends nothing itself; a subclass speaks the game's protocol in the `announce…` methods.
 * Its clock doesn't stop with the room's, so a round is played to its end after the last player has left.
 */
export abstract class RoundTable<R> implements Table {
  abstract readonly commands: Table['commands'];

  protected phase: Phase = 'idle';
  protected round!: Round<R>;
  /** Oldest first. */
  protected readonly history: { matchId: number; result: R; key: string }[] = [];
  protected readonly crowd: Crowd;

  private readonly _ranges = new Map<number, TableRange>();
  private readonly _takeEarlyOrders: () => void;
  private _phaseTimer?: NodeJS.Timeout;
  private _crowdTimer?: NodeJS.Timeout;
  /** In milliseconds, as `Date.now()`. */
  private _phaseEndsAt = 0;
  private _isHeld = false;
  private _isCrowded = false;
  private _refusal?: string;

  constructor(
    protected readonly room: GameRoom,
    protected readonly rules: RoundRules<R>,
  ) {
    room.matchId = FIRST_MATCH_ID + MOST_PAST_RESULTS;
    this.crowd = new Crowd(room, this.lowestRange.brmc);
    this.crowd.resize(USUAL_CROWD.size);
    this._inventHistory(PAST_RESULTS);
    this._takeEarlyOrders = registerTable(room, () => this.orders());
    room.portal.outcomes.checks.set(String(room.game.id), (order) => this._check(order));
  }

  /** The new round, with `room.matchId`, `round.digest` and `secondsLeft`. */
  protected abstract announceStart(): void;
  protected abstract announceBet(bet: Bet, bettor: Bettor): void;
  protected announceClosed(): void {}
  /** The result, before anybody is paid. */
  protected announceResult(): void {}
  /** Everybody has been paid. */
  protected abstract announceSettlement(settlements: Settlement[]): void;
  /** Stakes have been paid back: everybody's when the round is cancelled, else one user's. */
  protected announceRefund(_refunds: Settlement[], _isCancelled: boolean): void {}
  /** The state of the table for a player who has just entered, also after a lost connection. */
  abstract onJoin(player: GamePlayer): void;

  onArrive(player: GamePlayer): void {
    this._takeEarlyOrders();
    if (this.mayChangeRange(player)) this._ranges.delete(player.id);
    player.seat = this.room.freeSeat();
    if (this.phase !== 'idle') return;
    this._openRound(Math.round(this.rules.bettingSeconds * LEFT_FOR_FIRST_PLAYER));
    if (this._isCrowded) this._flood();
  }

  /** Of the betting time, or until the next round once the result is out. */
  protected get secondsLeft(): number {
    if (this.phase === 'betting' && this._isHeld) return HELD_SECONDS;
    return Math.max(0, (this._phaseEndsAt - Date.now()) / 1000);
  }

  protected get lowestRange(): TableRange {
    return this.rules.ranges[0]!;
  }

  /** The choice of ranges as the player reads it. */
  protected rangesFor({ player }: GamePlayer): BetRange[] {
    return this.rules.ranges.map((range) => ({ ...range, brn: inPlayersLanguage(range.brn, player) }));
  }

  protected rangeOf(userId: number): TableRange {
    return this._ranges.get(userId) ?? this.lowestRange;
  }

  /** Real and simulated players. */
  protected get users(): Bettor[] {
    return [...this.room.players.values(), ...this.crowd.members];
  }

  /** Bets are judged by one range to the end of their round in the tables that override this. */
  protected mayChangeRange(_player: Bettor): boolean {
    return true;
  }

  protected chooseRange(player: Bettor, id: unknown): TableRange {
    const range = this.rules.ranges.find(({ brid }) => brid === id);
    if (!range) throw new Refused('There is no such bet range');
    this._ranges.set(player.id, range);
    return range;
  }

  /** Places all of the bets or none, and announces each. Throws `Refused`. */
  protected placeBets(bettor: Bettor, wanted: readonly Omit<Bet, 'userId'>[]): void {
    const bets = wanted.map((bet) => ({ ...bet, userId: bettor.id }));
    if (this.phase !== 'betting') throw new Refused(tableRefusals.closed);
    if (this.room.players.has(bettor.id)) this._refuseIfOrdered();
    bets.forEach((bet, index) => this.checkBet(bet, [...this.round.bets, ...bets.slice(0, index)]));
    if (totalOf(bets) > bettor.balance) throw new Refused(refusals.tooFewCoins);
    for (const bet of bets) if (this.round.add(bettor, bet)) this.announceBet(bet, bettor);
  }

  /** Throws `Refused` for a bet that may not join those placed before it. */
  protected checkBet(bet: Bet, before: readonly Bet[]): void {
    const { brmc, brxc } = this.rangeOf(bet.userId);
    const samePlace = before.filter(
      (other) =>
        other.userId === bet.userId && other.betId === bet.betId && other.numbers?.join() === bet.numbers?.join(),
    );
    if (!this.rules.isValid(bet)) throw new Refused('There is no such bet');
    if (!Number.isSafeInteger(bet.coin) || bet.coin <= 0) throw new Refused(tableRefusals.noChip);
    if (bet.coin < brmc) throw new Refused(tableRefusals.belowMinimum);
    if (totalOf(samePlace) + bet.coin > brxc) throw new Refused(tableRefusals.aboveMaximum);
  }

  /** Between two rounds: the moment for changes of the room. */
  protected beforeRound(): void {
    const { random, members } = this.crowd;
    const leaver = members.length > 0 && random.chance(USUAL_CROWD.turnover) && random.pick(members);
    if (!leaver || this.mustStay(leaver)) return;
    this.crowd.remove(leaver);
    this.crowd.add();
  }

  /** Whether a simulated player has a role that keeps it in the room. */
  protected mustStay(_member: Bettor): boolean {
    return false;
  }

  protected startRound(): void {
    this.beforeRound();
    if (this.room.players.size === 0) return this.enterPhase('idle');
    this._openRound(this.rules.bettingSeconds);
    this.announceStart();
    if (this._isCrowded) this._flood();
  }

  /** Also for more betting in the same round. */
  protected openBetting(seconds: number): void {
    this.enterPhase('betting');
    this._phaseEndsAt = Date.now() + 1000 * seconds;
    if (!this._isHeld) this._later(seconds + (this.rules.graceSeconds ?? 0), () => this.closeBetting());
    this._keepCrowdBetting(this.rules.shakeSeconds);
  }

  protected closeBetting(): void {
    this.enterPhase('closed', this.rules.closedSeconds ?? 0, () => this.finishRound());
    this.announceClosed();
  }

  protected finishRound(): void {
    this._followLateOrder();
    const { matchId, result, key } = this.round;
    this.history.push({ matchId, result, key });
    if (this.history.length > MOST_PAST_RESULTS) this.history.shift();
    this.enterPhase('result', this.rules.pauseSeconds(result), () => this.startRound());
    this.announceResult();
    const settlements = this.settle();
    this.announceSettlement(settlements);
    // Those who have left see their win in the lobby.
    for (const { bettor } of settlements)
      if (!this.room.players.has(bettor.id)) tellBalance(this.room.portal, bettor.id);
  }

  protected settle(): Settlement[] {
    return this.round.settle();
  }

  /** Ends the running phase; `next` runs when the new one has lasted its seconds. */
  protected enterPhase(phase: Phase, seconds = 0, next?: () => void): void {
    clearTimeout(this._phaseTimer);
    clearTimeout(this._crowdTimer);
    this.phase = phase;
    this._phaseEndsAt = Date.now() + 1000 * seconds;
    if (next) this._later(seconds, next);
  }

  /** What the control `betting` can order. A subclass adds its own to these. */
  protected orders(): TableOrders {
    return {
      hold: ({ on = true }) => {
        this._isHeld = Boolean(on);
        if (this.phase === 'betting') this.openBetting(this.rules.bettingSeconds);
      },
      close: () => this.phase === 'betting' && this.closeBetting(),
      next: () => {
        if (this._hasOpenStakes) this.finishRound();
        this.startRound();
      },
      quiet: () => {
        this._isCrowded = false;
        for (const member of this.crowd.members.filter((other) => !this.mustStay(other))) this.crowd.remove(member);
      },
      crowd: ({ size = LARGE_CROWD.size }) => {
        this._isCrowded = true;
        this.crowd.resize(Number(size));
        if (this.phase === 'betting') this._flood();
      },
      history: ({ count }) => this._inventHistory(Number(count)),
      refuse: ({ text = 'The table does not take this bet' }: Body) => (this._refusal = String(text)),
      cancel: () => {
        if (!this._hasOpenStakes) return;
        this.enterPhase('result', this.rules.pauseSeconds(this.round.result) / 2, () => this.startRound());
        this.announceRefund(this.round.refund(), true);
      },
      takeBack: ({ userId = [...this.room.players.keys()][0] }) =>
        this._hasOpenStakes && this.announceRefund(this.round.refund(Number(userId)), false),
    };
  }

  private get _hasOpenStakes(): boolean {
    return this.phase === 'betting' || this.phase === 'closed';
  }

  private _later(seconds: number, action: () => void): void {
    this._phaseTimer = setTimeout(action, 1000 * seconds).unref();
  }

  private _openRound(seconds: number): void {
    const order = this._takeOrderedOutcome();
    this.round = new Round(this.rules, ++this.room.matchId, order, this.room.players);
    const isDrawnNow = order !== undefined && !this.rules.dependsOnBets?.(order);
    this.round.fix(this.rules.draw(this.room.portal.random, isDrawnNow ? order : undefined, []));
    this.openBetting(seconds);
  }

  /** An order that came during betting, or needs the bets, replaces the result. Only then the digest changes. */
  private _followLateOrder(): void {
    const { round, rules, room } = this;
    if (round.order !== undefined && !rules.dependsOnBets?.(round.order)) return;
    round.order ??= this._takeOrderedOutcome();
    if (round.order === undefined) return;
    const playersBets = round.bets.filter(({ userId }) => room.portal.players.get(userId));
    round.fix(rules.draw(room.portal.random, round.order, playersBets));
  }

  /** One that was ordered before the table was opened hasn't been checked yet. */
  private _takeOrderedOutcome(): unknown {
    const { portal, game } = this.room;
    const order = portal.outcomes.take(String(game.id));
    try {
      if (order !== undefined) this._check(order);
      return order;
    } catch (error) {
      portal.reportUnknown('order', String(error));
      return undefined;
    }
  }

  /** Throws on an order that the game can't deal. It leaves the portal's own sequence of random numbers alone. */
  private _check(order: unknown): void {
    this.rules.draw(new Random(0), order, []);
  }

  private _refuseIfOrdered(): void {
    const text = this._refusal;
    this._refusal = undefined;
    if (text !== undefined) throw new Refused(text);
  }

  private _inventHistory(count: number): void {
    const lastId = this.room.matchId - (this._hasOpenStakes ? 1 : 0);
    this.history.length = 0;
    for (let age = count - 1; age >= 0; age--) {
      const round = new Round(this.rules, lastId - age, undefined);
      round.fix(this.rules.draw(this.crowd.random, undefined, []));
      this.history.push({ matchId: round.matchId, result: round.result, key: round.key });
    }
  }

  private _keepCrowdBetting(pause = 0): void {
    const bet = (): void => {
      const { mostBets } = this.rules.simulatedCrowd ?? USUAL_CROWD;
      if (this.round.bets.length < mostBets) this._simulateBet();
      this._keepCrowdBetting();
    };
    this._crowdTimer = setTimeout(bet, 1000 * pause + this.crowd.random.between(300, 1300)).unref();
  }

  private _flood(): void {
    const place = this.rules.simulatedBet(this.crowd.random, []);
    for (let i = 0; i < LARGE_CROWD.betsOnOnePlace; i++) this._simulateBet(place);
    for (let i = 0; i < LARGE_CROWD.otherBets; i++) this._simulateBet();
  }

  private _simulateBet(place?: BetPlace): void {
    const { random, members } = this.crowd;
    if (members.length === 0) return;
    const member = random.pick(members);
    const coin =
      this.lowestRange.brmc *
      random.pick(this._isCrowded ? [1, 5] : (this.rules.simulatedCrowd?.stakes ?? SIMULATED_STAKES));
    try {
      this.placeBets(member, [{ ...(place ?? this.rules.simulatedBet(random, this.round.betsOf(member.id))), coin }]);
    } catch (error) {
      // The same rules hold for them, and a refused bet is simply not made.
      if (!(error instanceof Refused)) throw error;
    }
  }
}
