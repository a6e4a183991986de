import { PreLoaderConfig } from './PreLoaderConfig.ts';

/** Tables into which games copy single entries, so they are backed up entry by entry. */
const tables = ['MessagesConfig', 'Strings', 'FontResource'];

let banCaConfig: Record<string, unknown> | undefined;

/** Call it right before a game merges its configuration. Does nothing while a game's is already merged. */
export function keepConfiguration(): void {
  if (banCaConfig) return;
  banCaConfig = { ...PreLoaderConfig };
  for (const name of tables) {
    const table = banCaConfig[name];
    if (typeof table === 'object') banCaConfig[name] = { ...table };
  }
}

/** Undoes what games merged. Members that only a game has stay. */
export function restoreConfiguration(): void {
  Object.assign(PreLoaderConfig, banCaConfig);
  banCaConfig = undefined;
}
