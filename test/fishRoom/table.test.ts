import { expect, test, vi } from 'vitest';
import type { Player } from '../../sandbox/Players.ts';
import { seedsOf } from '../seeds.ts';
import { FishBench } from './FishBench.ts';
import type { FishPhone } from './FishPhone.ts';

const SCENES = [
  'default',
  'home-33',
  'home-57',
  'items',
  'skills',
  'guns',
  'bonus-match',
  'catch-chain',
  'catch-gifts',
];
const ROUNDS = 4;

/** Each phone runs an app of its own. */
async function loadApp(): Promise<typeof FishPhone> {
  vi.resetModules();
  return (await import('./FishPhone.ts')).FishPhone;
}

/** The balance of everybody at the table, as a phone shows it. */
const balancesOn = ({ room }: FishPhone): Record<number, number> =>
  Object.fromEntries(room.seats.listBaseStation.map(({ userID, coin }) => [userID, coin]));

test.each(seedsOf(process.env['SEEDS'] ?? '1'))(
  'phones at one table agree, whoever joins, leaves or is cut off (seed %i)',
  async (seed) => {
    const apps = [await loadApp(), await loadApp(), await loadApp()];
    const bench = new FishBench('default', seed);
    const { random, portal } = bench;
    const accounts: Player[] = apps.map(() => bench.newPlayer());
    const phones: (FishPhone | undefined)[] = apps.map(() => undefined);
    for (let round = 0; round < ROUNDS; round++) {
      const scene = random.pick(SCENES);
      bench.play(scene);
      for (let step = 0; step < 6; step++) {
        const at = random.between(0, 2);
        const phone = phones[at];
        if (!phone) phones[at] = bench.enter({ account: accounts[at]!, Phone: apps[at]! });
        else if (random.chance(0.3)) {
          bench.leave(phone);
          phones[at] = undefined;
        }
        bench.pass(random.between(1, 10), () => bench.phones.forEach((one) => one.fidget(random)));
      }
      phones.forEach((phone, at) => (phones[at] = phone ?? bench.enter({ account: accounts[at]!, Phone: apps[at]! })));

      // Until all coins have landed.
      while (bench.table.match) bench.pass(1);
      bench.play('quiet');
      for (const { room } of bench.phones) room.displayController.firing.onMouseUpToStopFire();
      bench.pass(60);
      const [first, ...others] = bench.phones.map(balancesOn);
      for (const other of others) expect(other, scene).toEqual(first);
      for (const { id } of accounts) expect(first![id], scene).toBe(portal.wallet.balance(id));
    }
  },
);
