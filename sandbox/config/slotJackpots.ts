import type { ConfigRecord } from './ConfigPart.ts';

/** How the jackpots of all slots grow on the screen. */
export const slotJackpots: ConfigRecord = {
  IsShowCoinJackpot: true,
  ConfigEffect: { tweenCoinJackpot: true },
  TweenTextCoinToJackpot: 100,
  TimingTweenTextCoinInJackpot: 4,
  TimingTweenTheFirstTextCoinInJackpot: 2,
};
