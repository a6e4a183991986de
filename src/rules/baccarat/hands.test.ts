/*
 * Checks how baccarat hands are scored, dealt, judged and revealed. Hands are written as ranks and
 * turned into card ids, and dealing is made predictable by drawing from a prepared list.
 */
import { expect, test } from 'vitest';
import { dealHands, dealOrder, pointOf, RANKS, winnersOf } from './hands.ts';

/**
 * Each rank becomes its id in suit 0, so 'K' gives 4 * 12 = 48. Text that matches no rank, even an
 * empty piece, gives -4, which is why joined texts are trimmed first.
 */
const cards = (ranks: string): number[] => ranks.split(' ').map((rank) => 4 * RANKS.findIndex((one) => one === rank));

test.each([
  ['7 8', 5],
  ['A K', 1],
  ['9 9 9', 7],
  ['10 J', 0],
])('%s makes %i', (ranks, point) => expect(pointOf(cards(ranks))).toBe(point));

test.each([
  ['a natural ends the deal', '9 2', 'K 8', '', '', ''],
  ['both stand on six', 'K 6', 'K 6', '', '', ''],
  ['the banker draws on five when the player stands', 'K 7', 'K 5', '', '4', '4'],
  ['the banker’s three stands against an eight', 'K 5', 'K 3', '8', '', '8'],
  ['the banker’s four stands against an ace', 'K 5', 'K 4', 'A', '', 'A'],
  ['the banker’s six draws against a seven', 'K 5', 'K 6', '7', '2', '7 2'],
  ['the banker’s seven never draws', 'K 5', 'K 7', '6', '', '6'],
])('%s', (_name, player, banker, playerThird, bankerThird, next) => {
  const [[p1, p2], [b1, b2]] = [cards(player), cards(banker)];
  // The first four cards alternate between the sides, as they are drawn. The two spare kings let a
  // wrong extra draw show up as a longer hand.
  const shoe = [p1!, b1!, p2!, b2!, ...cards(`${next} K K`.trim())];
  expect(dealHands(() => shoe.shift()!)).toEqual({
    player: cards(`${player} ${playerThird}`.trim()),
    banker: cards(`${banker} ${bankerThird}`.trim()),
  });
});

test.each([
  ['4 4', '10 K', [1, 4]],
  ['2 3 2', 'Q Q 9', [2, 5]],
  ['3 3', '8 8', [3, 4, 5]],
])('%s against %s wins %j', (player, banker, winners) => {
  // In the second case 7 loses to 9, and only the banker's first two cards, Q Q, make a pair.
  expect(winnersOf({ player: cards(player), banker: cards(banker) })).toEqual(winners);
});

test('a banker’s third card is dealt fifth when the player stands, with the player’s two-card point', () => {
  const order = dealOrder({ player: cards('3 4'), banker: cards('A 2 5') });
  expect(
    order.map(({ isPlayer, index, scoresPlayer, scoresBanker }) => [isPlayer, index, scoresPlayer, scoresBanker]),
  ).toEqual([
    [true, 0, 0, 0],
    [false, 0, 0, 0],
    [true, 1, 7, 3],
    [false, 1, 7, 3],
    [false, 2, 7, 8],
  ]);
});
