import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bigWin } from '../bigWin.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/super777/',
  async open(app) {
    await app.openGame('super777');
    await app.waitFor('btnSpin');
  },
  ...bigWin(GameId.SUPER_777),
  leave: (app) => app.tap('btnHome'),
};
