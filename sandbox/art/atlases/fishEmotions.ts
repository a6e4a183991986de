import type { AtlasTable } from '../frames.ts';
import { numbered } from '../frames.ts';
import { emotions } from './tableEmotions.ts';

const FRAMES = 10;

/** The faces beside a fish room's seats, an atlas for each. They lie in a folder of their own, not in the game's. */
export const fishEmotions: AtlasTable = Object.fromEntries(
  [1, 2, 3].map((id) => [
    `AtlasEmotion${id}`,
    numbered(`emotion${id}MC`, FRAMES, 80, 80, (_, i) => emotions.movies[`e${id}_${i}`]!.draw),
  ]),
);
