import { expect, onTestFinished, test, vi } from 'vitest';
import { SoundManager } from '../src/core/sound/SoundManager.ts';
import { Sounds } from '../src/core/sound/Sounds.ts';
import { BaccaratSoundManager } from '../src/games/cards/baccarat/effects/BaccaratSoundManager.ts';
import { TienLenSoundController } from '../src/games/cards/tienlen/TienLenSoundController.ts';
import { FishSoundController } from '../src/games/fish/sound/FishSoundController.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { LobbyBench } from './lobbyBench.ts';

type Sound = Record<string, () => void>;

test.each([
  ['Baccarat', BaccaratSoundManager, ['CountDown', 'DealCard', 'EffectChip', 'EffectChips']],
  ['Tien Len', TienLenSoundController, ['DealCard', 'SoundThoiGian']],
  ['the fish room', FishSoundController, ['SoundMiniBoss', 'BGMerMaid']],
])('%s: a lasting sound ends when it must, and no other ends with it', (_game, Controller, names) => {
  onTestFinished(() => void vi.restoreAllMocks());
  vi.spyOn(Sounds, 'get').mockImplementation((name) => name);
  vi.spyOn(Sounds, 'has').mockReturnValue(true);
  const playing = new Set<unknown>();
  vi.spyOn(SoundManager.prototype, 'isPlaying').mockImplementation((path) => playing.has(path));
  vi.spyOn(SoundManager.prototype, 'play').mockImplementation((path) => void playing.add(path));
  vi.spyOn(SoundManager.prototype, 'stop').mockImplementation((path) => void playing.delete(path));
  const sounds = new Controller() as unknown as Sound;
  for (const name of names) sounds[`play${name}`]!();
  const left = names.map((name) => (sounds[`stop${name}`]!(), playing.size));
  expect(left).toEqual(names.map((_, index) => names.length - 1 - index));
});

test('who leaves Baccarat in the last seconds for bets no longer hears the clock', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.BACCARAT);
  const isHeard = (): boolean => bench.sound('CountDown')?.paused === false;
  await bench.passUntil(isHeard);
  bench.screens.showLobbyScreen();
  await bench.pass(1);
  expect(isHeard()).toBe(false);
});
