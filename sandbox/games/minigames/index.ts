import { overrideConfig } from '../../config/ConfigPart.ts';
import type { ConfigRecord } from '../../config/ConfigPart.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { defaultSkin, generalConfig } from './config.ts';
import { texts } from './texts.ts';

/** The portal's own id, which is the only one that the app reports as its current game. */
const PORTAL_ID = 500;

const VARIANTS: Record<string, ConfigRecord> = {
  defaultSkin,
  sameTime: { GeneralConfig: { IsShowGameSameTime: true } },
  veil: { GeneralConfig: { EnabledOverlayGames: [PORTAL_ID] } },
};

/** What the mini games share: the floating button, the general configuration and texts. */
export const miniGamesModule: GameModule = {
  name: 'minigames',
  miniConfig: [generalConfig],
  texts: { 'content/mini/lang/': [texts] },
  art: { atlases },
  controls: {
    /** From the next page load on: `{ do: "miniGames", serve: ["defaultSkin", "sameTime", "veil"] }`. */
    miniGames({ serve }, { overrides }) {
      for (const name of [serve].flat() as string[]) {
        if (!Object.hasOwn(VARIANTS, name))
          throw new Error(`No "${name}"; there are ${Object.keys(VARIANTS).join(', ')}`);
        overrideConfig(overrides.mini, VARIANTS[name]!);
      }
    },
  },
};
