import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    BossConfig?: Partial<typeof usual>;
  }
}

const usual = {
  /** Seconds. */
  timeShowWarningBossComing: 3,
  timeBossMove: 20,
  timeBoss33MoveToShowEffect: 5,
  timeBoss33Attractive: 4,
  timeBoss33Dance: 8,
  /** Milliseconds until a Medusa has turned to stone, and until her head comes off. */
  timeShowFrezzeMedusa: 2500,
  timeShowCutHead: 0,
};

export const bossTimes = (): typeof usual => ({ ...usual, ...PreLoaderConfig.BossConfig });
