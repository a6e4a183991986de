import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { ParticleAnimationStart } from '../../parts/freespins/petals.ts';

const drift: EmitterConfig = {
  alpha: { start: 1, end: 0.5 },
  scale: { start: 0.7, end: 0.7, minimumScaleMultiplier: 0.5 },
  speed: { start: 90, end: 90, minimumSpeedMultiplier: 0.6 },
  startRotation: { min: 65, max: 105 },
  rotationSpeed: { min: -80, max: 80 },
  lifetime: { min: 9, max: 11 },
  frequency: 0.3,
  maxParticles: 40,
  spawnType: 'rect',
  spawnRect: { x: 0, y: -20, w: 1280, h: 0 },
};

/** Petals that drift down over the whole stage. */
export class ThanTaiSakuraEffect extends ParticleArtEffect {
  constructor() {
    super(ParticleAnimationStart, drift);
  }

  override init(): void {
    super.init();
    this.start();
  }

  start(): void {
    this.playParticle(0, 0);
  }
}
