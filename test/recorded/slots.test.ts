import { test } from 'vitest';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Recorder } from './Recorder.ts';

test('candy is played as recorded', async () => {
  const visit = await Recorder.inLobby();
  const { bench } = visit;
  await visit.step('open the game', () => bench.openGame(GameId.CANDY), 3);
  for (const result of ['small win', 'free spins']) {
    bench.portal.outcomes.order(String(GameId.CANDY), result);
    await visit.tap('btnSpin', 12);
  }
  await visit.end('candy.txt');
});
