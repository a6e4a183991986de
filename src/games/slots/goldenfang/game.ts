import { slot } from '../framework/slot.ts';
import type { GoldenFangGameMovie } from './GoldenFangGameMovie.ts';

/** The open game. */
export const game = (): GoldenFangGameMovie => slot<GoldenFangGameMovie>();
