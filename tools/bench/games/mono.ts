import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bigWin } from '../bigWin.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/mono/',
  async open(app) {
    await app.openGame('mono');
    await app.waitFor('btnSpin');
  },
  ...bigWin(GameId.MONO),
  leave: (app) => app.tap('btnHome'),
};
