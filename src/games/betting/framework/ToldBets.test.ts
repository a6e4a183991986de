import { expect, test } from 'vitest';
import { ToldBets } from './ToldBets.ts';

const [LIST, SINGLE] = [true, false];

test.each<[string, number, [isListed: boolean, ids: number[], balance: number][]]>([
  [
    'a list repeats what came bet by bet',
    2,
    [
      [SINGLE, [1], 400],
      [SINGLE, [2], 300],
      [LIST, [1, 2], 300],
    ],
  ],
  [
    'each bet comes again after the list',
    2,
    [
      [LIST, [1, 2], 300],
      [SINGLE, [1], 400],
      [SINGLE, [2], 300],
    ],
  ],
  [
    'the same bets are placed again at once',
    4,
    [
      [SINGLE, [1], 400],
      [SINGLE, [2], 300],
      [LIST, [1, 2], 100],
    ],
  ],
])('each stake counts once: %s', (_, count, messages) => {
  const told = new ToldBets();
  const news = messages.flatMap(([isListed, ids, balance]) =>
    told.news(
      ids.map((betId) => ({ userId: 7, betId, coin: 100 })),
      isListed,
      balance,
    ),
  );
  expect(news).toHaveLength(count);
});
