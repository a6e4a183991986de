import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

/** A fountain that rains down on both sides. */
export const EFFECT_PARTICLE: EmitterConfig = {
  scale: { start: 0.2, end: 1 },
  speed: { start: 500, end: 0, minimumSpeedMultiplier: 0.001 },
  acceleration: { x: 0, y: 300 },
  startRotation: { min: 200, max: 360 },
  lifetime: { min: 4, max: 4 },
  frequency: 0.01,
  maxParticles: 200,
  spawnType: 'point',
};

/** Rings of stars that spread from the middle. */
export const EFFECT_PARTICLE_STAR: EmitterConfig = {
  ...EFFECT_PARTICLE,
  alpha: { start: 1, end: 0 },
  scale: { start: 0.1, end: 1 },
  speed: { start: 200, end: 100 },
  acceleration: { x: 0, y: 0 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 500, max: 500 },
  lifetime: { min: 1, max: 1 },
  frequency: 0.25,
  maxParticles: 40,
  spawnType: 'burst',
  particlesPerWave: 20,
  particleSpacing: 18,
  angleStart: 0,
};
