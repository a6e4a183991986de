import { expect, test } from 'vitest';
import { isSameAmount } from './money.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';

test.each([1, 1000])('at the money rate %i a balance with its stake back is the one from before it', (MoneyRate) => {
  PreLoaderConfig.MoneyRate = MoneyRate;
  // 1033.1399999999999
  expect([isSameAmount(933.14 + 100, 1033.14), isSameAmount(933.14, 933.15)]).toEqual([true, false]);
});
