import { NineSliceSprite, Texture } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { loadTheme } from './loadTheme.ts';
import { Theme } from './Theme.ts';

vi.mock('../../net/resources/loadTexture.ts', () => ({
  loadTexture: (address: string) => Promise.resolve(address === '/themes/up.png' ? Texture.WHITE : undefined),
}));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a theme changes what it names, and a picture that is missing leaves the drawn look', async () => {
  const file = {
    thumbSize: 30,
    skins: { button: { up: { picture: 'up.png', border: 4 }, down: { picture: 'no.png' } } },
  };
  vi.stubGlobal('fetch', () => Promise.resolve(Response.json(file)));
  await loadTheme('/themes/theme.json');
  expect(Theme.global.thumbSize).toBe(30);
  expect(Theme.global.getSkin('button', 'up')).toBeInstanceOf(NineSliceSprite);
  expect(Theme.global.getSkin('button', 'down')).not.toBeInstanceOf(NineSliceSprite);
});

test('the start goes on without a theme that fails or never comes', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('fetch', () => Promise.resolve(new Response('', { status: 404 })));
  await loadTheme('/themes/theme.json');
  vi.useFakeTimers();
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  const loading = loadTheme('/themes/theme.json');
  await vi.advanceTimersByTimeAsync(10_000);
  await loading;
});
