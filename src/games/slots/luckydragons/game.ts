import { slot } from '../framework/slot.ts';
import type { LuckyDragonGameMovie } from './LuckyDragonGameMovie.ts';

/** The open game. */
export const game = (): LuckyDragonGameMovie => slot<LuckyDragonGameMovie>();
