import type { Game } from './Game.ts';
import { goldenFang } from './goldenfang/index.ts';
import { luckyDragons } from './luckydragons/index.ts';
import { thanTai } from './thantai/index.ts';

/** Every game that the JSON game server can play; each lives in a folder of its own. */
export const games: Game[] = [luckyDragons, thanTai, goldenFang];
