import { expect, test, vi } from 'vitest';
import { Purse } from './Purse.ts';

test('a balance that came before the server had heard of all hits leaves the others to pay', () => {
  const purse = new Purse(1000);
  for (const stake of [10, 20, 10]) purse.fire(stake);
  expect(purse.coins).toBe(960);
  purse.report(10);
  purse.report(20);
  expect(purse.coins).toBe(960);
  // Charged for the first hit only, and 50 won.
  purse.settle(1040, 50);
  expect(purse.coins).toBe(1010);
  purse.report(10);
  purse.settle(1010);
  expect(purse.coins).toBe(1010);
});

test('coins from elsewhere settle everything, and a win shows when it lands', () => {
  const purse = new Purse(100);
  purse.fire(10);
  purse.report(10);
  purse.settle(5090);
  expect(purse.coins).toBe(5090);
  purse.holdBack(40);
  expect(purse.coins).toBe(5050);
  purse.land(40);
  expect(purse.coins).toBe(5090);
});

test('a hit that cost the server nothing is not owed for ever', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const purse = new Purse(1000);
  purse.fire(20);
  purse.report(20, [1]);
  now.mockReturnValue(4000);
  purse.settle(1030, 30, 2);
  expect(purse.coins).toBe(1030);
});
