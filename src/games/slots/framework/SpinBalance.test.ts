import { beforeEach, describe, expect, test } from 'vitest';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SpinBalance } from './SpinBalance.ts';

const [STAKE, WIN, BOUGHT] = [10, 70, 500];

let spins: SpinBalance;
/** The balance that the app shows. */
let coins: number;
const spin = (stake: number): void => spins.onSpin(coins, stake);
const tell = (told: number): void => void (coins = spins.onTold(told));
const win = (won = WIN): void => void (coins = spins.onWin(coins, won));

beforeEach(() => {
  PreLoaderConfig.MoneyRate = 1000;
  spins = new SpinBalance();
  coins = 1000;
});

describe.each([
  ['before the result', true],
  ['after the result', false],
])('a server that tells the balance %s', (_, isFirst) => {
  test.each([
    ['with the win', (left: number, won: number) => left + won],
    ['without the win', (left: number) => left],
    ['without those of free spins until their end', () => 1000 - STAKE],
  ])('%s is understood, in free spins, too', (_how, told) => {
    let right = coins;
    for (const [stake, won] of [
      [STAKE, WIN],
      [0, WIN],
      [0, 0],
      [0, WIN],
    ] as const) {
      spin(stake);
      right -= stake;
      if (isFirst) tell(told(right, won));
      win(won);
      if (!isFirst) tell(told(right, won));
      right += won;
      expect(coins).toBe(right);
    }
  });
});

describe.each([
  ['with', WIN],
  ['without', 0],
])('a server that tells balances %s the win', (_, held) => {
  test('may also tell of coins that come unannounced', () => {
    spin(STAKE);
    tell(990 + held);
    win();
    spin(STAKE);
    tell(1050 + BOUGHT + held);
    win();
    expect(coins).toBe(1050 + BOUGHT + WIN);
  });

  test('may tell of coins while the first spin is on its way', () => {
    spin(STAKE);
    tell(1000 + BOUGHT);
    tell(990 + BOUGHT + held);
    win();
    expect(coins).toBe(990 + BOUGHT + WIN);
  });

  test('pays a bonus game that was open when the player came', () => {
    spins.onSpin(coins);
    tell(1000 + held);
    win();
    expect(coins).toBe(1000 + WIN);
  });

  test.each([0, STAKE])('has taken %s for a free spin that wins as much as a stake', (taken) => {
    spin(STAKE);
    tell(990 + held);
    win();
    spin(0);
    tell(1060 - taken + (held && STAKE));
    expect(spins.hasTaken(STAKE, coins, STAKE)).toBe(taken > 0);
  });

  test('takes no stake for a free spin of a run that it has never told of', () => {
    spin(STAKE);
    tell(1000 + held);
    spins.onFreeSpin();
    win();
    expect(coins).toBe(1000 + WIN);
  });
});

test('a spin that the server gives for free, because a chain goes on of which the app knows nothing, costs nothing', () => {
  spin(STAKE);
  tell(1000);
  win(0);
  expect(coins).toBe(1000);
});
