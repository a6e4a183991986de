import { beforeEach, expect, test, vi } from 'vitest';
import { LatePicture, unloadLatePictures } from './LatePicture.ts';
import { MissingFile } from './ResourceFolder.ts';

const close = vi.fn();
const decode = vi.fn(() => Promise.resolve({ width: 64, height: 32, close }));
const read = vi.fn(() => Promise.resolve(new Blob()));

class Pixels {
  readonly data: Uint8ClampedArray;
  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.data = new Uint8ClampedArray(width * height * 4);
  }
}

function latePicture(): LatePicture {
  return new LatePicture({ size: { w: 64, h: 32 }, frames: [{ x: 32, y: 0, w: 32, h: 32 }], read });
}

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('createImageBitmap', decode);
  vi.stubGlobal('ImageData', Pixels);
});

test('a late picture comes when the renderer wants it, and is only decoded anew once it has been given up', async () => {
  const picture = latePicture();
  const onUpdate = vi.fn();
  picture.on('update', onUpdate);
  expect([picture.width, picture.isAsleep, read.mock.calls.length]).toEqual([64, true, 0]);

  for (const visit of [1, 2]) {
    // Two frames are drawn before the pixels are there.
    const before = visit === 1 ? 'image' : 'unknown';
    expect([picture.uploadMethodId, picture.uploadMethodId, picture.isAsleep]).toEqual([before, before, false]);
    await vi.waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(visit));
    expect([picture.uploadMethodId, close.mock.calls.length, decode.mock.calls.length]).toEqual([
      'image',
      visit - 1,
      visit,
    ]);
    // The renderer has sent them.
    await Promise.resolve();
    expect(close).toHaveBeenCalledTimes(visit);
    unloadLatePictures();
    expect(picture.isAsleep).toBe(true);
  }
  picture.destroy();
  expect([read.mock.calls.length, close.mock.calls.length]).toEqual([1, 2]);
});

test('a shadow stands for each frame until its picture has come, however often the network fails', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const picture = latePicture();
  read.mockRejectedValueOnce(new TypeError('Failed to fetch')).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(picture.uploadMethodId).toBe('image');
  const { data, width } = picture.resource as ImageData;
  expect([width, picture.width, data[3], data[(width + 6) * 4 + 3]! > 50]).toEqual([8, 64, 0, true]);
  await vi.advanceTimersByTimeAsync(10_000);
  expect([read.mock.calls.length, picture.isAsleep]).toEqual([3, false]);

  const missing = latePicture();
  read.mockRejectedValue(new MissingFile('AtlasBoss.webp'));
  expect(missing.uploadMethodId).toBe('image');
  await vi.advanceTimersByTimeAsync(10_000);
  expect([read.mock.calls.length, missing.uploadMethodId]).toEqual([4, 'unknown']);
  vi.useRealTimers();
});
