import { expect, test, vi } from 'vitest';
import { BrowserPlatform } from './BrowserPlatform.ts';

test('a page that opens in another tab cannot lead the app elsewhere', () => {
  const open = vi.spyOn(globalThis, 'open');
  const opened = new BrowserPlatform().openWindow('/gallery.html');
  expect(open.mock.results[0]?.value.opener).toBeNull();
  opened?.close();
});
