import type { Control } from '../../control/index.ts';
import { Tournament } from '../../master/Tournament.ts';
import { greatBossOf } from './bosses/GreatBoss.ts';
import { chooseScene, openTables } from './fishTables.ts';

export const fishControls = {
  /** What the fish rooms play from now on: `{ do: "scene", scene: "quiet" }`. The page's address does it too: "/?scene=quiet". */
  scene: ({ scene }, portal) => chooseScene(portal, String(scene)),
  /** The player who hit the great boss last defeats it. */
  beatBoss: (_, portal) => openTables(portal).forEach((table) => greatBossOf(table)?.kill()),
  /** Invites everybody: `{ do: "holdTournament", join: 30 }`, with the seconds until it begins. */
  holdTournament: ({ join }, portal) => Tournament.of(portal).announce(join ? { join: Number(join) } : {}),
} satisfies Record<string, Control>;
