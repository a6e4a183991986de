import { beforeEach, expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { PhoneFile, PhoneFolder, Platform } from '../../platform/Platform.ts';
import { GameId } from '../protocol/gameIds.ts';
import { FileController } from './FileController.ts';
import { getKindByGameId, KIND_GAME, KIND_LOBBY } from './resourceKinds.ts';
import type { ResourceKind } from './resourceKinds.ts';

/** Every file on the phone by its path, in the order of writing. */
const phone = new Map<string, string>();
/** Files that were moved away while somebody else still wrote them. */
const lost: string[] = [];
/** The version list as the content server has it now. */
let published: object;

class Folder implements PhoneFolder {
  private _isRemoved = false;

  constructor(
    private readonly _path: string,
    private readonly _parent?: Folder,
  ) {}

  private get _isGone(): boolean {
    return this._isRemoved || (this._parent?._isGone ?? false);
  }

  async folder(name: string, create = false): Promise<PhoneFolder> {
    const path = `${this._path}/${name}`;
    if (!create && ![...phone.keys()].some((file) => file.startsWith(`${path}/`))) throw new Error('absent');
    return new Folder(path, this);
  }

  async file(name: string, create = false): Promise<PhoneFile> {
    if (this._isGone) throw new Error('removed');
    const path = `${this._path}/${name}`;
    if (!create && !phone.has(path)) throw new Error('absent');
    return {
      name,
      address: `file://${path}`,
      text: async () => phone.get(path) ?? '',
      write: async (content) => void phone.set(path, typeof content === 'string' ? content : await content.text()),
      rename: async (to) => {
        const text = phone.get(path);
        if (text === undefined) lost.push(path);
        phone.set(`${this._path}/${to}`, text ?? '');
        phone.delete(path);
        return this.file(to);
      },
      remove: async () => void phone.delete(path),
    };
  }

  async remove(): Promise<void> {
    this._isRemoved = true;
    for (const path of phone.keys()) if (path.startsWith(`${this._path}/`)) phone.delete(path);
  }
}

const lobby = { kind: KIND_LOBBY, type: 'atlas', name: 'AtlasLobby' } as const;
const bonus = { kind: KIND_LOBBY, type: 'atlas', name: 'AtlasBonus' } as const;
const content = new Blob(['content']);

async function start(): Promise<FileController> {
  const files = new FileController();
  await files.requestFileSystem();
  await files.init();
  await files.loadConfigServerGame(KIND_LOBBY);
  return files;
}

beforeEach(() => {
  phone.clear();
  published = { Atlas: [lobby, bonus].map(({ name }) => ({ name, version: 1 })) };
  Object.assign(PreLoaderConfig, { PathToResourceConfig: '/', Skin: { UseSkinId: 1, Ombrel: { ID: 1 } } });
  usePlatform({ isBrowser: false, files: { root: async () => new Folder('') } } as unknown as Platform);
  vi.stubGlobal('fetch', async () => Response.json(published));
});

test('the second start uses what the first one saved, until the server has a newer version', async () => {
  const first = await start();
  expect(await first.checkResourceExist(lobby, 'AtlasLobby.json')).toBeUndefined();
  void first.saveResource(lobby, [
    { file: 'AtlasLobby.webp', content },
    { file: 'AtlasLobby.json', content },
  ]);
  await first.saveGameServerConfig(KIND_LOBBY);
  expect([...phone.keys()]).toEqual([
    '/Ombrel/Lobby/Atlas/AtlasLobby.webp',
    '/Ombrel/Lobby/Atlas/AtlasLobby.json',
    '/Ombrel/Lobby/LobbyConfig.json',
  ]);

  expect((await (await start()).checkResourceExist(lobby, 'AtlasLobby.json'))?.address).toBe(
    'file:///Ombrel/Lobby/Atlas/AtlasLobby.json',
  );
  published = { Atlas: [{ name: 'AtlasLobby', version: '1' }] };
  expect(await (await start()).checkResourceExist(lobby, 'AtlasLobby.json')).toBeUndefined();
});

test('a new version list makes only those files fresh that were saved with it', async () => {
  const first = await start();
  for (const id of [lobby, bonus]) void first.saveResource(id, [{ file: `${id.name}.json`, content }]);
  await first.saveGameServerConfig(KIND_LOBBY);

  published = { Atlas: [lobby, bonus].map(({ name }) => ({ name, version: 2 })) };
  const second = await start();
  void second.saveResource(lobby, [{ file: 'AtlasLobby.json', content }]);
  await second.saveGameServerConfig(KIND_LOBBY);

  const third = await start();
  expect(await third.checkResourceExist(lobby, 'AtlasLobby.json')).toBeDefined();
  expect(await third.checkResourceExist(bonus, 'AtlasBonus.json')).toBeUndefined();
});

test('two loads that end together write the version list one after the other', async () => {
  const files = await start();
  void files.saveResource(lobby, [{ file: 'AtlasLobby.json', content }]);
  await Promise.all([files.saveGameServerConfig(KIND_LOBBY), files.saveGameServerConfig(KIND_LOBBY)]);
  expect(lost).toEqual([]);
  expect(await (await start()).checkResourceExist(lobby, 'AtlasLobby.json')).toBeDefined();
});

test('an atlas is up to date once all its pages have come, however late', async () => {
  const files = await start();
  const pages = ['AtlasLobbyPack0.json', 'AtlasLobbyPack1.json'];
  for (const page of pages) files.expect(lobby, page);
  for (const [file, isWhole] of [
    [pages[0]!, false],
    [pages[1]!, true],
  ] as const) {
    void files.saveResource(lobby, [{ file, content }]);
    await files.saveGameServerConfig(KIND_LOBBY);
    expect((await files.checkResourceExist(lobby, pages[0]!)) !== undefined).toBe(isWhole);
  }
});

test.each<[string, ResourceKind | undefined, list: string, folder: string]>([
  ["the lobby's", KIND_LOBBY, 'LobbyConfig', 'Lobby'],
  ["the fish rooms'", KIND_GAME.BANCA.NORMAL, 'BanCaRoomConfig', 'Banca/Room'],
  ["the ocean room's", KIND_GAME.BANCA.OCEAN.LIFEOFPI, 'BanCaLOPConfig', 'Banca/LifeOfPi'],
  ["the mini games'", KIND_GAME.MINI_GAME.GENERAL, 'MiniGameConfig', 'MiniGame'],
  ["all games'", KIND_GAME.FUNNY.GENERAL, 'FunnyConfig', 'Funny'],
  ["a slot's", getKindByGameId(GameId.THAN_TAI), 'ThanTaiSlotConfig', 'Funny/ThanTai'],
  ["a table's", getKindByGameId(GameId.BACCARAT), 'BaccaratConfig', 'Funny/Baccarat'],
])(
  '%s pictures are kept in a folder of their own, by their own list of versions',
  async (_name, kind, list, folder) => {
    const asked: string[] = [];
    vi.stubGlobal('fetch', async (address: string) => {
      asked.push(address.replace(/\?.*/, ''));
      return Response.json(published);
    });
    const files = await start();
    await files.loadVersions(kind!);
    expect(asked.at(-1)).toBe(`/${list}.json`);
    void files.saveResource({ ...lobby, kind: kind! }, [{ file: 'AtlasLobby.json', content }]);
    await files.saveGameServerConfig(kind!);
    expect([...phone.keys()]).toEqual([`/Ombrel/${folder}/Atlas/AtlasLobby.json`, `/Ombrel/${folder}/${list}.json`]);
  },
);

test('emptying a cache that was never filled succeeds, without a file system it fails', async () => {
  const files = await start();
  expect(await files.deleteRootDirectory()).toBe(true);
  void files.saveResource(lobby, [{ file: 'AtlasLobby.json', content }]);
  await files.saveGameServerConfig(KIND_LOBBY);
  expect(await files.deleteRootDirectory()).toBe(true);
  expect(phone.size).toBe(0);
  // What comes later is kept in folders of its own.
  void files.saveResource(lobby, [{ file: 'AtlasLobby.json', content }]);
  await files.saveGameServerConfig(KIND_LOBBY);
  expect(await files.checkResourceExist(lobby, 'AtlasLobby.json')).toBeDefined();

  usePlatform({ isBrowser: false, files: { root: () => Promise.reject(new Error('refused')) } } as unknown as Platform);
  const refused = await start();
  expect(await refused.deleteRootDirectory()).toBe(false);
  expect(await refused.saveResource(lobby, [{ file: 'AtlasLobby.json', content }])).toBeUndefined();
});
