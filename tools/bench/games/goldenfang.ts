import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/goldenfang/',
  async open(app) {
    await app.openGame('goldenFang');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.GOLDEN_FANG), 'dragon spin wins alone');
    await app.tap('btnSpin');
    await app.waitFor('effectBigWin', 90_000);
  },
  calmDown: (app) => app.tap('btnReCoin'),
  leave: (app) => app.tap('btnHome'),
};
