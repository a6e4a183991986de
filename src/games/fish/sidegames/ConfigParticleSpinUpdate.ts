import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import { turningCoins } from '../effects/winParticles.ts';

/** Coins that fly off the turning wheel. */
export const ConfigParticleSpinUpdate: CoinParticleConfig = {
  art: turningCoins('CoinWin', 20),
  alpha: { start: 1, end: 1 },
  scale: { start: 0.2, end: 0.8, minimumScaleMultiplier: 1 },
  color: { start: '#ffffff', end: '#ffffff' },
  speed: { start: 100, end: 1000, minimumSpeedMultiplier: 1 },
  startRotation: { min: 100, max: 100 },
  rotationSpeed: { min: 0, max: 0 },
  lifetime: { min: 1, max: 4 },
  frequency: 0.01,
  emitterLifetime: -1,
  maxParticles: 150,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 210, minR: 0 },
};
