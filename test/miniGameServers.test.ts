import { expect, test } from 'vitest';
import { Coin } from '../src/core/utilities/coins.ts';
import { shownTexts } from './benchParts.ts';
import { LobbyBench } from './lobbyBench.ts';
import { changeServers } from './otherServers.ts';
import { miniGameServers } from './otherServers/miniGameServers.ts';
import { playedMiniGames } from './playedMiniGames.ts';

/** Whatever an operator's older servers send, a whole visit must work. */
const others = Object.keys(miniGameServers) as (keyof typeof miniGameServers)[];

async function visit(folder: string): Promise<LobbyBench> {
  const bench = await LobbyBench.start();
  await bench.signIn();
  changeServers(bench, others);
  bench.control({ do: 'cut', server: playedMiniGames[folder]!.name });
  await bench.pass(2);
  for (const button of ['miniGameButton', `mini_${playedMiniGames[folder]!.icon}`]) {
    bench.tap(button);
    await bench.pass(2);
  }
  return bench;
}

test.each(['minislot', 'minipoker'])('%s can be played with servers that tell only what they must', async (folder) => {
  const { id, name, outcomes } = playedMiniGames[folder]!;
  const bench = await visit(folder);
  const spin = async (): Promise<void> => {
    bench.tap(`${name}Spin`);
    await bench.pass(12);
    expect(bench.texts).toContain(Coin(bench.wallet));
  };
  const { wallet } = bench;
  bench.portal.outcomes.order(String(id), outcomes[0]);
  await spin();
  expect(bench.wallet).toBeGreaterThan(wallet);
  bench.portal.wallet.set(bench.player, 0);
  bench.tap(`${name}Spin`);
  await bench.passUntil(() => bench.texts.includes('enough'));
  bench.portal.wallet.set(bench.player, wallet);
  await spin();
  expect(bench.wallet).not.toBe(wallet);
  bench.tap(`${name}_btnHistory`);
  // A list that never comes is no lost connection.
  await bench.pass(30);
  expect(bench.texts).not.toContain('connecti');
});

test('Tai Xiu shows the round, the balance and the bet with servers that tell them as all games do', async () => {
  const bench = await visit('minitaixiu');
  const { wallet } = bench;
  const rounds = (): string[] => bench.texts.match(/#\d+/g) ?? [];
  await bench.passUntil(() => rounds().length > 0);
  bench.tap('miniTaiXiuBigField');
  await bench.pass(1);
  bench.tap('miniTaiXiuAmount10');
  await bench.pass(1);
  expect(bench.wallet).toBeLessThan(wallet);
  expect(shownTexts(bench.find('miniTaiXiu')!)).toContain(Coin(bench.wallet));
});
