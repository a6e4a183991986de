import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { AnimatedArt } from '../../../../../ui/particles/EmitterConfig.ts';

const reel = (name: string, from: number, to: number, framerate: number): AnimatedArt => {
  const step = Math.sign(to - from);
  const frames = Array.from({ length: Math.abs(to - from) + 1 }, (_, i) => `${name}${from + i * step}.png`);
  return { framerate, loop: true, textures: frames };
};

const trail = (art: AnimatedArt[]): CoinParticleConfig => ({
  art,
  alpha: { start: 1, end: 0.22 },
  scale: { start: 0.5, end: 1, minimumScaleMultiplier: 0.5 },
  speed: { start: 200, end: 50 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 10 },
  lifetime: { min: 4, max: 4 },
  frequency: 0.1,
  maxParticles: 50,
  spawnType: 'point',
});

export const embers = trail([reel('FishDieParticle4explode', 1, 3, 3), reel('FishDieParticle4explode', 3, 1, 3)]);

export const blossoms: CoinParticleConfig = {
  ...trail([reel('sakuraEffect', 0, 24, 24), reel('sakuraEffect', 24, 0, 20)]),
  alpha: { start: 1, end: 0 },
  scale: { start: 1, end: 2, minimumScaleMultiplier: 0.5 },
  speed: { start: 100, end: 10 },
  lifetime: { min: 1, max: 2 },
  frequency: 0.03,
};

const spin = reel('CoinWin', 2, 8, 11);

export const coins = trail([{ ...spin, textures: ['CoinWin0.png', ...spin.textures] }, reel('CoinWin', 8, 1, 11)]);
