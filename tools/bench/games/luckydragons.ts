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
  async calmDown(app) {
    // The first tap ends the count, the next one closes the big win.
    while ((await app.find('btnBackToLobby'))?.coveredBy) {
      await app.tapAt(250, 360);
      await app.page.waitForTimeout(1_000);
    }
  },
  leave: (app) => app.tap('btnBackToLobby'),
};
