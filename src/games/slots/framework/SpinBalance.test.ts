import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SpinBalance } from './SpinBalance.ts';

const [STAKE, WIN, BOUGHT] = [10, 70, 500];

test.each([
  ['with the win', (left: number) => left + WIN],
  ['without the win', (left: number) => left],
  ['without those of free spins until their end', (_left: number, staked: number) => staked],
  ['only after the result', (_left: number, _staked: number, before: number) => before],
])('a server that tells the balance %s is understood, in free spins, too', (_, tell) => {
  PreLoaderConfig.MoneyRate = 1000;
  const spins = new SpinBalance();
  let coins = 1000;
  for (const stake of [STAKE, 0, 0]) {
    spins.onSpin(coins, stake);
    const right = coins - stake + WIN;
    expect(spins.onWin(tell(coins - stake, 1000 - STAKE, coins), WIN)).toBe(right);
    coins = right;
  }
});

test.each([
  ['with', WIN],
  ['without', 0],
])('coins that come unannounced are kept apart from the win by a server that tells balances %s it', (_, told) => {
  const spins = new SpinBalance();
  spins.onSpin(1000, STAKE);
  spins.onWin(1000 - STAKE + told, WIN);
  spins.onSpin(1060, STAKE);
  expect(spins.onWin(1050 + BOUGHT + told, WIN)).toBe(1050 + BOUGHT + WIN);
});

test.each([
  ['with', WIN],
  ['without', 0],
])(
  'a bonus game that was open when the player came is paid by a server that tells balances %s its prize',
  (_, told) => {
    const spins = new SpinBalance();
    spins.onState(1000);
    expect(spins.onWin(1000 + told, WIN)).toBe(1000 + WIN);
  },
);

test('a spin that the server gives for free, because a chain goes on of which the app knows nothing, costs nothing', () => {
  const spins = new SpinBalance();
  spins.onSpin(1000, STAKE);
  spins.onTold();
  expect(spins.onWin(1000, 0)).toBe(1000);
});
