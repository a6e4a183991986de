import { slot } from '../framework/slot.ts';
import type { DedOzirGameMovie } from './DedOzirGameMovie.ts';

/** The open game. */
export const game = (): DedOzirGameMovie => slot<DedOzirGameMovie>();
