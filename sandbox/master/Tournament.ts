import { MasterReplies } from '../../src/net/protocol/masterMessages.ts';
import type { MatchTimes } from '../games/fish/bonus/Match.ts';
import { fishRooms } from '../games/fish/fishRooms.ts';
import type { Portal } from '../Portal.ts';
import { fishServer } from './fishServer.ts';
import { push } from './signedIn.ts';

interface TournamentTimes extends MatchTimes {
  /** Seconds from the invitation to the beginning. */
  join: number;
}

/** By the kind of room. */
export const tournamentPrizes: Record<number, number> = { 1: 50_000, 4: 500_000 };

const KINDS = [1, 4];
/** All shoot with the weakest gun. */
const POWER = fishRooms.RoomThuong.minPower!;
/** The best seat is for the player. */
const MOST_OTHERS = 3;
const TOURNAMENT_NAMES = 2000;

const USUAL_TIMES: TournamentTimes = { join: 60, ready: 10, play: 45, shown: 8 };
/** Minutes. */
const FIRST = 5;
const EVERY = 15;

const tournaments = new WeakMap<Portal, Tournament>();

/** Invites everybody, lists who registers, and calls them to the table when it begins. */
export class Tournament {
  times = USUAL_TIMES;
  private _count = 0;
  private _beginsAt = 0;
  private readonly _registered = new Map<number, number>();
  /** Simulated players by the kind of room. */
  private readonly _others = new Map<number, number>();
  private _timers: NodeJS.Timeout[] = [];

  private constructor(private readonly _portal: Portal) {}

  static of(portal: Portal): Tournament {
    const known = tournaments.get(portal) ?? new Tournament(portal);
    tournaments.set(portal, known);
    return known;
  }

  /** For manual play, where no test orders a tournament. */
  holdRegularly(): void {
    setTimeout(() => {
      this.announce();
      setInterval(() => this.announce(), EVERY * 60_000).unref();
    }, FIRST * 60_000).unref();
  }

  announce(times: Partial<TournamentTimes> = {}): void {
    this.cancel();
    this.times = { ...USUAL_TIMES, ...times };
    this._count++;
    this._beginsAt = Date.now() + this.times.join * 1000;
    this.invite();
    for (let i = 1; i <= KINDS.length * MOST_OTHERS; i++) {
      this._later((this.times.join * i) / 8, () => this._join(KINDS[i % KINDS.length]!));
    }
    this._later(this.times.join, () => this.begin());
  }

  /** Notifies everybody, or one player who signs in meanwhile; once it has begun, only who has registered for it. */
  invite(userId?: number): void {
    const { _secondsLeft: seconds, _name: tournament } = this;
    if (seconds <= 0) {
      if (userId === undefined || !this._registered.has(userId)) return;
      this._accept(userId);
      this._call(userId);
      return;
    }
    const [prize, vipPrize] = KINDS.map((kind) => tournamentPrizes[kind]!) as [number, number];
    const figures = { tournament, power: POWER, vipPower: POWER, prize, vipPrize, seconds };
    push(this._portal, userId, MasterReplies.tournamentOpen, figures);
    if (userId !== undefined && this._registered.has(userId)) this._accept(userId);
    for (const kind of KINDS) this._tellCounts(kind);
  }

  /** A request that is too late, or has too low a balance, gets no answer. */
  register(userId: number, tournament: string, kind: number): void {
    const room = Object.values(fishRooms).find(({ kindId }) => kindId === kind);
    const isWelcome = KINDS.includes(kind) && this._portal.masterBalance(userId) >= (room?.minCoinPlay ?? 0);
    if (!isWelcome || tournament !== this._name || this._secondsLeft <= 0) return;
    this._registered.set(userId, kind);
    this._accept(userId);
    this._tellCounts(kind);
  }

  /** Calls those who have registered to their tables. */
  begin(): void {
    for (const userId of this._registered.keys()) this._call(userId);
    this._later(this.times.ready + this.times.play, () => this.cancel());
  }

  cancel(): void {
    for (const timer of this._timers.splice(0)) clearTimeout(timer);
    this._registered.clear();
    this._others.clear();
    this._beginsAt = 0;
  }

  private get _name(): string {
    return `T${this._count}`;
  }

  private get _secondsLeft(): number {
    return Math.ceil((this._beginsAt - Date.now()) / 1000);
  }

  private _accept(userId: number): void {
    push(this._portal, userId, MasterReplies.tournamentAccepted, { seconds: Math.max(0, this._secondsLeft) });
  }

  private _call(userId: number): void {
    const kind = this._registered.get(userId)!;
    const room = { ...fishServer(this._portal, kind), nameID: TOURNAMENT_NAMES + kind, tournament: true };
    push(this._portal, userId, MasterReplies.tournamentServer, room);
  }

  private _join(kind: number): void {
    this._others.set(kind, (this._others.get(kind) ?? 0) + 1);
    this._tellCounts(kind);
  }

  private _tellCounts(kind: number): void {
    const here = (room: number): number => {
      const people = [...this._registered.values()].filter((chosen) => chosen === room);
      return people.length + (this._others.get(room) ?? 0);
    };
    push(this._portal, undefined, MasterReplies.tournamentPlaying, { users: here(kind), kind });
    for (const [userId, chosen] of this._registered) {
      push(this._portal, userId, MasterReplies.tournamentWaiting, { users: here(chosen) });
    }
  }

  private _later(seconds: number, action: () => void): void {
    this._timers.push(setTimeout(action, seconds * 1000).unref());
  }
}
