import type { Room } from '../../net/rooms/Room.ts';
import type { GameScenePort } from './games.ts';

/** The screen around a table of a betting game. */
export interface BettingGameScreenPort {
  readonly game?: GameScenePort;
  /** Seats the room's players anew; with `rebuild` also the player's own seat. */
  updatePosition(room: Room, rebuild: boolean): void;
}

/** The table list of a game that has one. */
export interface BettingLobbyScreenPort {
  addRoomToCompoListBoard(room: Room): void;
  removeBoard(roomId: number): void;
  showBroadCast(message: string, repeat?: number): void;
  /** Marks the tables whose bets play for a jackpot. */
  jackpotUI(entries: { betCoin: number }[]): void;
}
