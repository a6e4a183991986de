/** Whose files they are: a kind has its own folder on the phone and its own list of versions. */
export interface ResourceKind {
  /** Below the cache's root; a kind without one is never cached. */
  folder?: string;
  /** Name of the version list, on the content server and in the folder. */
  listFile?: string;
}

const kind = (folder: string, listFile: string): ResourceKind => ({ folder, listFile: `${listFile}.json` });

export const KIND_LOBBY = kind('/Lobby', 'LobbyConfig');
export const KIND_FISH_ROOM = kind('/Banca/Room', 'BanCaRoomConfig');
export const KIND_FISH_BOSS = kind('/Banca/LifeOfPi', 'BanCaLOPConfig');
/** What the games opened by the launcher share. */
export const KIND_GAMES = kind('/Funny', 'FunnyConfig');
export const KIND_MINI_GAMES = kind('/MiniGame', 'MiniGameConfig');
