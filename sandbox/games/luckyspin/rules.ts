import { LuckySpinItemType } from '../../../src/net/protocol/luckySpin.ts';
import type { Random } from '../../Random.ts';

export interface Slot {
  id: number;
  type: number;
  /** Coins, also for the gift code. The app divides by the smallest value of all. */
  value: number;
  name: string;
  weight: number;
}

const { COIN, GIFT_CODE } = LuckySpinItemType;

/** Clockwise from the top. */
export const slots: Slot[] = [
  { id: 1, type: COIN, value: 5_000, name: '5K', weight: 30 },
  { id: 2, type: COIN, value: 100_000, name: '100K', weight: 6 },
  { id: 3, type: COIN, value: 20_000, name: '20K', weight: 18 },
  { id: 4, type: GIFT_CODE, value: 30_000, name: 'GIFT', weight: 6 },
  { id: 5, type: COIN, value: 10_000, name: '10K', weight: 25 },
  { id: 6, type: COIN, value: 1_000_000, name: '1M', weight: 1 },
  { id: 7, type: COIN, value: 50_000, name: '50K', weight: 12 },
  { id: 8, type: COIN, value: 200_000, name: '200K', weight: 2 },
];

export const giftSlot = slots.find(({ type }) => type === GIFT_CODE)!;

/** Even in the largest pack a turn costs a little more than it pays on average (35,400 coins). */
export const packs = [
  { turn: 1, coin: 45_000 },
  { turn: 5, coin: 210_000 },
  { turn: 10, coin: 400_000 },
  { turn: 20, coin: 760_000 },
];

export const FIRST_TURNS = 5;

const weighted = slots.flatMap((slot) => Array<Slot>(slot.weight).fill(slot));

export const drawSlot = (random: Random): Slot => random.pick(weighted);
