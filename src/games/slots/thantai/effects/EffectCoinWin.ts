/*
 * Reduces the shared coin shower to a single particle effect.
 */
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { ConfigParticleCoinWin, ParticleAnimationBigCoinWin } from '../../framework/effects/coinParticles.ts';
import { EffectCoinWin as CoinShowerBase } from '../../parts/effects/EffectCoinWin.ts';

/** Coins alone: this game's atlases have no diamonds. */
export class EffectCoinWin extends CoinShowerBase {
  /**
   * Replaces the whole list of the base class, so a further shower for this game has to be added
   * here.
   */
  protected override makeShowers(): ParticleArtEffect[] {
    return [new ParticleArtEffect(ParticleAnimationBigCoinWin, ConfigParticleCoinWin)];
  }
}
