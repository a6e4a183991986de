import { SlotCommand } from '../../../src/net/protocol/slots.ts';
import type { SpinAnswer, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { Outcomes } from '../../Outcomes.ts';
import { Random } from '../../Random.ts';
import type { Body, Game, Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';

export interface Evening {
  /** Coins that came back for each coin staked: all of them, and the parts of it. */
  payback: number;
  parts: { spins: number; freeSpins: number; jackpots: number; bonus: number };
  /** How often a paid spin won anything, and how often more than its stake. */
  hits: number;
  gains: number;
  /** Spins from one series of free spins to the next, and between two bonus games. */
  spinsToSeries: number;
  spinsToBonus: number;
  /** Of a round's win in stakes: the standard deviation, and the highest. */
  spread: number;
  best: number;
}

/** Plays a slot alone, as a player who never changes the bet and opens each bonus game at once. */
export function playSlot(game: Game, request: SpinRequest, stake: number, spins: number, seed = 1): Evening {
  const random = new Random(seed);
  const room = { portal: { random, outcomes: new Outcomes() }, broadcast() {}, after() {} } as unknown as GameRoom;
  const table: Table = game.open(room);
  const parts = { spins: 0, freeSpins: 0, jackpots: 0, bonus: 0 };
  let won = 0;
  let isPaid = false;
  let answer = {} as SpinAnswer;
  let isBonusOver = false;
  const player = {
    balance: 0,
    take: () => (isPaid = true),
    pay: (coins: number) => (won += coins),
    send(command: number, body: Body) {
      if (command === SlotCommand.TURNING_RESULT) answer = body as unknown as SpinAnswer;
      if (command === SlotCommand.CHOOSE_BONUS_ITEMS_INDEX) isBonusOver = 'end' in body;
    },
  } as unknown as GamePlayer;
  const send = (command: number, body: object): void => table.commands[command]?.(player, body as Body);

  const rounds: number[] = [];
  let [hits, gains, series, bonusGames, round] = [0, 0, 0, 0, 0];
  for (let paid = 0; paid <= spins;) {
    [won, isPaid] = [0, false];
    send(SlotCommand.TURNING, request);
    if (isPaid) {
      if (paid++ > 0) rounds.push(round / stake);
      round = 0;
      if (won > 0) hits++;
      if (won > stake) gains++;
    }
    const jackpot = answer.jpd?.win ?? 0;
    parts.jackpots += jackpot;
    parts[isPaid || !answer.ifs?.free ? 'spins' : 'freeSpins'] += won - jackpot;
    if (answer.ifs?.start) series++;
    round += won;
    const { migp = 0, migpmx = 1 } = answer.bonus ?? {};
    if (migp < migpmx) continue;
    bonusGames++;
    [won, isBonusOver] = [0, false];
    send(SlotCommand.START_MINI_GAME, {});
    for (let itx = 0; !isBonusOver; itx++) send(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX, { itx });
    parts.bonus += won;
    round += won;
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
