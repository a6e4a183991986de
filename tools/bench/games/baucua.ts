import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

const table = { do: 'betting', game: GameId.BAU_CUA };

export const bench: GameBench = {
  folder: 'src/games/betting/baucua/',
  megabytes: 1.6,
  async open(app, journey) {
    for (const order of ['hold', 'quiet', 'next']) await journey.control({ ...table, order });
    await app.openGame('bauCua');
    await app.tap('betRange1');
  },
  async busiest(_app, journey) {
    await journey.control({ ...table, order: 'crowd' });
  },
  leave: (app) => app.tap('btnBack'),
};
