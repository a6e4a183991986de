import { isFreeKind } from '../../../../src/net/protocol/tienlen/constants.ts';
import { TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import { ROOM_ID } from '../rules.ts';
import type { Connection, Send } from './Connection.ts';
import type { Member } from './Crowd.ts';
import { Table } from './Table.ts';
import type { TableOptions } from './Table.ts';
import type { World } from './World.ts';

export type ServerName = 'tienlen' | 'tienlenOther';

/** A player who is logged in. */
export interface Session {
  member: Member;
  connection: Connection;
  server: CardServer;
}

const USUAL_TURN_SECONDS = 20;

/** One card server: its tables and the players who are logged in there. */
export class CardServer {
  readonly sessions = new Map<number, Session>();
  readonly tables = new Map<number, Table>();

  constructor(
    readonly world: World,
    readonly name: ServerName,
    standingTables: readonly (readonly [kind: number, bet: number, bots: number])[],
  ) {
    for (const [kind, bet, bots] of standingTables) {
      const table = this.open({ kind, bet, turnSeconds: USUAL_TURN_SECONDS, standingBots: bots });
      for (let i = 0; i < bots; i++) table.seatBot();
    }
  }

  get address(): string {
    return this.world.portal.addresses[this.name];
  }

  open(options: TableOptions): Table {
    const table = new Table(this, { ...options, bet: isFreeKind(options.kind) ? 0 : options.bet });
    this.tables.set(table.id, table);
    return table;
  }

  /** The table at which somebody sits or watches. */
  tableOf(userId: number): Table | undefined {
    return [...this.tables.values()].find((table) => table.has(userId));
  }

  /** Messages to somebody who isn't logged in here are lost. */
  to(userId: number): Send {
    return this.sessions.get(userId)?.connection.send ?? (() => {});
  }

  /** The idle simulated players and then the real ones, who must be among the last ten to be listed. */
  lobbyMembers(): Member[] {
    const members = [...this.world.crowd.idle, ...[...this.sessions.values()].map(({ member }) => member)];
    return members.filter(({ id }) => !this.tableOf(id));
  }

  enter(session: Session): void {
    const { member, connection } = session;
    for (const earlier of this.world.sessions.filter((other) => other.member === member))
      earlier.server.throwOut(earlier);
    this.sessions.set(member.id, session);
    connection.onClose(() => this._drop(session));
    connection.send(Replies.rooms, { rooms: [{ roomId: ROOM_ID, isRoomDefault: true }] });
    this.world.tournament?.beforeLobby(session);
    this.sendLobby(member.id);
    this.world.tournament?.afterLobby(session);
    this.tableOf(member.id)?.show(member.id);
  }

  /** The account has logged in elsewhere. */
  throwOut(session: Session): void {
    session.connection.send(Replies.loginOtherSession, {});
    session.connection.close();
    this._drop(session);
  }

  sendLobby(userId: number): void {
    const { portal, jackpot, tournament } = this.world;
    this.to(userId)(Replies.updateCoins, { userId, coins: portal.wallet.balance(userId) });
    if (!tournament?.isAway(userId)) this.to(userId)(Replies.jackpotInfo, jackpot.info);
    this.sendTables(userId);
  }

  sendTables(userId: number): void {
    const listed = [...this.tables.values()].filter((table) => table.isListed);
    this.to(userId)(Replies.updateRoom, { roomId: ROOM_ID, tables: listed.map((table) => table.info) });
  }

  /** Every change of a wallet reaches its owner, and everybody at the owner's table. */
  tellCoins(userId: number, coins: number): void {
    const send = this.tableOf(userId)?.broadcast ?? this.to(userId);
    send(Replies.updateCoins, { userId, coins });
  }

  private _drop(session: Session): void {
    const { id } = session.member;
    if (this.sessions.get(id) !== session) return;
    this.sessions.delete(id);
    this.tableOf(id)?.onDisconnect(id);
  }
}
