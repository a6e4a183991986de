import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import type { AnimatedArt, EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types that burst into coins. */
    ListFishIDNormalWinParticle?: number[];
    ListFishIDBigWinParticle?: number[];
    ListFishIDSuperWinParticle?: number[];
  }
}

/** Two turning coins, one each way, from the frames of this name. */
export function turningCoins(name: string, framerate: number): AnimatedArt[] {
  return [
    [0, 2, 3, 4, 5, 6, 7, 8],
    [8, 7, 6, 5, 4, 3, 2, 1],
  ].map((frames) => ({ framerate, loop: true, textures: frames.map((frame) => `${name}${frame}.png`) }));
}

export const CoinIsMe = turningCoins('CoinWin', 11);
export const CoinNotMe = turningCoins('CoinWinOtherUser', 11);

/** A few coins that roll out of a fish. */
export const COINMOVIE: CoinParticleConfig = {
  art: CoinIsMe,
  scale: { start: 0.7, end: 1.2, minimumScaleMultiplier: 0.5 },
  speed: { start: 500, end: 1 },
  startRotation: { min: 360, max: 360 },
  rotationSpeed: { min: 1000, max: 10 },
  lifetime: { min: 8, max: 8 },
  ease: [
    { s: 0, cp: 0.379, e: 0.548 },
    { s: 0.548, cp: 0.717, e: 0.676 },
    { s: 0.676, cp: 0.635, e: 1 },
  ],
  frequency: 0.004,
  emitterLifetime: 1,
  maxParticles: 100,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 50, minR: 0 },
};

/** A burst to all sides. */
export const BIGWIN: CoinParticleConfig = {
  art: CoinIsMe,
  alpha: { start: 1, end: 0.56 },
  scale: { start: 1, end: 0.8 },
  speed: { start: 500, end: 500, minimumSpeedMultiplier: 1.5 },
  maxSpeed: 10,
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -720, max: 720 },
  lifetime: { min: 0.3, max: 3 },
  frequency: 0.002,
  emitterLifetime: 0.6,
  maxParticles: 150,
  spawnType: 'point',
};

/** A fountain that rains down again. */
export const SUPERWIN: CoinParticleConfig = {
  art: CoinIsMe,
  scale: { start: 1, end: 1.5 },
  speed: { start: 800, end: 400, minimumSpeedMultiplier: 0.001 },
  acceleration: { x: 0, y: 1000 },
  startRotation: { min: -120, max: -70 },
  rotationSpeed: { min: 0, max: 720 },
  lifetime: { min: 3, max: 5 },
  frequency: 0.01,
  emitterLifetime: 2,
  maxParticles: 200,
  pos: { x: -175, y: 0 },
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 250, h: 50 },
};

/** The bursts of such a fish that also show what it paid. */
export function richBurstsOf(type: number): CoinParticleConfig[] {
  const { ListFishIDBigWinParticle, ListFishIDSuperWinParticle } = PreLoaderConfig;
  const bursts = [
    { types: ListFishIDBigWinParticle, burst: BIGWIN },
    { types: ListFishIDSuperWinParticle, burst: SUPERWIN },
  ];
  return bursts.flatMap(({ types, burst }) => (types?.includes(type) ? burst : []));
}

/** A short spray to all sides, for any art. */
export const ConfigParticleFireFishDie: EmitterConfig = {
  alpha: { start: 1, end: 0.5 },
  scale: { start: 0.5, end: 0.8 },
  speed: { start: 600, end: 300 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 200, max: 500 },
  lifetime: { min: 1, max: 3 },
  frequency: 0.001,
  emitterLifetime: 1,
  maxParticles: 50,
  spawnType: 'circle',
};

/** A cloud that bursts to all sides and comes to rest. */
export const BLAST = {
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 200 },
  ease: [
    { s: 0, cp: 0.329, e: 0.548 },
    { s: 0.548, cp: 0.767, e: 0.876 },
    { s: 0.876, cp: 0.985, e: 1 },
  ],
  frequency: 0.001,
  emitterLifetime: 0.1,
  maxParticles: 300,
  addAtBack: true,
  spawnType: 'point',
} satisfies Partial<EmitterConfig>;
