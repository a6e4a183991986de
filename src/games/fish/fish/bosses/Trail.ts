import { CoinParticleEffect } from '../../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../../ui/particles/CoinParticleEffect.ts';
import type { BanCa } from '../../room/BanCa.ts';

/** Particles that something leaves behind on its way. */
export class Trail extends CoinParticleEffect {
  constructor(
    private readonly _room: BanCa,
    config: CoinParticleConfig,
  ) {
    super(config);
  }

  /** From here on. */
  start(x: number, y: number): void {
    this.init();
    this._room.layerEffect.addChild(this);
    this._room.gameBoard.listEffects.add(this);
    this.playParticle(x, y);
  }

  follow(x: number, y: number): void {
    this._emitter?.ownerPos.set(x, y);
  }

  /** Stops emitting; the existing particles fade. */
  end(): void {
    if (!this._emitter) return;
    this._emitter.emit = false;
    this._room.after(this.config.lifetime.max, () => this.dispose(), this);
  }

  override dispose(): void {
    this._room.gameBoard.listEffects.delete(this);
    super.dispose();
  }
}
