import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

export interface RunningScene {
  stop(): void;
}

/** A scene decides which fish come, and when. */
export type Scene = (table: FishTable) => RunningScene;

/** Does something again and again until the scene ends. */
export function every(milliseconds: number, action: () => void): RunningScene {
  const timer = setInterval(action, milliseconds);
  timer.unref();
  return { stop: () => clearInterval(timer) };
}

/** For whoever has been at the table longest. */
export const toMe = (table: FishTable, action: (player: FishPlayer) => void) => (): void =>
  table.players.slice(0, 1).forEach(action);

/** Several at once. */
export const together = (...parts: RunningScene[]): RunningScene => ({
  stop: () => parts.forEach((part) => part.stop()),
});
