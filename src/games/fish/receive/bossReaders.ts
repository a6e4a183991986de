import type { BanCa } from '../room/BanCa.ts';
import type { Reader } from './Reader.ts';

/** Bosses and formations that come and go. */
export const bossReaders = (_room: BanCa): Reader[] => [];
