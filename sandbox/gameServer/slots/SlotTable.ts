import { jackpotNames, SlotCommand } from '../../../src/net/protocol/slots.ts';
import type { FreeSpinRecord, GameState, SpinAnswer, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { boardFromTexts, boardToTexts } from '../../../src/rules/slots/board.ts';
import type { Random } from '../../Random.ts';
import { Refused } from '../Game.ts';
import type { Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { SlotCompany } from './SlotCompany.ts';
import type { Outcome, SlotPlayer, SlotRules } from './SlotRules.ts';

const mostDeals = 200_000;
const jackpotsGrowEvery = 4000;

/** The server's side of a slot: takes the stake, deals, pays, and keeps count of free spins. */
export class SlotTable implements Table {
  protected readonly state: SlotPlayer = { bonusPoints: 0, bonusCoins: 0 };
  private readonly jackpots: number[];
  private readonly company: SlotCompany;
  private isRunning = false;

  readonly commands: Table['commands'] = {
    [SlotCommand.TURNING]: (player, body) => this.spin(player, body as unknown as SpinRequest),
  };

  constructor(
    protected readonly room: GameRoom,
    protected readonly rules: SlotRules,
  ) {
    this.jackpots = [...rules.jackpots.amounts];
    this.company = new SlotCompany(room);
  }

  onJoin(player: GamePlayer): void {
    const { series, open } = this.state;
    const { levels } = this.rules.jackpots;
    const state: GameState = {
      c: player.balance,
      jpc: [...this.rules.jackpots.stakes],
      jp: this.jackpots,
      ...(levels && { jpl: locksOf(levels, player.player.vip) }),
      ...(series && { ifs: series }),
      ...(open && { open: { tr: boardToTexts(open.board), ...open.request } }),
      ...this.ownState,
    };
    player.send(SlotCommand.START_GAME, { ...state });
    if (this.isRunning) return;
    this.isRunning = true;
    this.growJackpots();
    this.company.start();
  }

  /** What only some games have. */
  protected get ownState(): Partial<GameState> {
    return {};
  }

  onLeave(): void {
    this.isRunning = false;
  }

  private growJackpots(): void {
    this.room.after(jackpotsGrowEvery, () => {
      this.jackpots.forEach((amount, tier) => (this.jackpots[tier] = amount + this.random.between(1, 50 * (tier + 1))));
      this.room.broadcast(SlotCommand.UPDATE_JACKPOT, { jp: this.jackpots });
      this.growJackpots();
    });
  }

  protected get random(): Random {
    return this.room.portal.random;
  }

  protected spin(player: GamePlayer, sent: SpinRequest): void {
    const order = this.room.portal.outcomes.take(String(this.rules.gameId));
    if (order === 'refused') throw new Refused('The wheel is being oiled. Please try again.');
    const { series, open } = this.state;
    const { bm, ddc } = open?.request ?? series ?? sent;
    const request = { bm, ...(ddc !== undefined && { ddc }) };
    const isPaid = !series && !open;
    if (isPaid && !this.rules.isBet(sent)) throw new Refused('This bet is not offered');
    if (isPaid && !player.take(this.stakeOf(sent))) throw new Refused('Not enough coins');

    const outcome = this.deal(order, request);
    const jackpot = outcome.jackpot ? this.takeJackpot(this.stakeOf(request)) : undefined;
    const won = outcome.wins.reduce((sum, { wcoin }) => sum + wcoin, 0) + (jackpot ?? 0);
    player.pay(won);
    const answer: SpinAnswer = {
      tr: boardToTexts(outcome.board),
      rd: outcome.wins,
      c: won,
      ...(jackpot !== undefined && { jpd: { win: jackpot } }),
      ...this.countFreeSpins(outcome, request, won),
      ...(open && { held: true }),
      ...(outcome.goesOn && { on: true }),
      ...this.rules.extras?.(outcome, this.state),
    };
    if (outcome.goesOn) this.state.open = { ...outcome, request };
    else delete this.state.open;
    player.send(SlotCommand.UPDATE_COIN, { c: player.balance });
    player.send(SlotCommand.TURNING_RESULT, { ...answer });
  }

  private stakeOf(request: SpinRequest): number {
    return this.rules.stakeOf?.(request) ?? request.bm;
  }

  /** The ordered result, by its name or as the texts of its reels; else whatever chance brings. */
  private deal(order: unknown, request: SpinRequest): Outcome {
    const { rules, random, state } = this;
    const read = (board: Outcome['board']): Outcome => rules.read(board, request, state);
    if (Array.isArray(order)) return read(boardFromTexts(order as string[]));
    if (typeof order !== 'string') return read(rules.deal(random, state, request));
    const wanted = rules.cases[order];
    if (!wanted) throw new Error(`No result "${order}" here, only ${Object.keys(rules.cases).join(', ')}`);
    for (let deals = 0; deals < mostDeals; deals++) {
      const outcome = read(wanted.deal?.(random) ?? rules.deal(random, state, request));
      const won = outcome.wins.reduce((sum, { wcoin }) => sum + wcoin, 0);
      if (wanted.fits(outcome, won / this.stakeOf(request))) return outcome;
    }
    throw new Error(`${rules.gameId} never deals "${order}"`);
  }

  /** The highest jackpot that the stake reaches. */
  private takeJackpot(stake: number): number {
    const { stakes, amounts } = this.rules.jackpots;
    const tier = stakes.findLastIndex((from) => stake >= from);
    if (tier < 0) return 0;
    const won = this.jackpots[tier]!;
    this.jackpots[tier] = amounts[tier]!;
    return won;
  }

  private countFreeSpins({ freeSpins, goesOn }: Outcome, bet: SpinRequest, won: number): Pick<SpinAnswer, 'ifs'> {
    const { series, open } = this.state;
    if (!series && freeSpins === 0) return {};
    const next = series ? nextOf(series, freeSpins, won, open !== undefined) : { ...firstOf, left: freeSpins };
    if (next.left > 0 || goesOn) this.state.series = { ...next, ...bet };
    else delete this.state.series;
    return { ifs: next };
  }
}

const locksOf = (levels: readonly number[], vip: number): GameState['jpl'] =>
  Object.fromEntries(
    jackpotNames.map((name, tier) => [name, { Level: levels[tier]!, Enable: vip >= levels[tier]! }]),
  ) as GameState['jpl'];

const firstOf: FreeSpinRecord = { left: 0, played: 0, start: true, free: false, won: 0 };

/** A spin that belongs to the one before is counted with it. */
function nextOf(series: FreeSpinRecord, more: number, won: number, isHeld: boolean): FreeSpinRecord {
  const { left, played, start, free } = series;
  if (isHeld) return { left: left + more, played, start, free, won: free ? series.won + won : 0 };
  return { left: left - 1 + more, played: played + 1, start: false, free: true, won: series.won + won };
}
