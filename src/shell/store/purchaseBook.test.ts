import { expect, test } from 'vitest';
import { keepOnPhone } from '../../../test/phoneStore.ts';
import { purchaseBook } from './purchaseBook.ts';

test('a payment that two players of a phone may have made is given up only when both were refused', () => {
  keepOnPhone('localStorage');
  for (const buyer of [5, 6]) purchaseBook.order({ productId: 'coins', payload: '', buyer, time: buyer });
  purchaseBook.order({ productId: 'gems', payload: '', buyer: 7, time: 7 });
  const purchase = purchaseBook.enter({ id: 'coins' } as never);
  const states = [5, 6].map((player) => {
    purchaseBook.refuse(purchase, player);
    return purchase.isSettled;
  });
  expect(states).toEqual([false, true]);
});
