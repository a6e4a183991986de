import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { bothWays, ConfigParticleCoinWin } from '../../framework/effects/coinParticles.ts';
import { EffectCoinWin as CoinShowerBase } from '../../parts/effects/EffectCoinWin.ts';

const ParticleAnimationBigCoinWin = bothWays('CoinEffect', 28, 20);
const ConfigParticleBigWin = { ...ConfigParticleCoinWin, maxParticles: 250 };

/** Coins alone, without diamonds. */
export class EffectCoinWin extends CoinShowerBase {
  protected override makeShowers(): ParticleArtEffect[] {
    return [new ParticleArtEffect(ParticleAnimationBigCoinWin, ConfigParticleBigWin)];
  }
}
