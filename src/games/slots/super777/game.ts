import { slot } from '../framework/slot.ts';
import type { Super777GameMovie } from './Super777GameMovie.ts';

/** The open game. */
export const game = (): Super777GameMovie => slot<Super777GameMovie>();
