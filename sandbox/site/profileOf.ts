import type { Player } from '../Players.ts';

/** A player's profile, keyed by the names of the form's fields. */
export const profileOf = (player: Player): Record<string, string> =>
  (player.notes['profile'] ??= {}) as Record<string, string>;
