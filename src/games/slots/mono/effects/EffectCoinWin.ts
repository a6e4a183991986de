import { gsap } from 'gsap';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { bothWays, ConfigParticleCoinWin, ConfigParticleDiamond } from '../../framework/effects/coinParticles.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

const ORIGIN = { x: 640, y: 220 };
const FADE_SECONDS = 2;
const ParticleAnimationBigCoinWin = bothWays('CoinEffect', 28, 20);
const ParticleAnimationDiamonGemWin = [...bothWays('gem', 20, 20), ...bothWays('diamon', 20, 20)];

/** The showers of the win popup: jewels for a spin's win; coins and a fountain of jewels for a bonus or a run. */
export class EffectCoinWin extends SlotCompo {
  private readonly _gemDiamonParticle = new ParticleArtEffect(ParticleAnimationDiamonGemWin, ConfigParticleCoinWin);
  private readonly _coinParticleFreeSpin = new ParticleArtEffect(ParticleAnimationBigCoinWin, ConfigParticleCoinWin);
  private readonly _coinParticleFreeSpinLine = new ParticleArtEffect(
    ParticleAnimationDiamonGemWin,
    ConfigParticleDiamond,
  );
  private readonly _all = [this._gemDiamonParticle, this._coinParticleFreeSpin, this._coinParticleFreeSpinLine];

  protected build(): void {
    this.eventMode = 'none';
    for (const shower of this._all) this.addChild(shower).init();
  }

  showParticleGemDiamonWin(): void {
    this._start(this._gemDiamonParticle);
  }

  showParticleFreeSpin(): void {
    this._start(this._coinParticleFreeSpin);
  }

  showParticleFreeSpinLine(): void {
    this._start(this._coinParticleFreeSpinLine);
  }

  hideParticleGemDiamonWin(): void {
    this._fadeOut(this._gemDiamonParticle);
  }

  hideParticleCoinFreeSpin(): void {
    this._fadeOut(this._coinParticleFreeSpin);
  }

  hideParticleFreeSpinLine(): void {
    this._fadeOut(this._coinParticleFreeSpinLine);
  }

  private _fadeOut(shower: ParticleArtEffect): void {
    if (!shower.visible || !shower._emitter) return;
    shower._emitter.emit = false;
    gsap.to(shower, { alpha: 0, duration: FADE_SECONDS, onComplete: () => shower.stopParticle() });
  }

  private _start(shower: ParticleArtEffect): void {
    gsap.killTweensOf(shower);
    shower.alpha = 1;
    shower.playParticle(ORIGIN.x, ORIGIN.y);
  }
}
