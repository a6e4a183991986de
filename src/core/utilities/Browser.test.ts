import { afterEach, expect, test, vi } from 'vitest';
import { Browser } from './Browser.ts';

afterEach(() => vi.unstubAllGlobals());

const LINUX = 'Mozilla/5.0 (X11; Linux x86_64) Chrome/147.0.0.0 Safari/537.36';
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/18.0 Safari/605.1.15';

test.each([
  ['an Android phone', 'Mozilla/5.0 (Linux; Android 14; K) Chrome/147.0.0.0 Mobile', 'Linux armv81', 5, true, true],
  ['an Android tablet that asks for desktop pages', LINUX, 'Linux x86_64', 10, true, true],
  ['an iPad', MAC, 'MacIntel', 5, true, true],
  ['a desktop', LINUX, 'Linux x86_64', 0, false, false],
  ['a Mac', MAC, 'MacIntel', 0, false, false],
  ['a laptop with a touch screen', LINUX, 'Linux x86_64', 10, false, false],
])('%s is known', (_name, userAgent, platform, maxTouchPoints, isCoarse, isMobile) => {
  vi.stubGlobal('navigator', { userAgent, platform, maxTouchPoints });
  vi.stubGlobal('matchMedia', () => ({ matches: isCoarse }));
  expect(Browser.isMobile).toBe(isMobile);
});
