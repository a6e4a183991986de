import type { AnimatedArt, EmitterConfig } from '../../ui/particles/EmitterConfig.ts';

export interface RoomParticles {
  art: AnimatedArt[];
  config: EmitterConfig;
}

const frames = (...textures: string[]): AnimatedArt[] => [{ framerate: 10, loop: true, textures }];

/** Specks that spread from the middle of a room's card. */
export const PARTICLE: RoomParticles = {
  art: frames('RedFishParticle0.png'),
  config: {
    alpha: { start: 1, end: 0.2 },
    scale: { start: 0.1, end: 1 },
    speed: { start: 100, end: 150 },
    startRotation: { min: 360, max: 360 },
    lifetime: { min: 0.81, max: 1.5 },
    frequency: 0.009,
    maxParticles: 200,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: 0, r: 50, minR: 0 },
  },
};

/** Lights that glimmer all over the card. */
export const PARTICLE_BTN: RoomParticles = {
  art: frames('RedFishLight0type0.png', 'RedFishLight0type1.png'),
  config: {
    scale: { start: 2, end: 0.4 },
    speed: { start: 10, end: 10 },
    startRotation: { min: 0, max: 360 },
    lifetime: { min: 2, max: 1.8 },
    blendMode: 'screen',
    frequency: 0.01,
    pos: { x: 0.5, y: 0.5 },
    addAtBack: true,
    spawnType: 'circle',
    spawnCircle: { x: 0, y: 0, r: 150 },
  },
};
