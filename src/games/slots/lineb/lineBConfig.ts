import type { AnimatedArt, EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The bet levels, the lowest first. Both games read them under this key. */
    ListBetCoinGoldenFang: number[];
    /** Once two reels hold Phuc, each later reel makes this many passes more than the one before it. */
    NumberRepeatWhenTwoPhuc: number;
    /** Replaces `NumberRepeatScroll` in the dragon spin. */
    NumberRepeatSpinDragon: number;
    /** Seconds until the announcement of free spins, and the win popup, close by themselves. */
    CountDownTimeFreeSpin: number;
    CountDownTimeBigWin: number;
    ParticleCoinWin: EmitterConfig;
    ParticleAnimationBigCoinWin: AnimatedArt[];
  }
}
