import { expect, test, vi } from 'vitest';
import { seedsOf } from '../seeds.ts';
import { FishBench } from './FishBench.ts';
import type { Visit } from './FishBench.ts';
import type { FishPhone } from './FishPhone.ts';

const PLAYERS = 3;
const ROUNDS = 8;
const STEPS = 6;
/** Pixels, more than any fish swims in a frame of these phones. */
const APART = 100;
// prettier-ignore
const SCENES = ['default', 'home-33', 'home-57', 'items', 'skills', 'guns', 'bonus-match', 'catch-chain', 'catch-gifts'];

/** Each phone runs an app of its own. */
async function loadApp(): Promise<typeof FishPhone> {
  vi.resetModules();
  // Like that of the first app, the tweens' own clock stands still.
  (await import('gsap')).gsap.ticker.wake = () => {};
  return (await import('./FishPhone.ts')).FishPhone;
}

/** The balance of everybody at the table, as a phone shows it. */
const balancesOn = ({ room }: FishPhone): Record<number, number> =>
  Object.fromEntries(room.seats.listBaseStation.map(({ userID, coin }) => [userID, coin]));

test.each(seedsOf(process.env['SEEDS'] ?? '1'))(
  'phones at one table agree, whoever joins, leaves or is cut off (seed %i)',
  async (seed) => {
    const bench = new FishBench('default', seed);
    const { random, portal } = bench;
    const players: (Required<Pick<Visit, 'account' | 'Phone'>> & { phone?: FishPhone })[] = [];
    for (let i = 0; i < PLAYERS; i++) players.push({ account: bench.newPlayer(), Phone: await loadApp() });
    for (let round = 0; round < ROUNDS; round++) {
      const scene = random.pick(SCENES);
      bench.play(scene);
      for (let step = 0; step < STEPS; step++) {
        const player = random.pick(players);
        if (!player.phone) {
          player.phone = bench.enter(player);
        } else if (random.chance(0.3)) {
          bench.leave(player.phone);
          delete player.phone;
        }
        bench.pass(random.between(1, 10), () => bench.phones.forEach((phone) => phone.fidget(random)));
      }
      for (const player of players) player.phone ??= bench.enter(player);

      // Until all coins have landed.
      while (bench.table.match) bench.pass(1);
      bench.play('quiet');
      for (const { room } of bench.phones) room.displayController.firing.onMouseUpToStopFire();
      bench.pass(60);
      const [first, ...others] = bench.phones.map(balancesOn);
      for (const other of others) expect(other, scene).toEqual(first);
      for (const { account } of players) expect(first![account.id], scene).toBe(portal.wallet.balance(account.id));
    }
  },
);

test.each(['formation-8', 'home-103'])('%s: a slow phone shows the fish where the others do', async (scene) => {
  const bench = new FishBench('quiet');
  const [fast, slow] = [bench.enter({ Phone: await loadApp() }), bench.enter({ Phone: await loadApp() })];
  slow.slowDown(2);
  bench.play(scene);
  for (let second = 0; second < 90; second++) {
    bench.pass(1);
    const elsewhere = fast.room.gameBoard.listFish.filter(({ id, hasInView, stageX, stageY }) => {
      const same = slow.room.gameBoard.getFishByID(id);
      return hasInView && same && Math.hypot(same.stageX - stageX, same.stageY - stageY) > APART;
    });
    // A thunder may reach a fish at the edge on one phone only.
    expect(elsewhere.length, `after ${second} s`).toBeLessThan(2);
  }
});
