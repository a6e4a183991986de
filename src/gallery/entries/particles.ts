import { EnterFrameInfo } from '../../core/frames.ts';
import { CoinParticleEffect } from '../../ui/particles/CoinParticleEffect.ts';
import type { EmitterConfig } from '../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../ui/particles/ParticleEffect.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import type { Entries } from '../Entries.ts';
import { face } from '../pieces.ts';

const fountain: EmitterConfig = {
  alpha: { start: 1, end: 0 },
  scale: { start: 0.2, end: 1, minimumScaleMultiplier: 0.5 },
  color: { start: '#ffffff', end: '#ff8a00' },
  speed: { start: 500, end: 0, minimumSpeedMultiplier: 0.3 },
  acceleration: { x: 0, y: 500 },
  startRotation: { min: 230, max: 310 },
  rotationSpeed: { min: 0, max: 360 },
  lifetime: { min: 2, max: 3 },
  frequency: 0.005,
  emitterLifetime: -1,
  maxParticles: 400,
  spawnType: 'point',
};

const ring: EmitterConfig = {
  ...fountain,
  acceleration: { x: 0, y: 0 },
  speed: { start: 60, end: 0 },
  startRotation: { min: 0, max: 0 },
  lifetime: { min: 0.5, max: 1.2 },
  blendMode: 'screen',
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 90 },
};

export const particles: Entries = {
  ParticleEffect(place) {
    EnterFrameInfo.startEventEnterFrame();
    const coin = face(30, 30, 0xffc516);
    for (const [config, x, y] of [
      [fountain, 300, 500],
      [ring, 850, 300],
    ] as const) {
      const effect = place.addChild(new ParticleEffect(coin, config));
      effect.init();
      effect.playParticle(x, y);
    }
  },

  CoinParticleEffect(place) {
    EnterFrameInfo.startEventEnterFrame();
    const art = [{ framerate: 12, loop: true, textures: [0xffc516, 0xfff3a0].map((color) => face(30, 30, color)) }];
    const button = place.addChild(new SpriteButton(face(160, 50, 0x2f9e44), 'play'));
    button.mouseclick = () => {
      const effect = place.addChild(new CoinParticleEffect({ ...fountain, emitterLifetime: 1, art }));
      effect.init();
      effect.playParticle(600, 350, '1.250.000', 100, 600, true);
    };
  },
};
