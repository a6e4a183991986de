import { PreLoaderConfig } from './PreLoaderConfig.ts';

declare const unit: unique symbol;
/** A plain number fits any unit, but an amount of one unit doesn't fit another. */
type Coins<Unit> = number & { readonly [unit]?: Unit };

/** What the player sees. The web API, fish rooms, mini games and the prize wheel have the same unit. */
export type ShownCoins = Coins<'shown'>;
/** As the master server and the portal's pages send them: `MoneyRate` of them are one shown coin. */
export type MasterCoins = Coins<'master'>;
/** As the servers of slots and tables send them: one of them is `MoneyRate` shown coins. */
export type GameCoins = Coins<'game'>;

const rate = (): number => PreLoaderConfig.MoneyRate || 1;

/** A game server's amount may have decimals, and their product misses a whole amount by a hair. */
function whole(amount: number): number {
  const nearest = Math.round(amount);
  return Math.abs(amount - nearest) < 1e-3 ? nearest : amount;
}

export const masterToShown = (amount: MasterCoins): ShownCoins => amount / rate();
export const shownToMaster = (amount: ShownCoins): MasterCoins => whole(amount * rate());
export const gameToShown = (amount: GameCoins): ShownCoins => whole(amount * rate());
export const shownToGame = (amount: ShownCoins): GameCoins => amount / rate();

/** Sums of game coins may miss a whole amount by a hair, and still count as the same. */
export const isSameAmount = (coins: GameCoins, others: GameCoins): boolean => gameToShown(coins - others) === 0;
