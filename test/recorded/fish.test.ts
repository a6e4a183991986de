import { test } from 'vitest';
import { Recorder } from './Recorder.ts';

test('fish are caught, as recorded', async () => {
  const visit = await Recorder.inLobby();
  const { bench } = visit;
  bench.control({ do: 'scene', scene: 'quiet' });
  await visit.step('open the room', () => bench.openFishRoom(), 10);
  await visit.end('fish.txt');
});
