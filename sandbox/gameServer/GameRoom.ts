import { VariableKeys } from '../../src/net/protocol/rooms.ts';
import type { RoomArray, UserArray, Variable } from '../../src/net/protocol/rooms.ts';
import type { Portal } from '../Portal.ts';
import type { Body, Game, Table } from './Game.ts';
import type { GamePlayer } from './GamePlayer.ts';

const mostPlayers = 100;

/** A user in the room's list, with or without a connection. */
interface RoomMember {
  readonly id: number;
  readonly seat: number;
  toArray(): UserArray;
}

/** A room of one game with its players; its timers stop when the last one has left. */
export class GameRoom {
  readonly players = new Map<number, GamePlayer>();
  /** 0 in games without rounds. */
  matchId = 0;
  name: string;
  /** Sent to whoever enters, after the game's own variables. */
  readonly variables = new Map<string, unknown>();
  readonly table: Table;
  /** Called after a player's chat line. */
  onChat?: () => void;

  private _owner = 0;
  private readonly _simulated = new Map<number, RoomMember>();
  private readonly _timers = new Set<NodeJS.Timeout>();

  constructor(
    readonly id: number,
    readonly game: Game,
    readonly portal: Portal,
  ) {
    this.name = `game_${game.id}_${id}`;
    this.table = game.open(this);
  }

  /** The user who owns the room; 0 for none. */
  get ownerId(): number {
    return this._owner;
  }
  set ownerId(id: number) {
    const event = { r: this.id, p: this._owner, u: id };
    this._owner = id;
    if (event.p !== id) for (const player of this.players.values()) player.sendEvent('OWNER_CHANGED', event);
  }

  /** Sends one of the game's own commands to all players. */
  broadcast(cmd: number, body: Body = {}): void {
    for (const player of this.players.values()) player.send(cmd, body);
  }

  broadcastCommand(command: string, params: Body): void {
    for (const player of this.players.values()) player.sendCommand(command, params);
  }

  /** Runs something later, unless the room has closed by then. */
  after(milliseconds: number, action: () => void): void {
    const timer = setTimeout(() => {
      this._timers.delete(timer);
      action();
    }, milliseconds);
    this._timers.add(timer);
  }

  /** The lowest seat number that nobody has. */
  freeSeat(): number {
    const taken = new Set(this._members.map(({ seat }) => seat));
    let seat = 1;
    while (taken.has(seat)) seat++;
    return seat;
  }

  addSimulated(user: RoomMember): void {
    this._simulated.set(user.id, user);
    for (const player of this.players.values()) player.sendEvent('USER_ENTERED', { r: this.id, u: user.toArray() });
  }

  removeSimulated(userId: number): void {
    this._simulated.delete(userId);
    for (const player of this.players.values()) player.sendEvent('USER_LEFT', { r: this.id, u: userId });
  }

  enter(player: GamePlayer): void {
    this.table.onArrive?.(player);
    const before = [...this.players.values()].filter(({ id }) => id !== player.id);
    this.players.set(player.id, player);
    player.sendEvent('JOINED', { r: this._toArray(), ul: this._members.map((other) => other.toArray()) });
    for (const other of before) other.sendEvent('USER_ENTERED', { r: this.id, u: player.toArray() });
    this.table.onJoin?.(player);
  }

  leave(player: GamePlayer): void {
    // A player who has already come back on a new connection stays.
    if (this.players.get(player.id) !== player) return;
    this.players.delete(player.id);
    for (const other of this.players.values()) other.sendEvent('USER_LEFT', { r: this.id, u: player.id });
    this.table.onLeave?.(player);
    if (this.players.size === 0) this._close();
  }

  private get _members(): RoomMember[] {
    return [...this.players.values(), ...this._simulated.values()];
  }

  private _close(): void {
    for (const timer of this._timers) clearTimeout(timer);
    this._timers.clear();
  }

  private _toArray(): RoomArray {
    const own = [...this.variables].map(([name, value]): Variable => [name, 0, value]);
    const variables: Variable[] = [[VariableKeys.MATCH_ID, 0, this.matchId], ...(this.game.variables ?? []), ...own];
    const { id, name, _members: members, ownerId } = this;
    return [id, name, 'games', true, false, false, members.length, mostPlayers, variables, 0, 0, ownerId];
  }
}
