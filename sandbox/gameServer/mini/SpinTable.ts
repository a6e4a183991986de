import { MiniRequests, SpinEvents } from '../../../src/net/protocol/miniGames.ts';
import type { MiniMessage, PastSpin } from '../../../src/net/protocol/miniGames.ts';
import type { Random } from '../../Random.ts';
import { Refused } from '../Game.ts';
import type { Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { refusals } from '../refusals.ts';
import { command, send, sendBalance } from './miniWire.ts';
import { Ranking } from './Ranking.ts';

/** Each bet has a jackpot of its own. */
export const MINI_BETS = [100, 1000, 10_000];

/** The part of each stake that goes into the jackpot. */
const JACKPOT_SHARE = 0.02;
/** What a jackpot starts from, in bets. */
const JACKPOT_SEED = 5000;
/** Milliseconds. A jackpot that is emptied at once would give the result away before the reels have stopped. */
const JACKPOT_NEWS_DELAY = 3500;
const FIRST_MATCH_ID = 70_001;
const KEPT_SPINS = 40;

/** The outcome that makes the server ignore a spin. */
const UNANSWERED = 'unanswered';

export interface SpinRules<Request extends { bet: number }, Shown> {
  request: MiniMessage<Request, unknown>;
  result: MiniMessage<unknown, Shown>;
  /** Throws `Refused` for a request that the game doesn't take. */
  stakeOf(request: Request): number;
  /** A fair result, or the ordered one. `times` is the win in bets, without the jackpot. */
  deal(request: Request, random: Random, order: unknown): { shown: Shown; times: number; isJackpot: boolean };
}

/** The server of a mini game in which everybody spins alone, for jackpots that all share. */
export class SpinTable<Request extends { bet: number }, Shown extends object> implements Table {
  readonly commands: Table['commands'];
  readonly onBalance = sendBalance;

  private readonly _jackpots = MINI_BETS.map((bet) => bet * JACKPOT_SEED);
  private readonly _ranking = new Ranking();
  /** By user id, the newest first. */
  private readonly _history = new Map<number, PastSpin[]>();

  constructor(
    private readonly _room: GameRoom,
    private readonly _rules: SpinRules<Request, Shown>,
  ) {
    _room.matchId = FIRST_MATCH_ID;
    this.commands = {
      ...command(_rules.request, (player, request) => this._spin(player, request)),
      ...command(MiniRequests.history, (player) => send(player, SpinEvents.history, { list: this._spinsOf(player) })),
      ...this._ranking.commands,
    };
  }

  onJoin(player: GamePlayer): void {
    send(player, SpinEvents.jackpotBets, { list: MINI_BETS });
    this._sendJackpots(player);
  }

  private _spin(player: GamePlayer, request: Request): void {
    const { _room: room, _rules: rules } = this;
    const tier = MINI_BETS.indexOf(request.bet);
    if (tier < 0) throw new Refused('There is no such bet');
    const stake = rules.stakeOf(request);
    if (stake > player.balance) throw new Refused(refusals.tooFewCoins);
    const order = room.portal.outcomes.take(String(room.game.id));
    if (order === UNANSWERED) return;
    const { shown, times, isJackpot } = rules.deal(request, room.portal.random, order);
    player.take(stake);
    this._jackpots[tier]! += Math.floor(stake * JACKPOT_SHARE);
    const coinWin = Math.floor(times * request.bet) + (isJackpot ? this._takeJackpot(tier) : 0);
    const matchId = room.matchId++;
    player.pay(coinWin);
    this._ranking.add(player.player.displayName, coinWin);
    this._history.set(player.id, [{ matchId, stake, coinWin }, ...this._spinsOf(player)].slice(0, KEPT_SPINS));
    send(player, rules.result, { ...shown, coinWin, matchId });
    const announce = (): void => room.players.forEach((other) => this._sendJackpots(other));
    if (isJackpot) room.after(JACKPOT_NEWS_DELAY, announce);
    else announce();
  }

  private _takeJackpot(tier: number): number {
    const amount = this._jackpots[tier]!;
    this._jackpots[tier] = MINI_BETS[tier]! * JACKPOT_SEED;
    return amount;
  }

  private _spinsOf({ id }: GamePlayer): PastSpin[] {
    return this._history.get(id) ?? [];
  }

  private _sendJackpots(player: GamePlayer): void {
    send(player, SpinEvents.jackpotAmounts, { list: this._jackpots });
  }
}
