import type { AtlasTable } from '../kit.ts';
import { frame, glow, rays, sparkle, sweep } from '../kit.ts';

/** White lights of the first screens; the app gives them their colours. */
export const lobbyEffects: AtlasTable = {
  AtlasLobbyEffects: {
    sparkle: frame(72, 72, sparkle()),
    glow: frame(128, 128, glow('white')),
    rays: frame(320, 320, rays('white', 18, 0.7)),
    sweep: frame(120, 220, sweep(0.75)),
  },
};
