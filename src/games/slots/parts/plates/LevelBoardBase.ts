import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { SpinRequest } from '../../../../net/protocol/slots.ts';
import { PlateBoardBase } from './PlateBoardBase.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The bet controls offer a level when the balance covers it this many times. */
    LineTotalBet: number;
  }
}

/** The board of games in which the player chooses only a level, and the server is sent that level. */
export abstract class LevelBoardBase extends PlateBoardBase {
  /** A spin costs the level times this. */
  protected abstract get stakeFactor(): number;

  override get lineCounts(): number[] {
    return [PreLoaderConfig.LineTotalBet];
  }

  protected override get usualLines(): number {
    return PreLoaderConfig.LineTotalBet;
  }

  override stakeOf(level: number): number {
    return level * this.stakeFactor;
  }

  override get spinRequest(): SpinRequest {
    return { bm: this.betCoin, ias: false };
  }

  override restoreBet({ bm }: SpinRequest): void {
    this.restoreLevel(bm);
  }
}
