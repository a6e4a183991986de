import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/betting/baucua/',
  megabytes: 1.6,
  async open(app, journey) {
    await journey.orderTable(GameId.BAU_CUA, 'hold', 'quiet', 'next');
    await app.openGame('bauCua');
    await app.tap('betRange1');
  },
  async busiest(_app, journey) {
    await journey.orderTable(GameId.BAU_CUA, 'crowd');
  },
  leave: (app) => app.tap('btnBack'),
};
