import type { AnimatedArt, EmitterArt, EmitterConfig } from './EmitterConfig.ts';
import { ParticleView } from './ParticleView.ts';

/** A burst or a stream of animated particles whose pictures can be exchanged. */
export class ParticleArtEffect extends ParticleView {
  private readonly _animations: AnimatedArt[];

  constructor(art: AnimatedArt[], config: EmitterConfig) {
    super(art, config);
    this._animations = art;
  }

  /** Particles born from now on show these frames. */
  updateArt(textures: AnimatedArt['textures']): void {
    const [first = { framerate: 20, loop: true }, ...others] = this._animations;
    const art: EmitterArt = [{ ...first, textures }, ...others];
    this._emitter?.setArt(art);
  }

  playParticle(x: number, y: number): void {
    this.play(x, y);
  }

  protected override atEnd(): void {
    this.stopParticle();
  }
}
