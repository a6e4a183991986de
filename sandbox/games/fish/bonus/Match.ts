import { CatchReplies } from '../../../../src/net/protocol/fish/catchReplies.ts';
import { SideGameReplies } from '../../../../src/net/protocol/fish/sideGameReplies.ts';
import { collectBonusOf } from './CollectBonus.ts';
import type { FishPlayer, Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const AWARD = 40_000;
const START_SCORE = 10_000;
/** Time for the announcement to slide in before the countdown and out after it. */
const SLIDE = 0.8;
/** Seconds until the sea is swept for it. */
const SWEEP = 5;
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
    for (const player of table.players) {
      collectBonusOf(table, player).settle();
      this.admit(player);
    }
    this.awaitWave(SWEEP);
    this.later(SLIDE + ready, () => this.play(true));
    this.later(SLIDE + ready + play, () => this.play(false));
    this.later(SLIDE + ready + play + COUNTING, () => this.end());
    this.later(SLIDE + ready + play + COUNTING + shown + 2 * SLIDE, () => {
      table.match = undefined;
      this.awaitWave(0);
      onEnd(this.winners);
    });
  }

  /** In a tournament also somebody who comes before it begins. */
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

  earn(player: Seated, points: number): void {
    this.scores.set(player, this.scoreOf(player) + points);
  }

  stop(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.table.match = undefined;
  }

  /** The players' apps take their bullets out of the water. */
  private play(isPlaying: boolean): void {
    this.isPlaying = isPlaying;
    for (const player of this.table.players) if (this.has(player)) player.stakes.clear();
  }

  /** A tournament keeps its sea. */
  private awaitWave(seconds: number): void {
    if (!this.table.isTournament) this.table.sea.awaitWave(seconds);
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
