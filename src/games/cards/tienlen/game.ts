import { AppInfo } from '../../../core/AppInfo.ts';
import type { ShownCoins } from '../../../core/money.ts';
import { purse } from '../../../core/purse.ts';
import type { TienLenGameMovie } from './table/TienLenGameMovie.ts';
import type { TienLenScreen } from './TienLenScreen.ts';

declare module '../../../core/AppInfo.ts' {
  interface AppInfoState {
    /** The card game's root, while that game is open. */
    tienLenScreen?: TienLenScreen;
  }
}

/** The root. Only for code that lives no longer than it does. */
export const root = (): TienLenScreen => AppInfo.tienLenScreen!;

/** The table scene. Only for the table's own components. */
export const table = (): TienLenGameMovie => AppInfo.gameMovie as TienLenGameMovie;

export const myUserId = (): number => AppInfo.MyInfo.userID;

/** All amounts of the card game's server are shown as they come. */
export const myBalance = (): ShownCoins => purse.coins;
