import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';

export const ParticleAnimationStart: AnimatedArt[] = [
  { framerate: 20, loop: true, textures: Array.from({ length: 25 }, (_, frame) => `sakuraEffect${frame}.png`) },
];

/** Follows its source over the reels. */
export const ConfigParticleAnimationStart: EmitterConfig = {
  alpha: { start: 1, end: 0 },
  scale: { start: 1.5, end: 1.5 },
  color: { start: '#ffffff', end: '#d8ff4a' },
  speed: { start: 100, end: 200 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 100, max: 200 },
  lifetime: { min: 2, max: 4 },
  blendMode: 'screen',
  frequency: 0.016,
  emitterLifetime: 3,
  maxParticles: 200,
  addAtBack: true,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 60 },
};

/** Flies out from between the doors when they fall shut. */
export const ConfigParticleAnimationCloseDoor: EmitterConfig = {
  scale: { start: 1, end: 1, minimumScaleMultiplier: 2 },
  speed: { start: 500, end: 50, minimumSpeedMultiplier: 0 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 360 },
  lifetime: { min: 2, max: 4 },
  frequency: 0.001,
  emitterLifetime: 1,
  maxParticles: 200,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 90, minR: 0 },
};
