import { writeJson } from '../../../src/net/protocol/json.ts';
import { slotWire } from '../../../src/net/protocol/slots.ts';
import type { BonusMeter, FreeSpinRecord, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { boardFromTexts, boardToTexts } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import { Random } from '../../Random.ts';
import { ImpossibleOrder, Refused } from '../Game.ts';
import type { Body, Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { refusals } from '../refusals.ts';
import { SlotCompany } from './SlotCompany.ts';
import { SlotJackpots } from './SlotJackpots.ts';
import type { Outcome, SentBySlot, ServerWire, SlotPlayer, SlotRules } from './SlotRules.ts';

type SpinAnswer = SentBySlot['TURNING_RESULT'];
type GameState = SentBySlot['START_GAME'];

const MOST_DEALS = 200_000;
const JACKPOT_GROWTH_MS = 4000;
const NEW_SERIES: FreeSpinRecord = { left: 0, played: 0, start: true, free: false, won: 0 };

/**
 * The server side of a slot: it takes the stake, deals, pays, and keeps chains, free spins and the bonus meter.
 * A game with picks or a bonus game extends it and adds to `commands`.
 */
export class SlotTable<
  Answers extends SentBySlot = SentBySlot,
  Result extends Outcome = Outcome,
  Player extends SlotPlayer = SlotPlayer,
> implements Table {
  readonly commands: Table['commands'] = {};

  protected readonly state = { bonusPoints: 0, bonusCoins: 0 } as Player;
  protected readonly wire: ServerWire<Answers>;
  /** For what happens by itself. Separate from the portal's generator, so that time never changes what is dealt. */
  protected readonly luck: Random;

  private readonly _jackpots: SlotJackpots;
  private readonly _company: SlotCompany;
  private _isRunning = false;

  constructor(
    protected readonly room: GameRoom,
    protected readonly rules: SlotRules<Answers, Result, Player>,
  ) {
    this.wire = rules.wire ?? (slotWire as unknown as ServerWire<Answers>);
    this.luck = new Random(rules.gameId);
    this._jackpots = new SlotJackpots(rules.jackpots);
    this._company = new SlotCompany(room);
    this.commands[this.wire.commands.TURNING] = (player, body) => {
      if (this.wire.keys.TOOL_RESULT in body) throw new Refused('A spin may not name its result');
      this.spin(player, body as unknown as SpinRequest);
    };
  }

  protected get random(): Random {
    return this.room.portal.random;
  }

  /** Sends one of the game's messages by its name. */
  protected send<Name extends keyof Answers>(player: GamePlayer, name: Name, body: Answers[Name]): void {
    player.send(this.wire.commands[name], writeJson(this.wire.messages[name], body) as Body);
  }

  /** Takes the next order that a test has placed under the key "GAME_ID topic". */
  protected takeOrder<Order>(topic: string): Order | undefined {
    return this.room.portal.outcomes.take(`${this.rules.gameId} ${topic}`) as Order | undefined;
  }

  // Joining

  onJoin(player: GamePlayer): void {
    const { series, open } = this.state;
    const state: GameState = {
      c: player.balance,
      ...this._jackpots.stateFor(player.player.vip),
      ...(series && { ifs: series }),
      ...(open && { open: { tr: boardToTexts(open.board), won: open.won, ...open.request } }),
      ...this._bonusFields,
    };
    this.send(player, 'START_GAME', { ...state, ...this.ownState } as Answers['START_GAME']);
    if (this._isRunning) return;
    this._isRunning = true;
    this._growJackpots();
    this._company.start();
  }

  /** The game's own fields of the state. Every open pick belongs here, so that the app can continue it. */
  protected get ownState(): Partial<Answers['START_GAME']> {
    return {};
  }

  onLeave(): void {
    this._isRunning = false;
  }

  /** Sends the balance. It precedes every answer that pays. */
  onBalance(player: GamePlayer): void {
    this.send(player, 'UPDATE_COIN', { c: player.balance });
  }

  private _growJackpots(): void {
    this.room.after(JACKPOT_GROWTH_MS, () => {
      this._jackpots.grow(this.luck);
      this.room.broadcast(this.wire.commands.UPDATE_JACKPOT, { jp: this._jackpots.amounts });
      this._growJackpots();
    });
  }

  // Spins

  /** Spins are refused while this is true. A game adds its own open picks. */
  protected get isPickOpen(): boolean {
    return this.state.due === true && !this.state.open;
  }

  protected spin(player: GamePlayer, sent: SpinRequest): void {
    if (this.isPickOpen) throw new Refused(refusals.bonusIsOpen);
    const order = this.takeSpinOrder(sent);
    if (order === 'refused') throw new Refused('The wheel is being oiled. Please try again.');
    const { state } = this;
    const request = this._betOf(player, sent);
    const meter = this.takeOrder<[points: number, coins: number]>('meter');
    if (meter) [state.bonusPoints, state.bonusCoins] = meter;

    const tier = this._jackpots.tierOf(this.stakeOf(request), player.player.vip);
    const outcome = this._deal(order, request, tier >= 0);
    if (this._isPaid) player.take(this.stakeOf(request));
    state.bet = request;
    const jackpot = outcome.jackpot && tier >= 0 ? this._jackpots.take(tier) : 0;
    const won = winOf(outcome) + jackpot;
    player.pay(won);
    if (outcome.bonus) state.due = true;
    const answer: SpinAnswer = {
      tr: boardToTexts(outcome.board),
      rd: outcome.wins,
      c: won,
      ...(jackpot > 0 && { jpd: { win: jackpot } }),
      ...this._countFreeSpins(outcome, request, won),
      ...(outcome.goesOn && { on: true }),
    };
    const extras = this.rules.extras?.(outcome, state, request);
    if (outcome.goesOn) state.open = { ...outcome, request, won: (state.open?.won ?? 0) + won };
    else delete state.open;
    this.onBalance(player);
    this.send(player, 'TURNING_RESULT', { ...answer, ...this._bonusFields, ...extras } as Answers['TURNING_RESULT']);
  }

  /** What a test has ordered for this spin. Orders that reach over several spins are unfolded in an override. */
  protected takeSpinOrder(_sent: SpinRequest): unknown {
    return this.room.portal.outcomes.take(String(this.rules.gameId));
  }

  /** Free spins and chains cost nothing. */
  private get _isPaid(): boolean {
    return !this.state.series && !this.state.open;
  }

  /** Returns the bet that the spin plays: free spins and chains keep the bet that won them, whatever is sent. */
  private _betOf(player: GamePlayer, sent: SpinRequest): SpinRequest {
    const { series, open } = this.state;
    if (this._isPaid) {
      if (!this.rules.isBet(sent)) throw new Refused('This bet is not offered');
      if (player.balance < this.stakeOf(sent)) throw new Refused(refusals.tooFewCoins);
    }
    const { bm, ddc } = open?.request ?? series ?? sent;
    return { bm, ...(ddc !== undefined && { ddc }) };
  }

  protected stakeOf(request: SpinRequest): number {
    return this.rules.stakeOf?.(request) ?? request.bm;
  }

  /** Deals at random, or what a test has ordered: a case by its name, or the texts of the reels. */
  private _deal(order: unknown, request: SpinRequest, hasJackpot: boolean): Result {
    const { rules, random, state } = this;
    const read = (board: Board): Result => rules.read(board, request, state, random);
    if (Array.isArray(order)) return read(boardFromTexts(order as string[]));
    const wanted = typeof order === 'string' ? rules.cases[order] : undefined;
    if (typeof order === 'string' && !wanted) {
      throw new ImpossibleOrder(`No result "${order}" here, only ${Object.keys(rules.cases).join(', ')}`);
    }
    for (let deals = 0; deals < MOST_DEALS; deals++) {
      const outcome = read(wanted?.deal?.(random) ?? rules.deal(random, state, request));
      if (wanted ? wanted.fits(outcome, winOf(outcome) / this.stakeOf(request)) : hasJackpot || !outcome.jackpot) {
        return outcome;
      }
    }
    throw new ImpossibleOrder(`${rules.gameId} never deals "${String(order)}" from here`);
  }

  // Free spins

  /** Starts or lengthens a series from outside a spin, with the last bet. Returns it for the answer's `ifs`. */
  protected addFreeSpins(count: number): FreeSpinRecord | undefined {
    const { series, bet } = this.state;
    if (count > 0 && bet) this.state.series = { ...NEW_SERIES, ...bet, ...series, left: (series?.left ?? 0) + count };
    return this.state.series;
  }

  private _countFreeSpins({ freeSpins, goesOn }: Outcome, bet: SpinRequest, won: number): Pick<SpinAnswer, 'ifs'> {
    const { series, open } = this.state;
    if (!series && freeSpins === 0) return {};
    const next = series ? nextOf(series, freeSpins, won, open !== undefined) : { ...NEW_SERIES, left: freeSpins };
    if (next.left > 0 || goesOn) this.state.series = { ...next, ...bet };
    else delete this.state.series;
    return { ifs: next };
  }

  // The bonus game

  /** Undefined in games without a meter. */
  protected get meter(): BonusMeter | undefined {
    const { bonusPoints: migpmx } = this.rules;
    return migpmx === undefined ? undefined : { migp: this.state.bonusPoints, migpmx, micoin: this.state.bonusCoins };
  }

  /** Call it first in the handler of the start command. From then on spins are refused until `endBonus`. */
  protected startBonus(): void {
    const { state, meter } = this;
    const isWon = state.due === true || (meter !== undefined && meter.migp >= meter.migpmx);
    if (!isWon || state.open) throw new Refused('The bonus game is not open yet');
    state.due = true;
  }

  /** Pays the bonus game, empties the meter and sends the balance. The game's own answer must follow. */
  protected endBonus(player: GamePlayer, coins: number): void {
    player.pay(coins);
    delete this.state.due;
    this.state.bonusPoints = this.state.bonusCoins = 0;
    this.onBalance(player);
  }

  private get _bonusFields(): Pick<GameState, 'bonus' | 'due'> {
    const { meter } = this;
    return { ...(meter && { bonus: meter }), ...(this.state.due && { due: true }) };
  }
}

const winOf = ({ wins, cash = 0 }: Outcome): number => wins.reduce((sum, { wcoin }) => sum + wcoin, cash);

/** A spin that continues a chain is counted together with the one that began it. */
function nextOf(series: FreeSpinRecord, more: number, won: number, isHeld: boolean): FreeSpinRecord {
  const { left, played, start, free } = series;
  if (isHeld) return { left: left + more, played, start, free, won: free ? series.won + won : 0 };
  return { left: left - 1 + more, played: played + 1, start: false, free: true, won: series.won + won };
}
