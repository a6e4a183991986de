import { afterEach, beforeEach, expect, test } from 'vitest';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { BanCa } from './BanCa.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { LatePay } from './LatePay.ts';

let room: BanCa;
/** Another player, with 1070 coins. */
let ann: CompoBaseStation;

beforeEach(() => {
  ({ room } = createTestRoom());
  ann = room.seats.listBaseStation[1]!;
});
afterEach(() => room.dispose());

function pay(won: number, money?: number): LatePay {
  const late = new LatePay(ann);
  late.add(won, money);
  return late;
}

test("another player's win does not count again when shots have brought the balance back to the same number", () => {
  const late = pay(500);
  ann.setCoin(1560);
  ann.setCoin(1070);
  late.land();
  expect(ann.coin).toBe(1070);
});

test('wins of another player that are under way together all count, whichever lands first', () => {
  const [chain, prize] = [pay(40, 1110), pay(300)];
  ann.earn(5);
  for (const late of [prize, chain]) late.land();
  expect(ann.coin).toBe(1415);
  for (const late of [pay(40, 1455), pay(300)]) late.land();
  expect(ann.coin).toBe(1755);
});
