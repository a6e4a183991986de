import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/betting/xocdia/',
  megabytes: 1.6,
  async open(app, journey) {
    // Every visit finds the same table.
    await journey.orderTable(GameId.XOC_DIA, 'hold', 'quiet', 'next');
    await journey.control({ do: 'betting', game: GameId.XOC_DIA, order: 'history', count: 29 });
    await app.openGame('xocDia');
    await app.tap('btnConfirmChoiceBet');
  },
  async busiest(_app, journey) {
    // Over 900 chips take off at once.
    await journey.orderTable(GameId.XOC_DIA, 'crowd');
  },
  async leave(app) {
    await app.tap('btnMenu');
    await app.tap('btnQuit');
  },
};
