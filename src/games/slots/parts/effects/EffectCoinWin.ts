import { gsap } from 'gsap';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import type { CoinShower } from '../../framework/parts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import {
  ParticleAnimationBigCoinWin,
  ConfigParticleCoinWin,
  ParticleAnimationDiamon,
  ConfigParticleDiamond,
  ConfigParticleFreeSpin,
} from '../../framework/effects/coinParticles.ts';

const middle = { x: 640, y: 220 };
const fadeSeconds = 2;

/** Coins rain and diamonds rise over the reels. */
export class EffectCoinWin extends SlotCompo implements CoinShower {
  private _showers: ParticleArtEffect[] = [];
  private _freeSpins?: ParticleArtEffect | undefined;

  protected build(): void {
    this.eventMode = 'none';
    this._showers = this.makeShowers();
    for (const shower of this._showers) this.addChild(shower).init();
  }

  protected makeShowers(): ParticleArtEffect[] {
    return [
      new ParticleArtEffect(ParticleAnimationBigCoinWin, ConfigParticleCoinWin),
      new ParticleArtEffect(ParticleAnimationDiamon, ConfigParticleDiamond),
    ];
  }

  showParticleCoinWin(): void {
    for (const shower of this._showers) {
      this._end(shower);
      shower.playParticle(middle.x, middle.y);
    }
  }

  hindParticleCoinWin(): void {
    for (const shower of this._showers) {
      if (!shower.visible) continue;
      gsap.to(shower, { alpha: 0, duration: fadeSeconds, onComplete: () => this._end(shower) });
    }
  }

  /** Until free spins are over. */
  showParticleFreeSpin(): void {
    if (this._freeSpins) return;
    this._freeSpins = this.addChild(new ParticleArtEffect(ParticleAnimationBigCoinWin, ConfigParticleFreeSpin));
    this._freeSpins.init();
    this._freeSpins.playParticle(middle.x, middle.y);
  }

  hindParticleCoinFreeSpin(): void {
    this._freeSpins?.destroy();
    this._freeSpins = undefined;
  }

  private _end(shower: ParticleArtEffect): void {
    gsap.killTweensOf(shower);
    shower.alpha = 1;
    shower.stopParticle();
  }
}
