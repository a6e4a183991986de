import { expect, test } from 'vitest';
import { KingHandleController } from '../src/net/game/KingHandleController.ts';
import { openRoom } from './everyGame.ts';

test.each(['xocdia', 'taixiu'] as const)('%s: who stands up leaves only their own seat', async (name) => {
  const bench = await openRoom(name, { overrides: { ShowPopupBetRate: false } });
  const [dara] = ['Dara', 'Malis'].map((nickName) => bench.seatAnother(nickName, 70_000));
  const seated = (): string[] => {
    bench.pass(1);
    return bench.texts(bench.scene).filter((text) => text === 'Dara' || text === 'Malis');
  };
  const before = seated();
  KingHandleController.onPlayerToSpectator(bench.room.id, dara!.id);
  expect([before, seated()]).toEqual([['Dara', 'Malis'], ['Malis']]);
});
