import { beforeEach, expect, test, vi } from 'vitest';
import { BrowserPlatform } from './BrowserPlatform.ts';

const platform = new BrowserPlatform();
const page = Object.assign(new EventTarget(), { hidden: false, getElementById: (_id: string): unknown => null });

beforeEach(() => vi.stubGlobal('document', page));

test('the page shows that the app is busy, as long as it is', () => {
  const shown: boolean[] = [];
  page.getElementById = (id) =>
    id === 'busy' ? { toggleAttribute: (_: string, isOn: boolean) => shown.push(!isOn) } : null;
  platform.showSpinner();
  platform.hideSpinner();
  expect(shown).toEqual([true, false]);
});

test('a window beside the app can be closed, and has no way to the page of the app', () => {
  const opened = { opener: {} as object | null, close: vi.fn() };
  const open = vi.fn(() => opened as typeof opened | null);
  vi.stubGlobal('window', { open });
  const beside = platform.openWindow('https://a.test/', '_system')!;
  beside.close();
  expect([open.mock.calls[0], opened.opener, opened.close.mock.calls.length]).toEqual([
    ['https://a.test/', '_blank'],
    null,
    1,
  ]);
  open.mockReturnValue(null);
  expect(platform.openWindow('https://a.test/')).toBeUndefined();
});

test('the screen stays on, also after the page was hidden', () => {
  const request = vi.fn(() => Promise.resolve());
  Object.assign(navigator, { wakeLock: { request } });
  platform.keepAwake();
  for (const hidden of [true, false]) {
    page.hidden = hidden;
    page.dispatchEvent(new Event('visibilitychange'));
  }
  expect(request).toHaveBeenCalledTimes(2);
});
