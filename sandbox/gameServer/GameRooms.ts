import type { Portal } from '../Portal.ts';
import type { Body, Game } from './Game.ts';
import { GameRoom } from './GameRoom.ts';

const portals = new WeakMap<Portal, GameRooms>();

/** The open rooms of a portal's games. */
export class GameRooms {
  private readonly _rooms = new Map<string, GameRoom>();
  private _nextId = 12;

  static of(portal: Portal): GameRooms {
    const rooms = portals.get(portal) ?? new GameRooms(portal);
    portals.set(portal, rooms);
    return rooms;
  }

  private constructor(private readonly _portal: Portal) {}

  /** Sends a command to all rooms of one game, or of all games. */
  broadcast(command: string, params: Body, game?: Game): void {
    for (const room of this._rooms.values()) if (!game || room.game === game) room.broadcastCommand(command, params);
  }

  /** Finds or opens the player's room. A single player's room is kept, so that the game resumes after a lost connection. */
  find(game: Game, userId: number): GameRoom {
    const key = game.shared ? `${game.id}` : `${game.id}/${userId}`;
    const room = this._rooms.get(key) ?? new GameRoom(this._nextId++, game, this._portal);
    this._rooms.set(key, room);
    return room;
  }
}
