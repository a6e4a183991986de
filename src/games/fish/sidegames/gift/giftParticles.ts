/*
 * Holds plain settings for three particle bursts, one constant per burst. Confetti and ribbons
 * spawn within a circle and fade as they slow down, while stars leave from a single point and
 * speed up.
 */
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';

// What bursts out around a gift.

export const ConfigParticleConfeti: EmitterConfig = {
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 1, end: 0.5, minimumScaleMultiplier: 0.5 },
  color: { start: '#ffffff', end: '#f5b830' },
  speed: { start: 50, end: 30 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.5, max: 0.8 },
  frequency: 0.001,
  maxParticles: 500,
  spawnType: 'circle',
  spawnCircle: { x: 20, y: -20, r: 300 },
};

/**
 * One spawn every 0.05 with a lifetime of 1 makes 20 stars alive at once, just what `maxParticles`
 * allows. Raise them together.
 */
export const ConfigParticleStarFly: EmitterConfig = {
  scale: { start: 1, end: 1.2 },
  color: { start: '#ffffff', end: '#f7e70d' },
  speed: { start: 100, end: 200, minimumSpeedMultiplier: 3 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -360, max: 360 },
  lifetime: { min: 1, max: 1 },
  frequency: 0.05,
  maxParticles: 20,
  spawnType: 'point',
};

/**
 * The only burst here with an `emitterLifetime` of its own.
 */
export const ConfigParticleRibbon: EmitterConfig = {
  alpha: { start: 1, end: 0.2 },
  scale: { start: 0.5, end: 0.8 },
  color: { start: '#ffffff', end: '#f7e70d' },
  speed: { start: 50, end: 30 },
  startRotation: { min: -100, max: -90 },
  lifetime: { min: 0.25, max: 0.75 },
  frequency: 0.01,
  emitterLifetime: 1,
  maxParticles: 30,
  spawnType: 'circle',
  spawnCircle: { x: 10, y: -20, r: 300 },
};
