import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import { turningCoins } from '../effects/winParticles.ts';

/** Coins that fly off the turning wheel. */
export const ConfigParticleSpinUpdate: CoinParticleConfig = {
  art: turningCoins('CoinWin', 20),
  scale: { start: 0.2, end: 0.8 },
  speed: { start: 100, end: 1000 },
  startRotation: { min: 100, max: 100 },
  lifetime: { min: 1, max: 4 },
  frequency: 0.01,
  maxParticles: 150,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 210, minR: 0 },
};
