import { CatchReplies } from '../../../../src/net/protocol/fish/catchReplies.ts';
import { SideGameReplies } from '../../../../src/net/protocol/fish/sideGameReplies.ts';
import type { FishPlayer, Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import type { SeaFish } from '../Sea.ts';

const AWARD = 40_000;
const START_SCORE = 10_000;
/** Time for the announcement to slide in before the countdown and out after it. */
const SLIDE = 0.8;
/** Seconds until the result is known. */
const COUNTING = 3;

/** Seconds: until it starts, in which all shoot, and in which the result is shown. */
export interface MatchTimes {
  ready: number;
  play: number;
  shown: number;
}

/** All players at a table shoot for points, without touching their coins. */
export class Match {
  isPlaying = false;
  private readonly scores = new Map<Seated, number>();
  private readonly timers: NodeJS.Timeout[] = [];
  private readonly startsAt: number;

  constructor(
    private readonly table: FishTable,
    private readonly times: MatchTimes,
    private readonly award = AWARD,
    /** When the result has been shown. */
    onEnd: (winners: Seated[]) => void = () => undefined,
  ) {
    const { ready, play, shown } = times;
    this.startsAt = Date.now() + ready * 1000;
    for (const player of table.players) this.admit(player);
    this.later(SLIDE + ready, () => (this.isPlaying = true));
    this.later(SLIDE + ready + play, () => (this.isPlaying = false));
    this.later(SLIDE + ready + play + COUNTING, () => this.end());
    this.later(SLIDE + ready + play + COUNTING + shown + 2 * SLIDE, () => {
      table.match = undefined;
      onEnd(this.winners);
    });
  }

  /** Also somebody who comes before it begins. */
  admit(player: FishPlayer): void {
    if (this.isPlaying) return;
    for (const one of this.table.seated) this.scores.set(one, START_SCORE);
    player.tell(SideGameReplies.startMatch, {
      awardType: 3,
      award: this.award,
      startScore: START_SCORE,
      timeReady: Math.max(1000, this.startsAt - Date.now()),
      timePlay: this.times.play * 1000,
      players: this.table.seated.map(({ id, name }) => ({ userId: id, name })),
    });
  }

  has(player: Seated): boolean {
    return this.scores.has(player);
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

  /** Twice the kill chance of normal play, or a player who never shoots would win. */
  hit(fish: SeaFish, power: number): number | undefined {
    const { sea } = this.table;
    return sea.hit(fish, power) ?? sea.hit(fish, power);
  }

  earn(player: Seated, points: number): void {
    this.scores.set(player, this.scoreOf(player) + points);
  }

  stop(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.table.match = undefined;
  }

  private get players(): Seated[] {
    return this.table.seated.filter((player) => this.has(player));
  }

  private get winners(): Seated[] {
    const { players } = this;
    const best = Math.max(...players.map((player) => this.scoreOf(player)));
    return players.filter((player) => this.scoreOf(player) === best);
  }

  private end(): void {
    const { table, times, award, winners } = this;
    const players = this.players.map((player) => {
      const { id: userId, name, coins: money } = player;
      const isWin = winners.includes(player);
      if (isWin) player.pay(award);
      return { userId, name, score: this.scoreOf(player), isWin: Number(isWin), money };
    });
    table.tellAll(SideGameReplies.endMatch, { timeShown: times.shown * 1000, award, players });
    // Whoever came in the middle doesn't see the result.
    for (const player of table.players.filter((one) => !this.has(one))) {
      for (const { id: userId, coins: money } of winners)
        player.tell(CatchReplies.money, { userId, money, message: '' });
    }
  }

  private later(seconds: number, action: () => void): void {
    this.timers.push(setTimeout(action, seconds * 1000).unref());
  }
}
