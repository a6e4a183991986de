/*
 * Checks when the room's music starts, how it goes round, and how the loop of the small bosses is
 * shared. Players are replaced by mocks, and Sounds is filled with empty entries because only the
 * names matter. Sounds is shared by the tests and isn't emptied, so the first test depends on
 * running before a first track is set.
 */
import { expect, test, vi } from 'vitest';
import { soundLoadedObservable, Sounds } from '../../../core/sound/Sounds.ts';
import { FishSoundController } from './FishSoundController.ts';
import { Playlist } from './Playlist.ts';

test('the music waits through other sounds for its first track, and then starts once', () => {
  const playSound = vi.fn();
  new Playlist({ playSound, stopSound: vi.fn() }).start();
  soundLoadedObservable.notifyObservers();
  expect(playSound).not.toHaveBeenCalled();

  Sounds.set('bgmusic1', {} as never);
  soundLoadedObservable.notifyObservers();
  // start removes its callback once the track is there, so this second notice must not play it
  // again.
  soundLoadedObservable.notifyObservers();
  expect(playSound.mock.calls.map(([name]) => name)).toEqual(['bgmusic1']);
});

test('the music of the small bosses plays on until the last one has gone', () => {
  const sounds = new FishSoundController();
  const playing = new Set<string>();
  // Names are added but not taken out, so the second boss finds the loop already playing.
  const playSound = vi.spyOn(sounds, 'playSound').mockImplementation((name) => void playing.add(name));
  const stopSound = vi.spyOn(sounds, 'stopSound').mockReturnValue();
  vi.spyOn(sounds, 'isSoundPlaying').mockImplementation((name) => playing.has(name));
  sounds.playSoundMiniBoss();
  sounds.playSoundMiniBoss();
  sounds.stopSoundMiniBoss();
  expect(playSound).toHaveBeenCalledTimes(1);
  // Checked by name, because each arrival also stops the sound that announces a boss.
  expect(stopSound).not.toHaveBeenCalledWith('BgBossMini');
  sounds.stopSoundMiniBoss();
  expect(stopSound).toHaveBeenCalledWith('BgBossMini');
});

test('after its last track the music begins anew with all of them', () => {
  const tracks = ['bgmusic1', 'bgmusic2', 'bgmusic3'];
  for (const track of tracks) Sounds.set(track, {} as never);
  const played: string[] = [];
  let end = (): void => {};
  const playSound = (name: string, { complete }: { complete: () => void }): void => {
    played.push(name);
    end = complete;
  };
  new Playlist({ playSound, stopSound: vi.fn() }).start();
  // One start and 14 ends make 15 plays, which is five rounds of three.
  for (let i = 1; i < 15; i++) end();
  // The order within a round is random, so each round is sorted before it is compared.
  const rounds = [0, 3, 6, 9, 12].map((from) => played.slice(from, from + 3).toSorted());
  expect(rounds).toEqual(rounds.map(() => tracks));
});
