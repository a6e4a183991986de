import { AppInfo } from '../../../core/AppInfo.ts';
import type { BettingGameMovieBase } from './BettingGameMovieBase.ts';

/** The open room's scene, through which its parts reach each other. Each game has a typed accessor of its own. */
export function room<S extends BettingGameMovieBase = BettingGameMovieBase>(): S {
  return AppInfo.gameMovie as S;
}

export const isMe = (userId: number | undefined): boolean => userId === AppInfo.MyInfo.userID;
