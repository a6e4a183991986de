import type { Room } from '../../net/rooms/Room.ts';

/** The screen around a table of a betting game. */
export interface BettingGameScreenPort {
  /** Seats the room's players anew; with `rebuild` also the player's own seat. */
  updatePosition(room: Room, rebuild: boolean): void;
  playMove(content: Record<string, unknown>): void;
  userLeaveGame(userId: number, playerId: number): void;
  updateBoardOwner(previousOwnerId: number, newOwnerId: number): void;
  updateCompoUserInfoPlay(userId: number): void;
}

/** The table list of a game that has one. */
export interface BettingLobbyScreenPort {
  addRoomToCompoListBoard(room: Room): void;
  removeBoard(roomId: number): void;
  showBroadCast(message: string, repeat?: number): void;
  /** Marks the tables whose bets play for a jackpot. */
  jackpotUI(entries: { betCoin: number }[]): void;
}
