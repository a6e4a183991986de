import { slot } from '../framework/slot.ts';
import type { DiamondGameMovie } from './DiamondGameMovie.ts';

/** The open game. */
export const game = (): DiamondGameMovie => slot<DiamondGameMovie>();
