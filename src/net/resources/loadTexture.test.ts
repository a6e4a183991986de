import { expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { loadTexture } from './loadTexture.ts';

const network = { type: 'none', onOnline: vi.fn((_callback: () => void) => () => undefined) };
usePlatform({ network, files: { loadable: (address: string) => address } } as unknown as Platform);
const decode = vi.fn();
vi.stubGlobal(
  'Image',
  class {
    decode = decode;
  },
);

test('a picture requested offline loads when the network returns; a missing one gives undefined', async () => {
  decode.mockRejectedValueOnce(new Error('no network')).mockResolvedValue(undefined);
  const picture = loadTexture('/banner.webp');
  await vi.waitFor(() => expect(network.onOnline).toHaveBeenCalled());
  network.type = 'wifi';
  network.onOnline.mock.calls[0]?.[0]();
  expect(await picture).toBeDefined();

  decode.mockRejectedValueOnce(new Error('no such file'));
  expect(await loadTexture('/missing.webp')).toBeUndefined();
  expect(await loadTexture('/missing.webp')).toBeDefined();
});
