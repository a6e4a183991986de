import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { GameIcon } from './GameIcon.ts';

const { arrivals } = vi.hoisted(() => ({ arrivals: [] as ((picture: unknown) => void)[] }));
vi.mock('../../net/resources/loadTexture.ts', () => ({
  loadTexture: () => new Promise((resolve) => arrivals.push(resolve)),
}));

test('a game has its place in the lobby before its picture has come', async () => {
  AppInfo.gameSetting.language = { key: 'en' } as LanguageOption;
  const icon = new GameIcon({ gameId: 426, texture: 'candy', size: 0 }, () => undefined);
  expect(icon.width).toBeGreaterThan(GameIcon.FACE.width);
  arrivals[0]?.(Texture.WHITE);
  await new Promise(setImmediate);
  expect(icon.width).toBe(Texture.WHITE.width);
});
