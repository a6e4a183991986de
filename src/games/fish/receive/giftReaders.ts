import type { BanCa } from '../room/BanCa.ts';
import type { Reader } from './Reader.ts';

/** Gifts, items, levels and corrected balances. */
export const giftReaders = (_room: BanCa): Reader[] => [];
