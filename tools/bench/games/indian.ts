import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bigWin } from '../bigWin.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/indian/',
  async open(app) {
    await app.openGame('indian');
    await app.waitFor('btnSpin');
  },
  ...bigWin(GameId.INDIAN),
  leave: (app) => app.tap('btnHome'),
};
