import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';
import { openMiniGame } from '../../../test/journeys/openMiniGame.ts';

export const bench: GameBench = {
  folder: 'src/minigames/',
  open: (app) => openMiniGame(app, 'iconSlot', 'miniSlot'),
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.MINI_SLOT), 'manyLines');
    await app.tap('miniSlotSpin');
    // The last second of the reels, and then the lines.
    await app.page.waitForTimeout(2_000);
  },
  // The winning lines are shown three times.
  calmDown: (app) => app.waitUntilGone('miniSlotLines', 60_000),
  leave: (app) => app.tap('miniSlotClose'),
};
