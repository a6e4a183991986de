import { expect, test, vi } from 'vitest';
import { SoundManager } from '../../core/sound/SoundManager.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { PhoneFile, Platform } from '../../platform/Platform.ts';
import { fileController } from '../files/FileController.ts';
import { KIND_LOBBY } from '../files/resourceKinds.ts';
import { loadSounds } from './loadSounds.ts';

test('a sound whose copy on the phone is damaged is saved anew, but not each time that it fails', async () => {
  let fail = (): void => {};
  const create = vi.fn((_address: string, _onFinish: unknown, onError: () => void) => {
    fail = onError;
    return { play: vi.fn() };
  });
  usePlatform({ media: { create } } as unknown as Platform);
  vi.stubGlobal('fetch', async () => new Response('whole'));
  vi.spyOn(fileController, 'isKeeping', 'get').mockReturnValue(true);
  vi.spyOn(fileController, 'checkResourceExist').mockResolvedValue({ address: 'file:///Click.mp3' } as PhoneFile);
  const save = vi.spyOn(fileController, 'saveResource').mockResolvedValue(undefined);
  await loadSounds(['Click.mp3'], KIND_LOBBY, 'app');
  new SoundManager().playSound('Click');
  expect(create.mock.lastCall![0]).toBe('file:///Click.mp3');
  expect(save).not.toHaveBeenCalled();

  for (let tries = 0; tries < 2; tries++) fail();
  await vi.waitFor(() => expect(save).toHaveBeenCalledOnce());
  const [{ file, content }] = save.mock.lastCall![1] as [{ file: string; content: Blob }];
  expect([file, await content.text()]).toEqual(['Click.mp3', 'whole']);
});
