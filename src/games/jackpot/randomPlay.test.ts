import { expect, test, vi } from 'vitest';
import { jackpotModule } from '../../../sandbox/games/jackpot/index.ts';
import { TicketOffice } from '../../../sandbox/games/jackpot/TicketOffice.ts';
import { COIN_COUNT } from '../../net/protocol/jackpot.ts';
import { playerOf, seeds } from '../../../test/seeds.ts';
import { WebGameBench } from '../../../test/webGameBench.ts';
import { gameToShown } from '../../core/money.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { Game, Receive } from './index.ts';

const STEPS = 60;
/** More than a visit can use up. */
const TICKETS = 60;
const LONGEST_DELAY = 2;
const MODES = [{}, { isUseGameServer: false }, { isUseGameServer: false, isUseWS: true }];
const ORDERS = ['winMini', 'winGrand', 'loseEarly', 'winWithSpins'];

test.each(seeds)('a draw can be played to its end whatever a bad network does (seed %i)', (seed) => {
  const random = playerOf(seed);
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const bench = new WebGameBench<Game>(jackpotModule, { Game, Receive }, random.pick(MODES));
  bench.latency = () => random.next() * random.pick([0.3, LONGEST_DELAY]);
  TicketOffice.of(bench.portal).setTickets(bench.account, TICKETS);
  const pick = (coin: number): void => bench.tap(`coin${coin}`, 'btnAgree');
  bench.order(random.pick(ORDERS)).enter();
  for (let step = 0; step < STEPS; step++) {
    const roll = random.next();
    if (roll < 0.1) pick(random.between(0, COIN_COUNT - 1));
    else if (roll < 0.8) bench.tapSomething(random);
    else if (roll < 0.9) bench.loses = random.pick(['request', 'reply']);
    else {
      bench.leave();
      bench.enter();
    }
    bench.pass(random.pick([0, 0.1, 1, 3, 6]));
  }

  bench.loses = undefined;
  bench.pass(20);
  for (let coin = 0; coin < 3 * COIN_COUNT && !bench.scene.gameBoard.isEnded; coin++) {
    bench.tap('overlay', 'btnClose');
    pick(coin % COIN_COUNT);
    bench.pass(2);
  }
  const { isEnded, coinWin } = bench.scene.gameBoard;
  expect(isEnded).toBe(true);
  bench.pass(10);
  expect(bench.texts('txtCoinWin')).toEqual(coinWin ? [Coin(gameToShown(coinWin))] : []);
});
