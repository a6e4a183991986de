import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { ParticleAnimationBigCoinWin, ConfigParticleCoinWin } from '../../framework/effects/coinParticles.ts';
import { EffectCoinWin as CoinShowerBase } from '../../framework/effects/EffectCoinWin.ts';

/** Coins alone, without diamonds. */
export class EffectCoinWin extends CoinShowerBase {
  protected override makeShowers(): ParticleArtEffect[] {
    const art = ParticleAnimationBigCoinWin.map((coin) => ({ ...coin, framerate: 20 }));
    return [new ParticleArtEffect(art, { ...ConfigParticleCoinWin, maxParticles: 250 })];
  }
}
