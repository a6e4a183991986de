import { SideGameReplies } from '../../../src/net/protocol/fish/sideGameReplies.ts';
import type { Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const AWARD = 40_000;
const START_SCORE = 10_000;
const SHOWN = 8;
/** The news come down before the countdown starts, and go away after it. */
const SLIDE = 0.8;
/** Seconds until the result is known. */
const COUNTING = 3;

/** All players at a table shoot for points, without touching their coins. */
export class Match {
  isPlaying = false;
  private readonly scores = new Map<Seated, number>();
  private readonly timers: NodeJS.Timeout[] = [];

  constructor(
    private readonly table: FishTable,
    ready: number,
    play: number,
  ) {
    for (const player of table.seated) this.scores.set(player, START_SCORE);
    const players = table.seated.map(({ id, name }) => ({ userId: id, name }));
    const times = { timeReady: ready * 1000, timePlay: play * 1000 };
    table.tellAll(SideGameReplies.startMatch, {
      awardType: 3,
      award: AWARD,
      startScore: START_SCORE,
      ...times,
      players,
    });
    this.later(SLIDE + ready, () => (this.isPlaying = true));
    this.later(SLIDE + ready + play, () => (this.isPlaying = false));
    this.later(SLIDE + ready + play + COUNTING, () => this.end());
    this.later(SLIDE + ready + play + COUNTING + SHOWN + 2 * SLIDE, () => (table.match = undefined));
  }

  scoreOf(player: Seated): number {
    return this.scores.get(player) ?? 0;
  }

  /** False when the points aren't enough. */
  shoot(player: Seated, power: number): boolean {
    const score = this.scoreOf(player) - power;
    if (!this.isPlaying || score < 0) return false;
    this.scores.set(player, score);
    return true;
  }

  earn(player: Seated, points: number): void {
    this.scores.set(player, this.scoreOf(player) + points);
  }

  stop(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.table.match = undefined;
  }

  private end(): void {
    const { table } = this;
    const best = Math.max(...table.seated.map((player) => this.scoreOf(player)));
    const players = table.seated.map((player) => {
      const { id: userId, name, coins: money } = player;
      const isWin = this.scoreOf(player) === best;
      if (isWin) player.pay(AWARD);
      return { userId, name, score: this.scoreOf(player), isWin: Number(isWin), money };
    });
    table.tellAll(SideGameReplies.endMatch, { timeShown: SHOWN * 1000, award: AWARD, players });
  }

  private later(seconds: number, action: () => void): void {
    this.timers.push(setTimeout(action, seconds * 1000).unref());
  }
}
