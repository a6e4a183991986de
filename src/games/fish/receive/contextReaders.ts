import type { BanCa } from '../room/BanCa.ts';
import type { Reader } from './Reader.ts';

/** Fish that come by a timetable. */
export const contextReaders = (_room: BanCa): Reader[] => [];
