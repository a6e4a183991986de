import { VariableKeys } from '../../src/net/protocol/open-values.ts';
import type { RoomArray, Variable } from '../../src/net/protocol/open-values.ts';
import type { Portal } from '../Portal.ts';
import type { Body, Game, Table } from './Game.ts';
import type { GamePlayer } from './GamePlayer.ts';

const mostPlayers = 100;

/** A room of one game with its players; its clocks stop when the last one has left. */
export class GameRoom {
  readonly players = new Map<number, GamePlayer>();
  matchId = 1;
  readonly table: Table;
  /** Somebody here has said something. */
  onChat?: () => void;

  private readonly timers = new Set<NodeJS.Timeout>();

  constructor(
    readonly id: number,
    readonly game: Game,
    readonly portal: Portal,
  ) {
    this.table = game.open(this);
  }

  /** One of the game's own commands, to everybody here. */
  broadcast(cmd: number, body: Body = {}): void {
    for (const player of this.players.values()) player.send(cmd, body);
  }

  broadcastCommand(command: string, params: Body): void {
    for (const player of this.players.values()) player.sendCommand(command, params);
  }

  /** Runs something later, unless the room has closed by then. */
  after(milliseconds: number, action: () => void): void {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      action();
    }, milliseconds);
    this.timers.add(timer);
  }

  enter(player: GamePlayer): void {
    const before = [...this.players.values()].filter(({ id }) => id !== player.id);
    this.players.set(player.id, player);
    player.sendEvent('JOINED', { r: this.toArray(), ul: [...this.players.values()].map((other) => other.toArray()) });
    for (const other of before) other.sendEvent('USER_ENTERED', { r: this.id, u: player.toArray() });
    this.table.onJoin?.(player);
  }

  leave(player: GamePlayer): void {
    // Somebody who came back on a new connection stays.
    if (this.players.get(player.id) !== player) return;
    this.players.delete(player.id);
    for (const other of this.players.values()) other.sendEvent('USER_LEFT', { r: this.id, u: player.id });
    this.table.onLeave?.(player);
    if (this.players.size === 0) this.close();
  }

  private close(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.timers.clear();
  }

  private toArray(): RoomArray {
    const variables: Variable[] = [[VariableKeys.MATCH_ID, 0, this.matchId], ...(this.game.variables ?? [])];
    const name = `game_${this.game.id}_${this.id}`;
    return [this.id, name, 'games', true, false, false, this.players.size, mostPlayers, variables, 0, 0, 0];
  }
}
