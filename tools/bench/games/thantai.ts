import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bigWin } from '../bigWin.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/thantai/',
  async open(app) {
    await app.openGame('thanTai');
    await app.tap('btnPlay');
  },
  ...bigWin(GameId.THAN_TAI, 400),
  leave: (app) => app.tap('btnBackToLobby'),
};
