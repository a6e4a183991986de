import { expect, test, vi } from 'vitest';
import { LatePicture, unloadLatePictures } from './LatePicture.ts';

test('a late picture is decoded when the renderer wants it, also once it has been given up', async () => {
  const close = vi.fn();
  const decode = vi.fn(() => Promise.resolve({ width: 64, height: 32, close }));
  vi.stubGlobal('createImageBitmap', decode);
  const picture = new LatePicture(new Blob(), { w: 64, h: 32 });
  const onUpdate = vi.fn();
  picture.on('update', onUpdate);
  expect([picture.width, picture.isAsleep, decode.mock.calls.length]).toEqual([64, true, 0]);

  for (const visit of [1, 2]) {
    // Two frames are drawn before the pixels are there.
    expect([picture.uploadMethodId, picture.uploadMethodId]).toEqual(['unknown', 'unknown']);
    await vi.waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(visit));
    expect([picture.uploadMethodId, picture.isAsleep, decode.mock.calls.length]).toEqual(['image', false, visit]);
    unloadLatePictures();
    expect([picture.isAsleep, close.mock.calls.length]).toEqual([true, visit]);
  }
  picture.destroy();
  expect(close).toHaveBeenCalledTimes(2);
});
