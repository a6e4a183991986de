import type { AnimatedArt, EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The line counts of the five buttons. The first is also the step of the arrows. */
    ItemBetCoin: { ListItem: number[] };
    NumBetLineDefault?: number;
    /** Seconds until the offer is chosen, and the gift picked, for the player. */
    CountDownTimeChooseFreeSpinType: number;
    TimeOpenMiniGame: number;
    ConfigGameVisibleCompo?: {
      CompoShare?: boolean;
      BtnShareFBWinGame?: boolean;
      BtnShareMSWinGame?: boolean;
      LinkShareFace?: string;
      LinkSendMessenger?: string;
    };
    ParticleAnimationMiniGame: AnimatedArt[];
    ParticleCoinWinMiniGame: EmitterConfig;
  }
}
