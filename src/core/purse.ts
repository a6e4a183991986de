import { AppInfo } from './AppInfo.ts';
import { now } from './clock.ts';
import { gameToShown, masterToShown, shownToGame, shownToMaster } from './money.ts';
import type { GameCoins, MasterCoins, ShownCoins } from './money.ts';

/**
 * My coins, which several servers tell at speeds of their own. An amount counts as of the moment in which its server
 * knew it, and one that is older than the last is dropped.
 */
export const purse = {
  get coins(): ShownCoins {
    return masterToShown(AppInfo.MyInfo.money);
  },
  get gameCoins(): GameCoins {
    return shownToGame(purse.coins);
  },

  /** False when a newer amount is known, or this is none. `asOf` is in seconds on the clock. */
  take(amount: MasterCoins, asOf = now()): boolean {
    if (!Number.isFinite(amount) || amount < 0 || asOf < AppInfo.MyInfo.moneyAsOf) return false;
    Object.assign(AppInfo.MyInfo, { money: amount, moneyAsOf: asOf });
    return true;
  },

  /** From the server of the open game, which always has the last word. */
  takeFromGame(amount: GameCoins): void {
    purse.take(shownToMaster(gameToShown(amount)));
  },
};
