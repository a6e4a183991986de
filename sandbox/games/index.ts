import type { Game } from '../gameServer/Game.ts';
import { goldenFang } from './goldenfang/server.ts';
import { luckyDragons } from './luckydragons/server.ts';
import { thanTai } from './thantai/server.ts';

/** Every game that the JSON game server can play; each lives in a folder of its own. */
export const games: Game[] = [luckyDragons, thanTai, goldenFang];
