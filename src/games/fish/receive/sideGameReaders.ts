import type { BanCa } from '../room/BanCa.ts';
import type { Reader } from './Reader.ts';

/** Games inside the room. */
export const sideGameReaders = (_room: BanCa): Reader[] => [];
