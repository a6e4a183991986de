/*
 * Registers the Big and Small dice game with the sandbox: server, configuration, texts and
 * pictures. The configuration has no list of bets; the server sends the lowest and highest bet
 * along with the state of each round.
 */
import { atlasLists, gameEntry } from '../../gameServer/mini/miniConfig.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { miniTaiXiu } from './server.ts';
import { texts } from './texts.ts';

const name = 'minitaixiu';

export const miniTaiXiuModule: GameModule = {
  name,
  server: miniTaiXiu,
  miniConfig: [
    (servers) => ({
      GeneralConfig: { EnabledGames: [miniTaiXiu.id] },
      TaiXiuConfig: {
        ...gameEntry(miniTaiXiu.id, name, servers.miniTaiXiu),
        ConfigButton: { btnStatistic: true, btnRank: true, btnHelp: true },
      },
      TaiXiuResources: atlasLists(name, 'AtlasTaiXiuMini', 'AtlasTaiXiuMiniEffectDice'),
    }),
  ],
  texts: { [`content/mini/${name}/`]: [texts] },
  art: { atlases },
};
