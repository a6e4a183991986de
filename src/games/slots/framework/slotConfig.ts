import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { Payline } from '../../../rules/slots/lineWins.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  /** Keys that all slots read from the open game's configuration. */
  interface PreLoaderConfig {
    Line: Payline[];
    DefaultTotaleLine: number;
    /** The ratios of win to stake from which a win is medium or big. */
    LimitMediumWin: number;
    LimitBigWin: number;
    /** Passes of the first reel; those to its right make more. */
    NumberRepeatScroll: number;
    /** Seconds of the count-up of a normal, a medium and a big win. */
    DurationWinNormal: number;
    DurationBigWin1: number;
    DurationBigWin2: number;
    /** Seconds before an automatic or free spin. */
    DelayStartAutoSpin: number;
    /** Seconds until a win closes by itself while spins are automatic. */
    CountDownTimeShowWin: number;
    TimePlayEffectItem: {
      /** Seconds of a line's own step when up to 10, 20, 30 … lines have won. */
      TimeShowItemLineWin: number[];
      TimeShowAllLineWin: number;
    };
    BonusGame: {
      visible: boolean;
      /** Seconds in which collected points fly to their meter. */
      timeShowEffectParticle: number;
      /** Seconds until the game plays itself, while spins are automatic. */
      timeAutoPlayMiniGame: number;
    };
    CompoFreeSpin: {
      /** Seconds of the count-down before the first free spin. */
      DelayStartSpin: number;
      /** Seconds between free spins. */
      DelaySpin?: number;
      /** Seconds in which the result of a run is counted up. */
      TimeTweenCoinWin?: number;
      /** The caption of the counter of added spins, in games that keep it here. */
      NumberEffectPlusScatter?: string;
    };
    /** The stake box opens a list of all stakes. */
    IsShowListBetCoin: boolean;
    CompoListNumRowBet: {
      isShow: boolean;
      listNumber: number[];
      /** Lines bet when the game opens, in games that name them here. */
      DefaultTotalLineChoice?: number;
      styleNormal?: TextStyleRecord;
    };
    /** In some games: the number of reels, and the visible rows of each. */
    ConfigGroupScrollLine: { maxLineConfig: number; maxItemConfig: number[] };
    /** In some games: seconds until the bonus game plays itself, while spins are automatic. */
    TimeAutoPlayMiniGame: number;
  }
}

/** Seconds for which each line is shown alone, when so many lines have won. */
export function getConfigTimeShowItemLine(lines: number): number {
  const { TimeShowItemLineWin: seconds } = PreLoaderConfig.TimePlayEffectItem;
  const step = Math.max(0, Math.ceil(lines / 10) - 1);
  return seconds[Math.min(step, seconds.length - 1)] ?? 1;
}
