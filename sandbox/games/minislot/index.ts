/*
 * Registers the slot mini game with the sandbox: server, configuration, texts and pictures. The
 * app's configuration gets the same LINE_WIN table by which the server pays, so a change of a win
 * reaches both sides at once.
 */
import { atlasLists, gameEntry } from '../../gameServer/mini/miniConfig.ts';
import { MINI_BETS } from '../../gameServer/mini/SpinTable.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { LINE_WIN, miniSlot } from './server.ts';
import { texts } from './texts.ts';

const name = 'minislot';

export const miniSlotModule: GameModule = {
  name,
  server: miniSlot,
  miniConfig: [
    (servers) => ({
      GeneralConfig: { EnabledGames: [miniSlot.id] },
      MiniSlotConfig: {
        ...gameEntry(miniSlot.id, name, servers.miniSlot),
        ListBet: MINI_BETS,
        LineWin: LINE_WIN,
        TimeStartAuto: 2,
      },
      MiniSlotResources: atlasLists(name, 'AtlasMiniSlot'),
    }),
  ],
  texts: { [`content/mini/${name}/`]: [texts] },
  art: { atlases },
};
