import { expect, test, vi } from 'vitest';
import { installPortal } from './installPortal.ts';
import { loadDialogs } from './loadDialogs.ts';
import { pageText } from './pageText.ts';

test('texts that a bad line has kept away come with the next dialog', async () => {
  const fetching = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  const log = vi.spyOn(console, 'info').mockReturnValue();
  installPortal();
  const lost = ['the page texts could not be read:', expect.anything()];
  await vi.waitFor(() => expect(log).toHaveBeenCalledWith(...lost));
  // The line is still bad at the first one.
  await loadDialogs();
  await vi.waitFor(() => expect(log.mock.calls).toEqual([lost, lost]));
  fetching.mockRestore();
  await loadDialogs();
  await vi.waitFor(() => expect(pageText('Ok')).not.toBe(''));
});
