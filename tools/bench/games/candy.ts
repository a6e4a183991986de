import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/candy/',
  async open(app) {
    await app.openGame('candy');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.CANDY), 'bomb and stripe');
    await app.tap('btnSpin');
    // The columns have stopped by then.
    await app.page.waitForTimeout(2_000);
  },
  leave: (app) => app.tap('btnHome'),
};
