import type { FlightParticles } from '../../framework/bonus/CollectFlight.ts';
import { ConfigParticleAnimationStart } from '../../framework/freespins/petals.ts';

/** The stars that fly to the bonus meter and to the spin button. */
export const stars: FlightParticles = {
  art: [{ framerate: 20, loop: true, textures: [0, 1].map((frame) => `EffectStarNumberPlusScatter${frame}.png`) }],
  config: {
    ...ConfigParticleAnimationStart,
    scale: { start: 1, end: 0.4 },
    frequency: 0.01,
    emitterLifetime: -1,
    spawnCircle: { x: 0, y: 0, r: 0 },
  },
};
