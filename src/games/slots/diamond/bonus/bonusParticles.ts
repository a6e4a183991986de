import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';

export const starArt: AnimatedArt[] = [{ framerate: 1, loop: true, textures: ['Star.png'] }];

/** Stars all over the stage while the bonus opens. */
export const ConfigParticleStartBonus: EmitterConfig = {
  alpha: { start: 0.4, end: 1 },
  scale: { start: 0.5, end: 0.8 },
  color: { start: '#ffff00', end: '#fdd802' },
  speed: { start: 50, end: 50 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 200, max: 200 },
  lifetime: { min: 0.5, max: 3 },
  frequency: 0.01,
  emitterLifetime: 1,
  maxParticles: 500,
  addAtBack: true,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 1280, h: 600 },
};

/** One burst of stars with the explosion. */
export const COnfigParticleExplode: EmitterConfig = {
  alpha: { start: 0.2, end: 1 },
  scale: { start: 0.5, end: 1 },
  color: { start: '#fa830a', end: '#e3cb00' },
  speed: { start: 500, end: 1000 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 500, max: 1000 },
  lifetime: { min: 1, max: 1 },
  frequency: 0.01,
  emitterLifetime: 0.015,
  maxParticles: 500,
  spawnType: 'burst',
  particlesPerWave: 100,
  particleSpacing: 0,
  angleStart: 0,
};
