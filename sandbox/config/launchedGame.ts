import type { GameArt } from '../games/GameModule.ts';
import type { SocketName } from '../sockets/index.ts';
import { words } from '../words.ts';
import type { ConfigRecord } from './ConfigPart.ts';

/** The keys by which the app finds and enters a game of the JSON game server. */
export const launchedGame = (id: number, folder: string, servers: Record<SocketName, string>): ConfigRecord => ({
  GameID: id,
  GameAlias: folder,
  PathLanguage: `${folder}/`,
  ServerAndPort: servers.games,
});

/** All atlases and skeletons of a game's own art, and what it takes of the shared atlases. */
export const artFiles = (folder: string, { atlases = {}, skeletons = {} }: GameArt, ...shared: string[]) => ({
  Atlas: [...Object.keys(atlases).map((name) => `${folder}/${name}`), ...shared].map((name) => `${name}.json`),
  Spines: Object.keys(skeletons).map((name) => `${folder}/${name}.json`),
});

/** The sounds of a game, whose names begin alike. The text may run over several lines. */
export const soundFiles = (start: string, names: string): string[] => words(names).map((name) => `${start}${name}.mp3`);
