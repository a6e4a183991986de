import { games } from '../protocol/games.ts';
import type { GameFiles } from '../protocol/games.ts';

/** The owner of cached files. Each kind has its own folder on the phone and its own version list. */
export interface ResourceKind {
  /** Below the cache's root folder. */
  folder: string;
  /** Name of the version list, on the content server and in the folder. */
  listFile: string;
  /** The game whose own files these are. */
  gameId?: number;
}

const kind = (folder: string, list: string, gameId?: number): ResourceKind => ({
  folder,
  listFile: `${list}.json`,
  gameId,
});

export const KIND_LOBBY = kind('Lobby', 'LobbyConfig');

/** Each game's own. */
const funny = Object.fromEntries(
  games.map(({ id, files: [name, folder, versions] }) => [name, kind(`Funny/${folder}`, versions, id)]),
) as Record<GameFiles, ResourceKind>;

export const KIND_GAME = {
  BANCA: {
    /** Shared by the fish rooms. */
    NORMAL: kind('Banca/Room', 'BanCaRoomConfig'),
    OCEAN: { LIFEOFPI: kind('Banca/LifeOfPi', 'BanCaLOPConfig') },
  },
  FUNNY: {
    /** What the games opened by the launcher share. */
    GENERAL: kind('Funny', 'FunnyConfig'),
    ...funny,
  },
  MINI_GAME: { GENERAL: kind('MiniGame', 'MiniGameConfig') },
};

export function getKindByGameId(gameId: number): ResourceKind | undefined {
  return Object.values(KIND_GAME.FUNNY).find((found) => found.gameId === gameId);
}
