import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';

const frames = (name: string, count: number): string[] =>
  Array.from({ length: count }, (_, frame) => `${name}${frame}.png`);

/** Turning to one side and to the other. */
export const bothWays = (name: string, count: number, framerate: number): AnimatedArt[] => [
  { framerate, loop: true, textures: frames(name, count) },
  { framerate, loop: true, textures: frames(name, count).toReversed() },
];

export const ParticleAnimationBigCoinWin = bothWays('CoinEffect', 28, 27);
export const ParticleAnimationDiamon = bothWays('diamon', 20, 20);

/** The particles accelerate along their path. */
const ease = [
  { s: 0, cp: 0.379, e: 0.548 },
  { s: 0.548, cp: 0.717, e: 0.676 },
  { s: 0.676, cp: 0.635, e: 1 },
];

/** Coins that burst out of a ring and fall. */
export const ConfigParticleAnimationCoinExplore: EmitterConfig = {
  scale: { start: 0.6, end: 1, minimumScaleMultiplier: 0.5 },
  speed: { start: 200, end: 200 },
  acceleration: { x: 0, y: 1000 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 10 },
  lifetime: { min: 1, max: 3 },
  ease,
  frequency: 0.01,
  emitterLifetime: 10,
  maxParticles: 250,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 320, minR: 0 },
};

export const ConfigParticleCoinWin: EmitterConfig = {
  ...ConfigParticleAnimationCoinExplore,
  emitterLifetime: -1,
  maxParticles: 150,
  pos: { x: 0, y: 120 },
};

/** Coins around the reels, for as long as free spins run. */
export const ConfigParticleFreeSpin: EmitterConfig = {
  ...ConfigParticleCoinWin,
  spawnType: 'rectRing',
  spawnRect: { x: -440, y: -215, w: 880, h: 430, widthPixel: 10 },
};

/** Diamonds that rise from below. */
export const ConfigParticleDiamond: EmitterConfig = {
  ...ConfigParticleCoinWin,
  alpha: { start: 1, end: 0.8 },
  scale: { start: 0.3, end: 0.8, minimumScaleMultiplier: 0.5 },
  speed: { start: 120, end: 50, minimumSpeedMultiplier: 3.5 },
  acceleration: { x: 0, y: 250 },
  startRotation: { min: 250, max: 290 },
  rotationSpeed: { min: 0, max: 0 },
  lifetime: { min: 3, max: 5 },
  maxParticles: 85,
  spawnType: 'rect',
  spawnRect: { x: -440, y: 195, w: 880, h: 0 },
};
