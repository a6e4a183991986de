import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MediaPlayer } from './services.ts';
import { WebMedia } from './WebMedia.ts';

/** A page's audio element, which a browser lets play only after a touch. */
class Sound {
  static all: Sound[] = [];
  static isAllowed = true;
  static isOnline = true;
  error: object | null = null;
  loop = false;
  muted = false;
  paused = true;
  ended = false;
  currentTime = 0;

  constructor() {
    Sound.all.push(this);
  }

  async play(): Promise<void> {
    if (!Sound.isAllowed) throw new Error('NotAllowedError');
    this.paused = false;
    if (!Sound.isOnline) this.error = {};
    if (this.error) this.onerror?.();
  }

  load(): void {
    this.error = null;
    this.paused = true;
  }

  onerror?(): void;

  onpause?(): void;
  pause(): void {
    this.paused = true;
    this.onpause?.();
  }
}

const page = new EventTarget();
/** As music, which isn't decoded. */
const create = (media: WebMedia, file: string): MediaPlayer => media.create(file, undefined, undefined, true);

/** Tells which sounds don't play then. */
async function tap(): Promise<boolean[]> {
  await Promise.resolve();
  page.dispatchEvent(new Event('click'));
  await Promise.resolve();
  return Sound.all.map(({ paused, error }) => paused || error !== null);
}

beforeEach(() => {
  Sound.all = [];
  vi.stubGlobal('Audio', Sound);
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
});
afterEach(() => {
  Sound.isAllowed = Sound.isOnline = true;
  vi.unstubAllGlobals();
});

test('an app that was left is silent, also in sounds made meanwhile, and stays so if the player has muted it', () => {
  const media = new WebMedia();
  const silent = (): boolean[] => Sound.all.map(({ muted }) => muted);
  create(media, 'music.mp3');
  media.rest(true);
  create(media, 'win.mp3');
  expect(silent()).toEqual([true, true]);
  media.rest(false);
  expect(silent()).toEqual([false, false]);

  media.muteAll();
  media.rest(true);
  media.rest(false);
  create(media, 'coin.mp3');
  expect(silent()).toEqual([true, true, true]);
});

test('music that the browser holds back starts with the first tap that it accepts, a single sound never does', async () => {
  Sound.isAllowed = false;
  const media = new WebMedia();
  create(media, 'music.mp3').play({ loop: -1 });
  create(media, 'win.mp3').play();
  create(media, 'first track.mp3').play({ isMusic: true });
  expect(await tap()).toEqual([true, true, true]);
  Sound.isAllowed = true;
  expect(await tap()).toEqual([false, true, false]);
});

test('music that the phone has stopped goes on with the next tap, music that the app has stopped does not', async () => {
  const media = new WebMedia();
  const [lobby] = [create(media, 'lobby.mp3'), create(media, 'game.mp3')].map(
    (player) => (player.play({ loop: true }), player),
  );
  lobby!.stop();
  Sound.all[1]!.pause();
  expect(await tap()).toEqual([true, false]);
});

test('a sound that was stopped begins anew', () => {
  const player = create(new WebMedia(), 'win.mp3');
  player.play();
  Sound.all[0]!.currentTime = 7;
  player.stop();
  expect(Sound.all[0]!.currentTime).toBe(0);
});

test('what could not be loaded in a dead spot is heard again: a sound when it is due, music after the next tap', async () => {
  const media = new WebMedia();
  const [music, win] = [create(media, 'music.mp3'), create(media, 'win.mp3')];
  Sound.isOnline = false;
  music.play({ loop: -1 });
  win.play();
  expect(await tap()).toEqual([true, true]);
  expect(music.isPlaying()).toBe(false);
  Sound.isOnline = true;
  expect(await tap()).toEqual([false, true]);
  win.play();
  expect(win.isPlaying()).toBe(true);
});
