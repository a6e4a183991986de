import type { Control } from '../control/index.ts';
import { Tournament } from '../master/Tournament.ts';
import { greatBossOf } from './bosses/GreatBoss.ts';
import { chooseScene, openTables } from './fishTables.ts';

export const fishControls = {
  /** What the fish rooms play from now on: `{ do: "scene", scene: "quiet" }`. The page's address does it too: "/?scene=quiet". */
  scene: ({ scene }, portal) => chooseScene(portal, String(scene)),
  /** Whoever hit the great boss last has beaten it. */
  beatBoss: (_, portal) => openTables(portal).forEach((table) => greatBossOf(table)?.kill()),
  /** Invites everybody: `{ do: "holdTournament", join: 60, ready: 10, play: 45 }`, in seconds. */
  holdTournament: ({ join, ready, play }, portal) =>
    Tournament.of(portal).announce({ join: Number(join ?? 60), ready: Number(ready ?? 10), play: Number(play ?? 45) }),
} satisfies Record<string, Control>;
