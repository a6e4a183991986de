import { slot } from '../framework/slot.ts';
import type { CandyGameMovie } from './CandyGameMovie.ts';

/** The open game. */
export const game = (): CandyGameMovie => slot<CandyGameMovie>();
