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
  private readonly _scores = new Map<Seated, number>();
  private readonly _timers: NodeJS.Timeout[] = [];
  private readonly _startsAt: number;
  private readonly _endsAt: number;

  constructor(
    private readonly _table: FishTable,
    private readonly _times: MatchTimes,
    private readonly _award = AWARD,
    /** When the result has been shown. */
    onEnd: (winners: Seated[]) => void = () => undefined,
  ) {
    const { ready, play, shown } = _times;
    this._startsAt = Date.now() + ready * 1000;
    this._endsAt = this._startsAt + (SLIDE + play) * 1000;
    for (const player of _table.players) {
      collectBonusOf(_table, player).settle();
      this.admit(player);
    }
    this._awaitWave(SWEEP);
    this._later(SLIDE + ready, () => this._play(true));
    this._later(SLIDE + ready + play, () => this._play(false));
    this._later(SLIDE + ready + play + COUNTING, () => this._end());
    this._later(SLIDE + ready + play + COUNTING + shown + 2 * SLIDE, () => {
      _table.match = undefined;
      this._awaitWave(0);
      onEnd(this._winners);
    });
  }

  /** In a tournament also somebody who comes late, or comes back. */
  admit(player: FishPlayer): void {
    for (const one of this._table.seated) if (!this.has(one)) this._scores.set(one, this._lastScore(one.id));
    const timeReady = Math.max(1000, this._startsAt - Date.now());
    player.tell(SideGameReplies.startMatch, {
      awardType: 3,
      award: this._award,
      startScore: this.scoreOf(player),
      timeReady,
      timePlay: Math.max(1000, this._endsAt - SLIDE * 1000 - Date.now() - timeReady),
      players: this._table.seated.map(({ id, name }) => ({ userId: id, name })),
    });
  }

  has(player: Seated): boolean {
    return this._scores.has(player);
  }

  scoreOf(player: Seated): number {
    return this._scores.get(player) ?? 0;
  }

  /** False when the points aren't enough. */
  shoot(player: Seated, power: number): boolean {
    const score = this.scoreOf(player) - power;
    if (!this.isPlaying || score < 0) return false;
    this._scores.set(player, score);
    return true;
  }

  earn(player: Seated, points: number): void {
    this._scores.set(player, this.scoreOf(player) + points);
  }

  get isOver(): boolean {
    return Date.now() > this._endsAt;
  }

  stop(): void {
    for (const timer of this._timers) clearTimeout(timer);
    this._table.match = undefined;
  }

  /** The players' apps take their bullets out of the water. */
  private _play(isPlaying: boolean): void {
    this.isPlaying = isPlaying;
    for (const player of this._table.players) if (this.has(player)) player.stakes.clear();
  }

  /** Before the player's connection was lost. */
  private _lastScore(id: number): number {
    return [...this._scores].find(([player]) => player.id === id)?.[1] ?? START_SCORE;
  }

  /** A tournament keeps its sea. */
  private _awaitWave(seconds: number): void {
    if (!this._table.isTournament) this._table.sea.awaitWave(seconds);
  }

  private get _players(): Seated[] {
    return this._table.seated.filter((player) => this.has(player));
  }

  private get _winners(): Seated[] {
    const { _players: players } = this;
    const best = Math.max(...players.map((player) => this.scoreOf(player)));
    return players.filter((player) => this.scoreOf(player) === best);
  }

  private _end(): void {
    const { _table: table, _times: times, _award: award, _winners: winners } = this;
    const players = this._players.map((player) => {
      const { id: userId, name, coins: money } = player;
      const isWin = winners.includes(player);
      if (isWin) player.pay(award);
      return { userId, name, score: this.scoreOf(player), isWin: Number(isWin), money };
    });
    table.tellAll(SideGameReplies.endMatch, { timeShown: times.shown * 1000, award, players });
  }

  private _later(seconds: number, action: () => void): void {
    this._timers.push(setTimeout(action, seconds * 1000).unref());
  }
}
