/*
 * Starts a spin with automatic play on, switches it off once the spin button can be tapped again,
 * and expects the balance to stay unchanged during a further wait.
 */
import { expect, test } from 'vitest';
import { MiniBench } from '../../../test/miniBench.ts';
import { GameId } from '../../net/protocol/gameIds.ts';

test('no spin follows when automatic play is switched off while the next one is counted down to', async () => {
  const bench = await MiniBench.playing('iconSlot');
  bench.order(GameId.MINI_SLOT, 'nothing', 'nothing');
  bench.tap('miniSlotAuto', 'miniSlotSpin');
  do bench.pass(0.5);
  while (!bench.canTap('miniSlotSpin'));
  const { balance } = bench;
  bench.tap('miniSlotAuto');
  bench.pass(20);
  expect(bench.balance).toBe(balance);
});
