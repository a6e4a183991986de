import { TienLenTableKind, TOUR_ROUNDS } from '../../../../src/net/protocol/tienlen/constants.ts';
import { TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import type { TienLenTourInfo, TienLenTourUser } from '../../../../src/net/protocol/tienlen/messages.ts';
import { TOUR } from '../rules.ts';
import type { Session } from './CardServer.ts';
import type { Member } from './Crowd.ts';
import type { Table } from './Table.ts';
import { Timers } from './Timers.ts';
import type { World } from './World.ts';

/** Times are in seconds. */
export interface TourPlan {
  /** Until the first round. */
  join: number;
  round: number;
  /** Between two rounds. */
  pause: number;
  /** The real players' rank in each round, whatever they win. */
  ranks?: number[];
}

const TURN_SECONDS = 15;
/** The results of a round's last hand stay on the table for so long. */
const RESULTS_SECONDS = 4;
/** How many players a round's list names: as many as the app shows at once. */
const LISTED = [14, 10, 5];

/** Three rounds on the other server. Everybody who is logged in at the start is entered, with simulated players. */
export class Tournament {
  private readonly _timers = new Timers();
  private readonly _lists: TienLenTourUser[][] = [];
  private _entrants: Member[];
  private _round = 0;
  private _phase: 'waiting' | 'playing' | 'closing' | 'over' = 'waiting';
  private _roundStartsAt = 0;
  private _tables: Table[] = [];
  /** Coins won in this round by user id. */
  private readonly _scores = new Map<number, number>();
  /** Real players who have stood up in this round. */
  private readonly _left = new Set<number>();
  /** Real players who have been called to the other server and not come back. */
  private readonly _away = new Set<number>();

  constructor(
    private readonly _world: World,
    private readonly _plan: TourPlan,
  ) {
    const players = [..._world.home.sessions.values()].map(({ member }) => member);
    const bots = Array.from({ length: TOUR.entrants - players.length }, () => _world.crowd.newBot(TOUR.bets.at(-1)!));
    this._entrants = [...players, ...bots];
    this._wait(_plan.join);
  }

  get isOver(): boolean {
    return this._phase === 'over';
  }

  get info(): TienLenTourInfo {
    const { round, pause } = this._plan;
    const infoTimeTour = TOUR.bets.map((betCoins, i) => {
      const startRemain = Math.round(this._roundStartsAt - Date.now() + (i - this._round) * (round + pause) * 1000);
      return { betCoins, startRemain, endRemain: startRemain + round * 1000 };
    });
    return { tourId: this._round, infoTimeTour };
  }

  get lists() {
    const [round1, round2, round3] = this._lists.map((list, round) => list.slice(0, LISTED[round]));
    return { round1, round2, round3 };
  }

  isAway(userId: number): boolean {
    return this._away.has(userId);
  }

  /** A reloaded app comes to the ordinary server, wherever its player was. */
  beforeLobby({ member, server }: Session): void {
    if (server === this._world.home) this._away.delete(member.id);
  }

  afterLobby({ member, server, connection }: Session): void {
    const isIn = this._phase === 'playing' && this._entrants.includes(member) && !this._left.has(member.id);
    if (!this.isOver) connection.send(Replies.infoTour, this.info);
    if (server === this._world.home) {
      if (isIn) this._call(member);
    } else if (this.isAway(member.id) && !server.tableOf(member.id)) {
      if (isIn) this._seat(member);
      else this._sendBack(member.id);
    }
  }

  private _wait(seconds: number): void {
    this._phase = 'waiting';
    this._roundStartsAt = Date.now() + seconds * 1000;
    this._announce();
    this._timers.after(seconds, () => this._startRound());
  }

  private _startRound(): void {
    this._phase = 'playing';
    this._roundStartsAt = Date.now();
    this._scores.clear();
    this._left.clear();
    this._announce();
    this._timers.after(this._plan.round, () => this._closeRound());
    for (const member of this._entrants) if (!member.isBot) this._call(member);
  }

  /** A player in a hand is called when it is over. */
  private _call(member: Member): void {
    const { id } = member;
    const { home, other } = this._world;
    const table = home.tableOf(id);
    const call = (): void => {
      if (this._phase !== 'playing') return;
      // Who has followed an invitation to the other server meanwhile plays on there.
      if (other.sessions.has(id) && !this.isAway(id)) {
        this._entrants = this._entrants.filter((entrant) => entrant !== member);
        return;
      }
      table?.remove(id);
      this._away.add(id);
      home.to(id)(Replies.joinOtherServer, { unread: 0, address: other.address, secureAddress: other.address });
    };
    if (table) table.whenFree(id, call);
    else call();
  }

  /** Each real player gets a table with three of the simulated entrants, as long as there are any. */
  private _seat(member: Member): void {
    const { other } = this._world;
    const table = other.open({
      kind: TienLenTableKind.NORMAL,
      bet: TOUR.bets[this._round]!,
      turnSeconds: TURN_SECONDS,
      tour: {
        onCoins: (userId, change) => this._scores.set(userId, (this._scores.get(userId) ?? 0) + change),
        onLeft: (userId) => {
          this._left.add(userId);
          this._sendBack(userId);
        },
      },
    });
    const free = this._entrants.filter(({ id, isBot }) => isBot && !other.tableOf(id));
    for (let i = 0; i < 3; i++) table.seatBot(free[i]);
    table.sit(member);
    this._tables.push(table);
  }

  private _closeRound(): void {
    this._phase = 'closing';
    let open = this._tables.length + 1;
    const onTableDone = (): void => {
      if (--open === 0) this._timers.after(Math.min(RESULTS_SECONDS, this._world.pace.pause), () => this._endRound());
    };
    for (const table of this._tables) table.finish(onTableDone);
    onTableDone();
  }

  private _endRound(): void {
    const standings = this._standings();
    this._lists[this._round] = standings.map(({ member, coin }) => ({ userName: member.displayName, coin }));
    for (const table of this._tables.splice(0)) table.rest();
    for (const { member, connection } of this._world.sessions) {
      if (!this._entrants.includes(member)) continue;
      const rank = standings.findIndex((entry) => entry.member === member) + 1;
      connection.send(Replies.rankRoundTour, { round: this._round, rank });
      if (this.isAway(member.id)) this._sendBack(member.id);
    }
    this._entrants = standings.slice(0, TOUR.winners[this._round]).map(({ member }) => member);
    if (this._round === TOUR_ROUNDS - 1) this._phase = 'over';
    else {
      this._round++;
      this._wait(this._plan.pause);
    }
  }

  /** By coins won. Simulated players who sat at no real player's table get a likely score. */
  private _standings(): { member: Member; coin: number }[] {
    const bet = TOUR.bets[this._round]!;
    const { random } = this._world.crowd;
    const scoreOf = ({ id, isBot }: Member): number =>
      this._scores.get(id) ?? (isBot ? Math.round(bet * 0.95 * random.between(-3, 8)) : -Infinity);
    const scored = this._entrants
      .filter(({ id }) => !this._left.has(id))
      .map((member) => ({ member, score: scoreOf(member) }))
      .toSorted((a, b) => b.score - a.score || 0);
    const members = scored.map(({ member }) => member);
    const rank = this._plan.ranks?.[this._round];
    const bots = members.filter(({ isBot }) => isBot);
    const ranked = rank ? bots.toSpliced(rank - 1, 0, ...members.filter(({ isBot }) => !isBot)) : members;
    return ranked.map((member, i) => ({ member, coin: Math.max(0, scored[i]!.score) }));
  }

  private _sendBack(userId: number): void {
    this._world.other.to(userId)(Replies.joinOtherServer, { unread: 0, address: '', secureAddress: '' });
  }

  private _announce(): void {
    for (const { connection } of this._world.sessions) connection.send(Replies.infoTour, this.info);
  }
}
