import { slot } from '../framework/slot.ts';
import type { V88GameMovie } from './V88GameMovie.ts';

/** The open game. */
export const game = (): V88GameMovie => slot<V88GameMovie>();
