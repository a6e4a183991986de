import { SlotCommand } from '../../src/net/protocol/slots.ts';
import type { SpinAnswer, SpinRequest } from '../../src/net/protocol/slots.ts';
import { Outcomes } from '../../sandbox/Outcomes.ts';
import { Random } from '../../sandbox/Random.ts';
import type { Body, Game } from '../../sandbox/gameServer/Game.ts';
import type { GamePlayer } from '../../sandbox/gameServer/GamePlayer.ts';
import type { GameRoom } from '../../sandbox/gameServer/GameRoom.ts';

export interface Simulation {
  /** Coins won for each coin staked: in all, and by source. */
  payback: number;
  parts: { spins: number; freeSpins: number; jackpots: number; bonus: number };
  /** The share of paid spins that won anything, and of those that won more than their stake. */
  hits: number;
  gains: number;
  /** The mean number of paid spins between two series of free spins, and between two bonus games. */
  spinsToSeries: number;
  spinsToBonus: number;
  /** The standard deviation and the maximum of a round's win, in stakes. */
  spread: number;
  best: number;
}

/** Sends a command to the table and returns the last message that it answered with. */
export type Ask = <Answer = Body>(command: number, body?: object) => Answer;

/** Runs after every spin, and makes all picks that its answer requires. */
export type Picker = (answer: SpinAnswer, ask: Ask, random: Random) => void;

export const isBonusDue = ({ due, on, bonus }: SpinAnswer): boolean =>
  !on && (due === true || (bonus !== undefined && bonus.migp >= bonus.migpmx));

/** Starts a bonus game that is due, and picks 0, 1, 2 … until an answer has "end". */
export const pickInOrder: Picker = (answer, ask) => {
  if (!isBonusDue(answer)) return;
  ask(SlotCommand.START_MINI_GAME);
  let itx = 0;
  while (!('end' in ask(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX, { itx }))) itx++;
};

/** Simulates a player of the highest VIP level who never changes the bet. */
export function playSlot(
  game: Game,
  request: SpinRequest,
  stake: number,
  spins: number,
  { pick = pickInOrder, seed = 1 }: { pick?: Picker | undefined; seed?: number } = {},
): Simulation {
  const random = new Random(seed);
  const seat = new Seat(game, random);
  const parts = { spins: 0, freeSpins: 0, jackpots: 0, bonus: 0 };
  /** The win of each paid spin with all that followed from it, in stakes. */
  const rounds: number[] = [];
  let [hits, gains, series, bonusGames] = [0, 0, 0, 0];
  for (;;) {
    const answer = seat.ask<SpinAnswer>(SlotCommand.TURNING, request);
    const { won, isPaid } = seat.settle();
    if (isPaid && rounds.length === spins) break;
    if (isPaid) rounds.push(0);
    if (isPaid && won > 0) hits++;
    if (isPaid && won > stake) gains++;
    if (answer.ifs?.start && !answer.on) series++;
    const jackpot = answer.jpd?.win ?? 0;
    parts.jackpots += jackpot;
    parts[answer.ifs?.free ? 'freeSpins' : 'spins'] += won - jackpot;

    pick(answer, seat.ask, random);
    const bonus = seat.settle().won;
    if (bonus > 0) bonusGames++;
    parts.bonus += bonus;
    rounds[rounds.length - 1]! += (won + bonus) / stake;
  }
  const mean = rounds.reduce((sum, ratio) => sum + ratio, 0) / spins;
  const share = (coins: number): number => coins / spins / stake;
  return {
    payback: mean,
    parts: {
      spins: share(parts.spins),
      freeSpins: share(parts.freeSpins),
      jackpots: share(parts.jackpots),
      bonus: share(parts.bonus),
    },
    hits: hits / spins,
    gains: gains / spins,
    spinsToSeries: spins / series,
    spinsToBonus: spins / bonusGames,
    spread: Math.sqrt(rounds.reduce((sum, ratio) => sum + (ratio - mean) ** 2, 0) / spins),
    best: rounds.reduce((best, ratio) => Math.max(best, ratio), 0),
  };
}

/** A table with one player, without portal, wallet or socket. */
class Seat {
  private _won = 0;
  private _isPaid = false;
  private _answer: Body = {};
  readonly ask: Ask;

  constructor(game: Game, random: Random) {
    const room = { portal: { random, outcomes: new Outcomes() }, broadcast() {}, after() {} } as unknown as GameRoom;
    const table = game.open(room);
    const player = {
      player: { vip: Infinity },
      balance: Infinity,
      take: () => (this._isPaid = true),
      pay: (coins: number) => (this._won += coins),
      send: (command: number, body: Body) => {
        if (command !== SlotCommand.UPDATE_COIN && command !== SlotCommand.HOUR_GOLD) this._answer = body;
      },
    } as unknown as GamePlayer;
    this.ask = <Answer>(command: number, body: object = {}) => {
      table.commands[command]?.(player, body as Body);
      return this._answer as Answer;
    };
  }

  /** What was won since the last call, and whether a stake was taken. */
  settle(): { won: number; isPaid: boolean } {
    const result = { won: this._won, isPaid: this._isPaid };
    [this._won, this._isPaid] = [0, false];
    return result;
  }
}
