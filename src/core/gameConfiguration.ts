import { PreLoaderConfig } from './PreLoaderConfig.ts';

/** Tables into which games copy single entries, so they must be kept entry by entry too. */
const tables = ['MessagesConfig', 'Strings', 'FontResource'];

let banCaConfig: Record<string, unknown> | undefined;

/** Call it right before a game merges its configuration; a game that is merged already isn't kept. */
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
