import { TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import type { Portal } from '../../../Portal.ts';
import { LOBBY_TABLES } from '../rules.ts';
import { CardServer } from './CardServer.ts';
import type { Session } from './CardServer.ts';
import { Crowd } from './Crowd.ts';
import { Jackpot } from './Jackpot.ts';
import type { Tournament } from './Tournament.ts';

/** How long things take, in seconds. */
export interface Pace {
  /** A simulated player's turn; without it, from 1 to 2.5. */
  think?: number;
  /** A player's turn; without it, as the table's options say. */
  turn?: number;
  /** The count-down before a deal. */
  start: number;
  /** From the end of a hand to the next count-down. A jackpot or a new level adds to it. */
  pause: number;
  /** Simulated players neither chat nor come and go. */
  quiet: boolean;
}

const worlds = new WeakMap<Portal, World>();

/** What the card game's two servers share. */
export class World {
  readonly pace: Pace = { start: 3, pause: 6, quiet: false };
  readonly jackpot = new Jackpot();
  readonly crowd: Crowd;
  readonly home: CardServer;
  /** It holds the tournament's tables, and one for invitations that cross servers. */
  readonly other: CardServer;
  tournament?: Tournament;

  private _lastTableId = 100;
  private _lastMatchId = 7000;

  private constructor(readonly portal: Portal) {
    this.crowd = new Crowd(portal.wallet);
    this.home = new CardServer(this, 'tienlen', LOBBY_TABLES);
    this.other = new CardServer(this, 'tienlenOther', LOBBY_TABLES.slice(0, 3));
    portal.wallet.onChange((userId, coins) => {
      for (const server of this.servers) server.tellCoins(userId, coins);
    });
  }

  static of(portal: Portal): World {
    if (!worlds.has(portal)) worlds.set(portal, new World(portal));
    return worlds.get(portal)!;
  }

  get servers(): CardServer[] {
    return [this.home, this.other];
  }

  get sessions(): Session[] {
    return this.servers.flatMap((server) => [...server.sessions.values()]);
  }

  nextTableId(): number {
    return ++this._lastTableId;
  }

  nextMatchId(): number {
    return ++this._lastMatchId;
  }

  /** A tournament is played without the jackpot. */
  tellJackpot(): void {
    for (const { connection, member } of this.sessions) {
      if (!this.tournament?.isAway(member.id)) connection.send(Replies.jackpotInfo, this.jackpot.info);
    }
  }
}
