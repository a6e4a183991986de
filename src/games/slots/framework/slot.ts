import { AppInfo } from '../../../core/AppInfo.ts';
import type { SlotGameMovieBase } from './SlotGameMovieBase.ts';

/** The open slot's scene, through which its parts reach each other. Each game has a typed accessor of its own. */
export function slot<S extends SlotGameMovieBase = SlotGameMovieBase>(): S {
  return AppInfo.gameMovie as S;
}
