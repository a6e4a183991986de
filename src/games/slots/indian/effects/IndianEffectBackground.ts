import { texture } from '../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { IndianBackgroundFigure } from './IndianBackgroundFigure.ts';

const FIGURE = { x: 0, y: 120 };
const FIRE = { x: 1230, y: 650 };

const PARTICLE_FIRE_CONFIG: EmitterConfig = {
  alpha: { start: 0.62, end: 0 },
  scale: { start: 0.25, end: 0.75 },
  color: { start: '#fff191', end: '#ff622c' },
  speed: { start: 100, end: 300 },
  startRotation: { min: 250, max: 275 },
  rotationSpeed: { min: 50, max: 50 },
  lifetime: { min: 0.1, max: 0.75 },
  frequency: 0.001,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 30 },
};

/** A figure and a flame beside the reels. */
export class IndianEffectBackground extends SlotCompo {
  protected build(): void {
    this.eventMode = 'none';
    const figure = this.addChild(new IndianBackgroundFigure());
    figure.position.copyFrom(FIGURE);
    figure.init();
    const art = ['Particle', 'Fire'].map((frame) => texture(atlas.particle, frame));
    const fire = this.addChild(new ParticleEffect(art, PARTICLE_FIRE_CONFIG));
    fire.init();
    fire.playParticle(FIRE.x, FIRE.y);
  }
}
