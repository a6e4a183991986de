import { expect, test } from 'vitest';
import { Door } from '../../net/protocol/miniGames.ts';
import { handOf, IdWin } from './pokerHands.ts';
import { getIdLineWinJackpot, winTypeOf } from './slotLines.ts';
import { coinsOf } from './taiXiu.ts';

const cards = (hand: string): number[] =>
  hand.split(' ').map(([value, suit]) => '23456789TJQKA'.indexOf(value!) * 4 + 'scdh'.indexOf(suit!));

test.each([
  ['Ts Th 2c 5d 9s', undefined, ''],
  ['Qs Kh Ac 2d 3s', undefined, ''],
  ['Js 2c Jh 5d 9s', IdWin.PAIR_BETTER_JACK, 'Js Jh'],
  ['3s 3h 2c 2d 9s', IdWin.TWO_PAIR, '3s 3h 2c 2d'],
  ['3s 3h 3c 2d 9s', IdWin.THREE_KIND, '3s 3h 3c'],
  ['As 2h 3c 4d 5s', IdWin.STRAIGHT, 'As 2h 3c 4d 5s'],
  ['As 2s 3s 4s 9s', IdWin.FLUSH, 'As 2s 3s 4s 9s'],
  ['3s 3h 3c 9d 9s', IdWin.FULL_HOUSE, '3s 3h 3c 9d 9s'],
  ['3s 3h 3c 3d 9s', IdWin.FOUR_KIND, '3s 3h 3c 3d'],
  ['Ah 2h 3h 4h 5h', IdWin.STRAIGHT_FLUSH, 'Ah 2h 3h 4h 5h'],
  ['Ah Kh Qh Jh Th', IdWin.ROYAL_STRAIGHT_FLUSH, 'Ah Kh Qh Jh Th'],
])('the poker hand %s wins by its best combination (%s), with just these cards', (hand, winId, winCards) => {
  expect(handOf(cards(hand))).toEqual(winId && { winId, winCards: cards(winCards) });
});

test('a slot line pays its best win type, and a wild stands in only where the pay table shows it', () => {
  const lines = ['212', '666', '662', '615', '313', '122'].map((symbols) => winTypeOf(Array.from(symbols, Number)));
  expect(lines).toEqual(['WinType1', 'WinType4', 'WinType7', 'WinType6', undefined, undefined]);
});

test('the jackpot line needs one wild on each reel', () => {
  expect(getIdLineWinJackpot(['1,2,2', '2,1,2', '2,2,1'])).toBe(7);
  expect(getIdLineWinJackpot(['1,1,1', '2,2,2', '2,2,2'])).toBeUndefined();
  expect(getIdLineWinJackpot(['1,2,2', '1,2,2', '2,2,1'])).toBeUndefined();
});

test('balancing returns the latest stakes of the larger side', () => {
  const stakes = [
    { userId: 1, betId: Door.BIG, coin: 400 },
    { userId: 2, betId: Door.SMALL, coin: 600 },
    { userId: 3, betId: Door.BIG, coin: 300 },
    { userId: 1, betId: Door.BIG, coin: 300 },
  ];
  expect([1, 2, 3].map((userId) => coinsOf(userId, stakes, [5, 5, 1]))).toEqual([
    { winCoin: 792, returnCoin: 300, loseCoin: 0 },
    { winCoin: 0, returnCoin: 0, loseCoin: 600 },
    { winCoin: 396, returnCoin: 100, loseCoin: 0 },
  ]);
});
