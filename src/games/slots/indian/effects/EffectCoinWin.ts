import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { coinArt, coinRain } from '../../framework/effects/coinParticles.ts';
import { EffectCoinWin as CoinShowerBase } from '../../framework/effects/EffectCoinWin.ts';

/** Coins alone, without diamonds. */
export class EffectCoinWin extends CoinShowerBase {
  protected override makeShowers(): ParticleArtEffect[] {
    const art = coinArt.map((coin) => ({ ...coin, framerate: 20 }));
    return [new ParticleArtEffect(art, { ...coinRain, maxParticles: 250 })];
  }
}
