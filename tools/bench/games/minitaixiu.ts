import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';
import { openMiniGame } from '../../../test/journeys/openMiniGame.ts';

export const bench: GameBench = {
  folder: 'src/minigames/',
  open: (app) => openMiniGame(app, 'iconBigSmall', 'miniTaiXiu'),
  async busiest(app, journey) {
    await app.tap('miniTaiXiuBigField');
    await app.tap('miniTaiXiuAmount10');
    await journey.control({ do: 'outcome', game: GameId.MINI_TAI_XIU, outcome: 'big' });
    await journey.orderTable(GameId.MINI_TAI_XIU, 'close');
    // The dice are thrown when the balancing word has blinked.
    await app.page.waitForTimeout(3_000);
  },
  leave: (app) => app.tap('miniTaiXiu_btnClose'),
};
