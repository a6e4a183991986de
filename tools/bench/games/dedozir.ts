import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/dedozir/',
  async open(app) {
    await app.openGame('dedOzir');
    await app.tap('btnPlay');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.DED_OZIR), 'hero nine');
    await app.tap('btnSpin');
    await app.waitFor('effectBigWin', 30_000);
  },
  calmDown: (app) => app.waitUntilGone('effectBigWin'),
  leave: (app) => app.tap('btnHome'),
};
