import { formationReaders } from '../formations/formationReaders.ts';
import type { BanCa } from '../room/BanCa.ts';
import { bossReaders } from './bossReaders.ts';
import { catchReaders } from './catchReaders.ts';
import { fishReaders } from './fishReaders.ts';
import { giftReaders } from './giftReaders.ts';
import type { Reader } from './Reader.ts';
import { shotReaders } from './shotReaders.ts';
import { skillReaders } from './skillReaders.ts';

const matters = [fishReaders, bossReaders, formationReaders, shotReaders, catchReaders, skillReaders, giftReaders];

/** The room's stream. It is the largest group, so each matter has a list of its own. */
export const GameNotifyInfoHandler = (room: BanCa): Reader[] => matters.flatMap((readers) => readers(room));
