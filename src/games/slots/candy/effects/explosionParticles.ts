import type { Texture } from 'pixi.js';
import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';

/** A particle runs through its frames once a second. */
export const particleArt = (textures: Texture[]): AnimatedArt[] => [
  { framerate: textures.length, loop: true, textures },
];

const burst = {
  speed: { start: 200, end: 100 },
  startRotation: { min: 0, max: 360 },
  frequency: 0.001,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 10 },
} as const;

/** The pieces of a candy. */
export const CONFIG_EXPLOSION_NORMAL: EmitterConfig = {
  ...burst,
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 1, end: 0.3 },
  lifetime: { min: 0.3, max: 0.3 },
  emitterLifetime: 0.2,
  maxParticles: 8,
};

/** The rays of a block burst. */
export const ConfigParitcleTia: EmitterConfig = {
  ...burst,
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 0.5, end: 0.3 },
  lifetime: { min: 0.5, max: 0.5 },
  emitterLifetime: 0.2,
  maxParticles: 20,
};

/** The stars of a block burst. */
export const ConfigStarParticle: EmitterConfig = {
  ...burst,
  alpha: { start: 0.5, end: 0.8 },
  scale: { start: 0.5, end: 0.5 },
  lifetime: { min: 0.3, max: 0.5 },
  emitterLifetime: 0.15,
  maxParticles: 20,
};

const starsAlong = (spawnRect: EmitterConfig['spawnRect']): EmitterConfig => ({
  alpha: { start: 1, end: 0.5 },
  scale: { start: 0.5, end: 0.1, minimumScaleMultiplier: 0.1 },
  startRotation: { min: 30, max: 160 },
  lifetime: { min: 0.2, max: 0.5 },
  frequency: 0.005,
  maxParticles: 20,
  spawnType: 'rect',
  spawnRect,
});

export const ConfigParticleStarVerticle = starsAlong({ x: -20, y: 0, w: 40, h: 200 });
export const ConfigParticleStarHorizontal = starsAlong({ x: 0, y: -20, w: 200, h: 40 });
