import type { AnimatedArt, EmitterConfig } from '../../src/ui/particles/EmitterConfig.ts';
import type { ConfigRecord } from './ConfigPart.ts';
import { slotHud } from './slotHud.ts';
import { slotJackpots } from './slotJackpots.ts';

export const COIN_FRAMES = 12;

/** Particle art from a turning coin whose frames are numbered from 0001. */
export const turningCoin = (name: string): AnimatedArt[] => [
  {
    framerate: 18,
    loop: true,
    textures: Array.from({ length: COIN_FRAMES }, (_, index) => `${name}${String(index + 1).padStart(4, '0')}.png`),
  },
];

/** Coins that are thrown up at `speed` pixels a second, up to `spread` degrees to each side, and fall. */
export const coinFountain = (speed: number, spread: number): EmitterConfig => ({
  alpha: { start: 1, end: 0.8 },
  scale: { start: 0.5, end: 0.9, minimumScaleMultiplier: 0.6 },
  speed: { start: speed, end: speed, minimumSpeedMultiplier: 0.75 },
  acceleration: { x: 0, y: 1000 },
  startRotation: { min: 270 - spread, max: 270 + spread },
  lifetime: { min: 1.6, max: 2.2 },
  frequency: 0.04,
  emitterLifetime: -1,
  maxParticles: 60,
  spawnType: 'point',
});

/** What the configurations of Zozava Rizo and Ded Ozir have in common. */
export const lineBConfig: ConfigRecord = {
  ...slotJackpots,
  ListBtnShareVisible: slotHud['ListBtnShareVisible'],
  ButtonBack: { visible: true },
  EffectCoinDebit: { timePlay: 0.4, tintColor: 0xffd95c },
  CountDownTimeFreeSpin: 5,
};
