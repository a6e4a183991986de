import { expect, test } from 'vitest';
import { KingHandleController } from '../src/net/game/KingHandleController.ts';
import { RequestKeys } from '../src/net/protocol/RequestKeys.ts';
import { openRoom, openTable, tableNames } from './everyGame.ts';

const RICH = 50_000_000;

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

test.each(['xocdia', 'doanso'] as const)('%s: who stands up is no longer counted', async (name) => {
  const bench = await openRoom(name, { overrides: { ShowPopupBetRate: false } });
  const dara = bench.seatAnother('Dara', 70_000);
  const before = bench.texts('btnUserList');
  KingHandleController.onPlayerToSpectator(bench.room.id, dara.id);
  expect([before, bench.texts('btnUserList')]).toEqual([['2 Online'], ['1 Online']]);
});

test.each(tableNames)('%s: my last coins can be staked, however much others have staked there', async (name) => {
  const { bench, places } = await openTable(name);
  const dara = bench.seatAnother('Dara', RICH);
  bench.sent.length = 0;
  for (const place of places) bench.tap(place);
  const bets = bench.sent.filter((body) => 'bco' in body);
  const stake = Number(bets[0]!['bco']);
  bench.order('next');
  bench.pass(6);
  bench.fillWallet(4 * stake);
  bench.tap(places[0]);
  for (const bet of bets) {
    const p = { ...bet, bco: 7 * stake, mid: bench.room.matchId };
    bench.tellServer({ c: RequestKeys.GAME, p }, dara);
  }
  for (const place of [...places, places[0]]) bench.tap(place);
  if (name === 'xocdia') bench.tap('btnAgree');
  expect([dara.balance, bench.balance]).toEqual([RICH - 14 * stake, 0]);
});
