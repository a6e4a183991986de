import { PreLoaderConfig } from './PreLoaderConfig.ts';

/** Tables into which games copy single entries, so they are backed up entry by entry. */
const tables = ['MessagesConfig', 'Strings', 'FontResource'];

/** The app's own configuration, while a game's lies over it. */
let appConfig: Record<string, unknown> | undefined;
/** Keys that the app's own configuration doesn't have: shared code must not find one game's in the next. */
const added = new Set<string>();

/** Call it right before a game merges its configuration. The first backup holds until the game is left. */
export function keepConfiguration(gameConfig: object): void {
  appConfig ??= backUp();
  for (const key of [...Object.keys(gameConfig), ...tables]) if (!(key in appConfig)) added.add(key);
}

function backUp(): Record<string, unknown> {
  const copy: Record<string, unknown> = { ...PreLoaderConfig };
  for (const name of tables) {
    const table = copy[name];
    if (typeof table === 'object') copy[name] = { ...table };
  }
  return copy;
}

/** Undoes what games merged. What the shell has set meanwhile under a key of its own stays. */
export function restoreConfiguration(): void {
  for (const key of added) Reflect.deleteProperty(PreLoaderConfig, key);
  added.clear();
  Object.assign(PreLoaderConfig, appConfig);
  appConfig = undefined;
}
