import { slot } from '../framework/slot.ts';
import type { IndianGameMovie } from './IndianGameMovie.ts';

/** The open game. */
export const game = (): IndianGameMovie => slot<IndianGameMovie>();
