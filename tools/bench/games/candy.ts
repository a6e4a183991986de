import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/candy/',
  async open(app) {
    await app.openGame('candy');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    // The combination wins three bonus turns.
    for (const result of ['bomb and stripe', 'no win', 'no win', 'no win']) {
      portal.outcomes.order(String(GameId.CANDY), result);
    }
    await app.tap('btnSpin');
    // The columns have stopped by then.
    await app.page.waitForTimeout(2_000);
  },
  async calmDown(app) {
    await app.waitFor('EffectWin', 60_000);
    await app.tapAt(640, 200);
    await app.waitUntilGone('EffectWin');
  },
  leave: (app) => app.tap('btnHome'),
};
