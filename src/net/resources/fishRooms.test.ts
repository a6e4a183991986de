import { expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { loadGame, loadLateRoomPictures } from './fishRooms.ts';
import { hastenLatePictures } from './LatePicture.ts';

const atlases = ['AtlasBonusGame', 'AtlasFish', 'AtlasBoss32', 'AtlasGun105', 'AtlasBossMini'];
const none = { ResourceInfo: {} };

/** The pictures asked for since the last look. */
let asked: string[] = [];
const look = (): string[] => asked.splice(0);

test('a fish room opens without the pictures of bosses, guns and side games, which follow until the player leaves', async () => {
  Object.assign(PreLoaderConfig, {
    FolderResourcesExternal: 'fish',
    ResourceGeneralExternal: { ResourceInfo: { Atlas: atlases.map((name) => `${name}.json`) } },
    RoomThuong: none,
    ResourceGameApp: { Sounds: [] },
    TemplateFishTrace: { listFile: [] },
  });
  vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close: () => undefined }));
  vi.stubGlobal('fetch', async (url: string) => {
    const [, name, ending] = /(\w+)\.(\w+)$/.exec(url) ?? [];
    if (ending === 'webp') asked.push(name!);
    const frames = { [`${name}.png`]: { frame: { x: 0, y: 0, w: 8, h: 8 } } };
    return Response.json({ frames, meta: { image: `${name}.webp`, scale: '1', size: { w: 64, h: 64 } } });
  });

  await loadGame('RoomThuong');
  expect(look()).toEqual(['AtlasFish']);

  hastenLatePictures('AtlasGun105');
  await vi.waitFor(() => expect(look()).toEqual(['AtlasGun105']));

  await loadLateRoomPictures(() => asked.length < 2);
  expect(look()).toEqual(['AtlasBossMini', 'AtlasBoss32']);

  await loadLateRoomPictures(() => true);
  expect(look()).toEqual(['AtlasBonusGame']);
});
