import { expect, test, vi } from 'vitest';
import { luckySpinModule } from '../../../sandbox/games/luckyspin/index.ts';
import { Wheel } from '../../../sandbox/games/luckyspin/Wheel.ts';
import { playerOf, seeds } from '../../../test/seeds.ts';
import { WebGameBench } from '../../../test/webGameBench.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { LuckySpinWebHelper } from '../../portal/LuckySpinWebHelper.ts';
import { Game } from './index.ts';

const STEPS = 60;
const LONGEST_DELAY = 2;
const ORDERS = ['refuse', 'noMatch', 'uncollected', 'giftCode', 1, 3];

test.each(seeds)('after any play on a bad network, turns and coins are true and the wheel turns (seed %i)', (seed) => {
  const random = playerOf(seed);
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  for (const page of ['showPopupVQMMWithDraw', 'showPopupHistorySpin'] as const)
    vi.spyOn(LuckySpinWebHelper, page).mockReturnValue();
  vi.spyOn(ClientWebHelper, 'showDeposit').mockReturnValue();
  const config = { isUseWS: random.chance(0.5), isEnableBetting: random.chance(0.3) };
  const bench = new WebGameBench<Game>(luckySpinModule, { Game }, config);
  const wheel = Wheel.of(bench.portal, bench.account);
  wheel.turns = random.pick([0, 1, 40]);
  bench.latency = () => random.next() * random.pick([0.3, LONGEST_DELAY]);
  bench.enter();
  for (let step = 0; step < STEPS; step++) {
    const roll = random.next();
    if (roll < 0.35) bench.tap('ButtonSpinRotation');
    else if (roll < 0.8) bench.tapSomething(random);
    else if (roll < 0.86) bench.loses = random.pick(['request', 'reply']);
    else if (roll < 0.9) bench.leave();
    else bench.order(random.pick(ORDERS));
    bench.pass(random.pick([0, 0.1, 1, 3, 8]));
    if (!bench.scene) bench.enter();
  }

  bench.loses = undefined;
  bench.portal.outcomes.clear();
  wheel.turns += 5;
  for (let popups = 0; popups < 5; popups++) {
    bench.tap('overlay');
    bench.pass(12);
  }
  const spins = bench.count('Spin');
  for (let presses = 0; presses < 5 && bench.count('Spin') === spins; presses++) {
    bench.tap('overlay', 'item1', 'ButtonSpinRotation');
    bench.pass(5);
  }
  expect(bench.count('Spin')).toBeGreaterThan(spins);
  bench.pass(10);
  bench.tap('overlay');
  bench.pass(15);
  expect([...bench.texts('userCoin'), ...bench.texts('txtNumTurn')]).toEqual([
    Coin(bench.balance),
    String(wheel.turns),
  ]);
});
