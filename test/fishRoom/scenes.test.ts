import { expect, test } from 'vitest';
import { scenes } from '../../sandbox/games/fish/scenes/index.ts';
import { seedsOf } from '../seeds.ts';
import { FishBench } from './FishBench.ts';
import type { FishPhone } from './FishPhone.ts';
import { Ledger } from './Ledger.ts';

/** With seeds also the late bosses die. */
const SECONDS = process.env['SEEDS'] ? 120 : 30;
const SEATS = 4;
/** A tournament needs the master server, and "alone" the app's own players catch fish that the server still has. */
const names = Object.keys(scenes).filter((name) => !/^(tournament|alone)/.test(name));
/** Four seeds show each scene from every seat. */
const visits = seedsOf(process.env['SEEDS'] ?? '1').flatMap((seed) =>
  names.map((scene, i) => ({ scene, seed, seat: (seed + i) % SEATS })),
);

/** Fish that the phone shows and that can't be caught any more. */
const ghostsOn = ({ room }: FishPhone, { table }: FishBench): number[] =>
  room.gameBoard.listFish.filter((fish) => fish.hasInView && !table.sea.get(fish.id)).map(({ id }) => id);

test.each(visits)('$scene: every win flies to its seat, and every fish can be caught (seed $seed)', (visit) => {
  const bench = new FishBench(visit.scene, visit.seed);
  const phone = bench.enter(visit);
  const ledger = new Ledger(phone);
  for (let second = 0; second < SECONDS; second++) {
    const before = ghostsOn(phone, bench);
    bench.pass(1, () => phone.fidget(bench.random));
    // The news of a catch may be under way.
    const still = ghostsOn(phone, bench).filter((id) => before.includes(id));
    expect(still, `after ${second} s`).toEqual([]);
  }
  expect(ledger.differences).toEqual({ unseen: [], unpaid: [] });
});
