/*
 * Registers the poker mini game with the sandbox: its server, its share of the app's mini game
 * configuration, its texts and its pictures.
 */
import { atlasLists, gameEntry } from '../../gameServer/mini/miniConfig.ts';
import { MINI_BETS } from '../../gameServer/mini/SpinTable.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { miniPoker } from './server.ts';
import { texts } from './texts.ts';

/**
 * The same string is the module's name, part of the config entry and the atlas lists, and the
 * folder in the text path, which becomes content/mini/minipoker/.
 */
const name = 'minipoker';

export const miniPokerModule: GameModule = {
  name,
  server: miniPoker,
  miniConfig: [
    (servers) => ({
      GeneralConfig: { EnabledGames: [miniPoker.id] },
      MiniPokerConfig: {
        ...gameEntry(miniPoker.id, name, servers.miniPoker),
        ListBet: MINI_BETS,
        TimeDelayAutoSpinNormal: 3,
        TimeDelayAutoSpinWin: 5,
        ConfigButton: { btnHistory: true, btnRank: true, btnHelp: true },
      },
      MiniPokerResources: atlasLists(name, 'AtlasMiniPoker', 'AtlasMiniPokerCard'),
    }),
  ],
  texts: { [`content/mini/${name}/`]: [texts] },
  art: { atlases },
};
