import type { EmitterArt, EmitterConfig } from './EmitterConfig.ts';
import { ParticleView } from './ParticleView.ts';

/** A burst or a stream of plain particles. */
export class ParticleEffect extends ParticleView {
  private _onComplete?: () => void;

  constructor(art: EmitterArt, config: EmitterConfig, _noDispose = false) {
    super(art, config);
  }

  /** The callback runs at every stop: at the end of the burst and when somebody stops it. */
  playParticle(x: number, y: number, onComplete?: () => void): void {
    this._onComplete = onComplete;
    this.play(x, y);
  }

  override stopParticle(): void {
    if (!this._emitter) return;
    super.stopParticle();
    this._onComplete?.();
  }

  stop(): void {
    this.stopParticle();
  }

  protected override atEnd(): void {
    this.stopParticle();
  }
}
