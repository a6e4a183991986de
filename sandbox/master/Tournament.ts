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
  private count = 0;
  private beginsAt = 0;
  private readonly registered = new Map<number, number>();
  /** Simulated players by the kind of room. */
  private readonly others = new Map<number, number>();
  private timers: NodeJS.Timeout[] = [];

  private constructor(private readonly portal: Portal) {}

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
    this.count++;
    this.beginsAt = Date.now() + this.times.join * 1000;
    this.invite();
    for (let i = 1; i <= KINDS.length * MOST_OTHERS; i++) {
      this.later((this.times.join * i) / 8, () => this.join(KINDS[i % KINDS.length]!));
    }
    this.later(this.times.join, () => this.begin());
  }

  /** Notifies everybody, or one player who signs in meanwhile. */
  invite(userId?: number): void {
    const { secondsLeft: seconds, name: tournament } = this;
    if (seconds <= 0) return;
    const [prize, vipPrize] = KINDS.map((kind) => tournamentPrizes[kind]!) as [number, number];
    const figures = { tournament, power: POWER, vipPower: POWER, prize, vipPrize, seconds };
    push(this.portal, userId, MasterReplies.tournamentOpen, figures);
    for (const kind of KINDS) this.tellCounts(kind);
  }

  /** A request that is too late, or has too low a balance, gets no answer. */
  register(userId: number, tournament: string, kind: number): void {
    const room = Object.values(fishRooms).find(({ kindId }) => kindId === kind);
    const isWelcome = KINDS.includes(kind) && this.portal.masterBalance(userId) >= (room?.minCoinPlay ?? 0);
    if (!isWelcome || tournament !== this.name || this.secondsLeft <= 0) return;
    this.registered.set(userId, kind);
    push(this.portal, userId, MasterReplies.tournamentAccepted, { seconds: this.secondsLeft });
    this.tellCounts(kind);
  }

  /** Calls those who have registered to their tables. */
  begin(): void {
    for (const [userId, kind] of this.registered) {
      const room = { ...fishServer(this.portal, kind), nameID: TOURNAMENT_NAMES + kind, tournament: true };
      push(this.portal, userId, MasterReplies.tournamentServer, room);
    }
    this.cancel();
  }

  cancel(): void {
    for (const timer of this.timers.splice(0)) clearTimeout(timer);
    this.registered.clear();
    this.others.clear();
    this.beginsAt = 0;
  }

  private get name(): string {
    return `T${this.count}`;
  }

  private get secondsLeft(): number {
    return Math.ceil((this.beginsAt - Date.now()) / 1000);
  }

  private join(kind: number): void {
    this.others.set(kind, (this.others.get(kind) ?? 0) + 1);
    this.tellCounts(kind);
  }

  private tellCounts(kind: number): void {
    const here = (room: number): number => {
      const people = [...this.registered.values()].filter((chosen) => chosen === room);
      return people.length + (this.others.get(room) ?? 0);
    };
    push(this.portal, undefined, MasterReplies.tournamentPlaying, { users: here(kind), kind });
    for (const [userId, chosen] of this.registered) {
      push(this.portal, userId, MasterReplies.tournamentWaiting, { users: here(chosen) });
    }
  }

  private later(seconds: number, action: () => void): void {
    this.timers.push(setTimeout(action, seconds * 1000).unref());
  }
}
