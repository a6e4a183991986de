import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/thantai/',
  async open(app) {
    await app.openGame('thanTai');
    await app.tap('btnPlay');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.THAN_TAI), 'big win');
    await app.tap('btnSpin');
    await app.waitFor('EffectWin', 60_000);
  },
  async calmDown(app) {
    await app.tapAt(100, 400);
    await app.waitUntilGone('EffectWin');
  },
  leave: (app) => app.tap('btnBackToLobby'),
};
