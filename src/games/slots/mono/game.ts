import { slot } from '../framework/slot.ts';
import type { MonoGameMovie } from './MonoGameMovie.ts';

/** The open game. */
export const game = (): MonoGameMovie => slot<MonoGameMovie>();
