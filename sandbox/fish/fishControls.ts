import type { Control } from '../control/index.ts';
import { chooseScene } from './fishTables.ts';

export const fishControls = {
  /** What the fish rooms play from now on: `{ do: "scene", scene: "quiet" }`. The page's address does it too: "/?scene=quiet". */
  scene: ({ scene }, portal) => chooseScene(portal, String(scene)),
} satisfies Record<string, Control>;
