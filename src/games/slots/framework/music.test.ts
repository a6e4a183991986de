import { expect, test, vi } from 'vitest';
import { openSlot } from '../../../../test/everyGame.ts';
import type { SlotSoundBase } from './SlotSoundBase.ts';

test.each([
  ['mono', 3],
  ['v88', 2],
])('%s: its %i tracks follow each other without end', async (name, count) => {
  const sounds = (await openSlot(name)).scene.soundController as SlotSoundBase;
  const play = vi.spyOn(sounds, 'playSound');
  sounds.startMusic();
  for (let i = 1; i < 3 * count; i++) play.mock.lastCall![1]!.complete!();
  const played = play.mock.calls.map(([track]) => track);
  expect(new Set(played).size).toBe(count);
  expect(played).toEqual([0, 1, 2].flatMap(() => played.slice(0, count)));
});
