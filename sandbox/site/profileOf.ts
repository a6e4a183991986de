import type { Player } from '../Players.ts';

/** What a player has told the portal of himself, by the names of the form's fields. */
export const profileOf = (player: Player): Record<string, string> =>
  (player.notes['profile'] ??= {}) as Record<string, string>;
