import { slot } from '../framework/slot.ts';
import type { ThanTaiGameMovie } from './ThanTaiGameMovie.ts';

/** The open game. */
export const game = (): ThanTaiGameMovie => slot<ThanTaiGameMovie>();
