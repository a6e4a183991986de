import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

export interface StarArt {
  drifting: AnimatedArt[];
  burst: AnimatedArt[];
}

const usualArt: StarArt = {
  drifting: [{ framerate: 2, loop: true, textures: ['Star.png'] }],
  burst: [
    {
      framerate: 1,
      loop: false,
      textures: ['Star.png', 'EffectStarNumberPlusScatter0.png', 'EffectStarNumberPlusScatter1.png'],
    },
  ],
};

const ConfigParticleStart: EmitterConfig = {
  alpha: { start: 0.4, end: 1 },
  scale: { start: 0.5, end: 1 },
  speed: { start: 10, end: 50 },
  startRotation: { min: 90, max: 90 },
  lifetime: { min: 2, max: 4 },
  frequency: 0.01,
  maxParticles: 40,
  addAtBack: true,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 600, h: 300 },
};

const ConfigParticleStartBrush: EmitterConfig = {
  alpha: { start: 0.4, end: 1 },
  scale: { start: 0.5, end: 0.5 },
  speed: { start: 100, end: 500 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 1, max: 2 },
  frequency: 0.001,
  emitterLifetime: 1,
  maxParticles: 200,
  spawnType: 'burst',
  particleSpacing: 0,
  angleStart: 0,
};

/** Stars that drift down behind a popup, and stars that burst out of its middle. */
export class EffectParticleStart extends SlotCompo {
  private _drifting!: ParticleArtEffect;
  private _burst!: ParticleArtEffect;

  constructor(private readonly _art = usualArt) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    this._drifting = this.addChild(new ParticleArtEffect(this._art.drifting, ConfigParticleStart));
    this._burst = this.addChild(new ParticleArtEffect(this._art.burst, ConfigParticleStartBrush));
    this._drifting.init();
    this._burst.init();
  }

  showParticleStart(): void {
    this._drifting.playParticle(320, 120);
  }
  hindParticleStar(): void {
    this._drifting.stopParticle();
  }

  showParticleStartBurst(): void {
    this._burst.playParticle(640, 360);
  }
  hindParticleStarBursh(): void {
    this._burst.stopParticle();
  }
}
