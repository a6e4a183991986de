import type { ConfigRecord } from './ConfigPart.ts';

/** Times the stake from which a win is a medium or a big one, in most slots. */
export const winLimits = { medium: 5, big: 15 };

/** How most slots show what a spin costs and wins. */
export const slotWins: ConfigRecord = {
  EffectCoinDebit: { timePlay: 0.4, tintColor: 0xffd95c },
  LimitMediumWin: winLimits.medium,
  LimitBigWin: winLimits.big,
  DurationBigWin1: 3,
  DurationBigWin2: 5,
};
