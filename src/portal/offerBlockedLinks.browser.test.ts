import { expect, test, vi } from 'vitest';
import { installPortal } from './installPortal.ts';
import { offerBlockedLinks } from './offerBlockedLinks.ts';
import { loadPageTexts } from './pageTexts.ts';

test('where no window opens, the player gets the link itself, which replaces the app', async () => {
  installPortal();
  await loadPageTexts('en');
  vi.spyOn(window, 'open').mockReturnValue(null);
  offerBlockedLinks();
  expect(window.open('https://pay.example/order?id=7&sum=2', '_blank')).toBeNull();
  const link = (): HTMLAnchorElement | null => document.querySelector('a[href^="https://pay.example"]');
  await expect.poll(() => link()?.checkVisibility()).toBe(true);
  const { href, target, textContent } = link()!;
  expect([href, target, textContent]).toEqual(['https://pay.example/order?id=7&sum=2', '', 'pay.example']);
});
