import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';

/**
 * For a tap that stakes coins. It is meant for the round that the player sees, not for the one that has begun when the
 * connection is back.
 */
export function playInRound(stake: () => void): void {
  const round = RoomManager.roomOwner?.matchId;
  GameLauncher.play(() => (RoomManager.roomOwner?.matchId === round ? stake() : GameLauncher.tellLostMove()));
}
