import type { BanCa } from '../room/BanCa.ts';
import type { Reader } from './Reader.ts';

/** Boss guns and skills. */
export const skillReaders = (_room: BanCa): Reader[] => [];
