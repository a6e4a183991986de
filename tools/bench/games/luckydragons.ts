import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/luckydragons/',
  async open(app) {
    await app.openGame('luckyDragons');
    await app.tap('btnPlay');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.LUCKY_DRAGONS), 'big win');
    await app.tap('btnSpin');
    // The reels have stopped by then.
    await app.page.waitForTimeout(3_000);
  },
  // Until the win has been counted.
  calmDown: (app) => app.page.waitForTimeout(8_000),
  leave: (app) => app.tap('btnBackToLobby'),
};
