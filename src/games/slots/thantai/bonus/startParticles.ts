/*
 * Describes the petals and coins of the lead-in: which frames a particle shows and how it is
 * emitted. Emission time divided by frequency gives the number of particles: the petals make about
 * 1 / 0.01 = 100 and the pouring coins 2 / 0.02 = 100, both below their limit of 200. The burst
 * would make 1000 in its second but reaches its limit of 300 after about 0.3 s, and as each coin
 * lives at least 2 s, no place comes free before the emission ends.
 */
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { bothWays, ConfigParticleCoinWin } from '../../framework/effects/coinParticles.ts';

export const ParticleAnimationStart = bothWays('sakuraEffect', 25, 20);
export const ParticleAnimationCoin = bothWays('CoinEffect', 28, 20);

const anyDirection = { min: 0, max: 360 };
/**
 * Petals and burst coins begin anywhere within 60 of the source, so they do not all spring from
 * one point.
 */
const nearSource = { spawnType: 'circle', spawnCircle: { x: 0, y: 0, r: 60 } } as const;

/** Petals along the top edge. */
export const ConfigParticleAnimationStart: EmitterConfig = {
  ...nearSource,
  scale: { start: 1.5, end: 1.5 },
  color: { start: '#ffffff', end: '#d8ff4a' },
  speed: { start: 200, end: 500 },
  acceleration: { x: 0, y: 100 },
  startRotation: anyDirection,
  rotationSpeed: { min: 200, max: 400 },
  lifetime: { min: 6, max: 10 },
  blendMode: 'screen',
  frequency: 0.01,
  emitterLifetime: 1,
  maxParticles: 200,
  addAtBack: true,
};

/** Coins that pour from above. */
export const ConfigParticleAnimationCoin: EmitterConfig = {
  spawnType: 'point',
  scale: { start: 0.6, end: 1 },
  speed: { start: 80, end: 100 },
  acceleration: { x: 0, y: 800 },
  startRotation: anyDirection,
  rotationSpeed: { min: 100, max: 200 },
  lifetime: { min: 6, max: 10 },
  ease: ConfigParticleCoinWin.ease!,
  frequency: 0.02,
  emitterLifetime: 2,
  maxParticles: 200,
};

/** Coins that burst out behind the god. */
export const ConfigParticleAnimationCoinExplore: EmitterConfig = {
  ...nearSource,
  scale: { start: 0.4, end: 0.8 },
  speed: { start: 800, end: 10 },
  startRotation: anyDirection,
  rotationSpeed: anyDirection,
  lifetime: { min: 2, max: 4 },
  frequency: 0.001,
  emitterLifetime: 1,
  maxParticles: 300,
};
