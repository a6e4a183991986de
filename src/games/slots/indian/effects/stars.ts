import type { AnimatedArt, EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import type { FlightParticles } from '../../parts/bonus/CollectFlight.ts';
import { ConfigParticleAnimationStart } from '../../parts/freespins/petals.ts';

const ParticleAnimationNumberPlusScatter: AnimatedArt[] = [
  { framerate: 20, loop: true, textures: ['EffectStarNumberPlusScatter0.png', 'EffectStarNumberPlusScatter1.png'] },
];

const ConfigParticleNumberPlusScatter: EmitterConfig = {
  ...ConfigParticleAnimationStart,
  scale: { start: 1, end: 0.4 },
  frequency: 0.01,
  emitterLifetime: -1,
  spawnCircle: { x: 0, y: 0, r: 0 },
};

/** The stars that fly to the bonus meter and to the spin button. */
export const stars: FlightParticles = {
  art: ParticleAnimationNumberPlusScatter,
  config: ConfigParticleNumberPlusScatter,
};
