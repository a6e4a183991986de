import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { tierNames } from '../../net/protocol/jackpot.ts';
import type { TierName } from '../../net/protocol/jackpot.ts';

declare module '../../core/PreLoaderConfig.ts' {
  /** `IdMini` to `IdGrand` are the tiers' ids; `ListIdMini` to `ListIdGrand` the item values that count as their coins. */
  interface PreLoaderConfig extends Record<`Id${TierName}`, number>, Record<`ListId${TierName}`, number[]> {}
}

export const ITEMS_ATLAS = 'AtlasJackpotItems';

/** From left to right on the screen. */
export const highestFirst = tierNames.toReversed();

export const idOfTier = (tier: TierName): number => PreLoaderConfig[`Id${tier}`];

export const tierOfId = (id: number | undefined): TierName | undefined =>
  tierNames.find((tier) => idOfTier(tier) === id);

/** A value that stands in two lists counts for the higher tier. */
export const tierOfItem = (value: number | undefined): TierName | undefined =>
  highestFirst.find((tier) => PreLoaderConfig[`ListId${tier}`].some((listed) => listed === value));
