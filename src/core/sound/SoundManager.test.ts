import { beforeEach, expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { AppInfo } from '../AppInfo.ts';
import type { PreLoaderPort } from '../ports/shell.ts';
import { SoundManager } from './SoundManager.ts';

const players: string[] = [];
const muted = vi.fn();
const save = vi.fn();

beforeEach(() => {
  players.length = 0;
  const player = { play: vi.fn(), stop: vi.fn(), release: vi.fn(), getDuration: () => 3 };
  const create = (path: string) => (players.push(path), player);
  usePlatform({ media: { create, muteAll: () => muted(true), unmuteAll: () => muted(false) } } as unknown as Platform);
  AppInfo.preLoader = { storageController: { save } } as unknown as PreLoaderPort;
});

test('a file has one player until the manager lets go of it', () => {
  const sounds = new SoundManager();
  expect(sounds.getDuration('click.mp3')).toBe(0);
  sounds.play('');
  sounds.play('click.mp3');
  sounds.stopAll();
  sounds.play('click.mp3', { loop: -1 });
  expect(players).toEqual(['click.mp3']);
  sounds.dispose();
  sounds.play('click.mp3');
  expect(players).toHaveLength(2);
});

test('muting holds for every manager and is saved', () => {
  new SoundManager().IsMuteAll = true;
  expect(save).toHaveBeenCalled();
  new SoundManager().init();
  expect(muted).toHaveBeenLastCalledWith(true);
});
