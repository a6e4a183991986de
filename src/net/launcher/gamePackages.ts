import type { GameReceiveClass, GameSceneClass } from '../../core/ports/games.ts';

/** What a game's module exports. */
export interface GamePackage {
  Game: GameSceneClass;
  /** Takes the commands of the game's server; games that have none go without. */
  Receive?: GameReceiveClass;
}

/** Loads a game's module by the game's id. The shell fills the table, so that this floor imports no game. */
export const gamePackages = new Map<number, () => Promise<GamePackage>>();
