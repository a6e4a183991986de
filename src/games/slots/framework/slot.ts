import { AppInfo } from '../../../core/AppInfo.ts';
import type { SlotGameMovieBase } from './SlotGameMovieBase.ts';

/** The open slot's scene, through which its parts reach each other. A game has the same of its own type. */
export function slot<S extends SlotGameMovieBase = SlotGameMovieBase>(): S {
  return AppInfo.gameMovie as S;
}
