import { expect, test, vi } from 'vitest';
import { loadBuyCoin } from './pageExtras.ts';
import type { PageSettings } from './pageSettings.ts';

const hexadecimal = 'a'.repeat(96);
const base64 = 'a'.repeat(64);

test.each([
  [`sha384-${base64}`, 1],
  [base64, 0],
  [hexadecimal, 0],
  [`SHA384:${hexadecimal}`, 0],
])('with the digest %s the buy-coin script is asked for %d times', (buyCoinDigest, scripts) => {
  vi.spyOn(console, 'error').mockReturnValue();
  loadBuyCoin({ portal: '', buyCoinDigest } as PageSettings, 0);
  const asked = document.querySelectorAll('script[src$="buy-coin/popup.js"]');
  for (const script of asked) script.remove();
  expect(asked.length).toBe(scripts);
});
