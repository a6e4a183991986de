import { fileController } from '../files/FileController.ts';
import { KIND_GAME } from '../files/resourceKinds.ts';
import type { ResourceType } from '../files/VersionList.ts';
import { getConfigResourceMiniGame } from './miniGameResources.ts';
import type { MiniGameLists } from './miniGameResources.ts';
import { atlasNameOf, isPlainFileName, splitPath } from './names.ts';

/** A file that the mini games' own loader has downloaded. */
export interface MiniGameFile {
  type: ResourceType;
  address: string;
  content: Blob;
}

/** Keeps what the mini games load on the phone, as the app does with its own files. */
export const miniGameCache = {
  /** The versions are read first: what is saved afterwards has them. */
  async listsOf(gameId: number): Promise<MiniGameLists> {
    await fileController.loadVersions(KIND_GAME.MINI_GAME.GENERAL);
    return getConfigResourceMiniGame(gameId);
  },

  save({ type, address, content }: MiniGameFile): void {
    const { file, name } = splitPath(address.split(/[?#]/)[0]!);
    const isOnPhone = address.startsWith('file:///');
    if (isOnPhone || !isPlainFileName(file)) return;
    const id = { kind: KIND_GAME.MINI_GAME.GENERAL, type, name: type === 'atlas' ? atlasNameOf(name) : name };
    void fileController.saveResource(id, [{ file, content }]);
  },

  /** Once they have loaded everything. */
  finish(): void {
    void fileController.saveGameServerConfig(KIND_GAME.MINI_GAME.GENERAL);
  },
};
