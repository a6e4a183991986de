import { overrideConfig } from '../config/ConfigPart.ts';
import type { ConfigRecord } from '../config/ConfigPart.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';

/** The player whom a control command names, or all players when it names none. */
export const playersOf = ({ players }: Portal, userId: unknown): Player[] =>
  players.all().filter(({ id }) => userId === undefined || id === Number(userId));

/** Overrides keys of one game's record in the configuration, from the next page load on. */
export function configureGame({ overrides }: Portal, record: string, keys: ConfigRecord): void {
  overrideConfig(overrides.app, { [record]: keys });
}
