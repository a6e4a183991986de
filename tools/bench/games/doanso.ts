import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/betting/doanso/',
  megabytes: 1.6,
  async open(app, journey) {
    // Every visit finds the same table.
    await journey.orderTable(GameId.DOAN_SO, 'hold', 'quiet', 'next');
    await app.openGame('doanSo');
    await app.waitFor('boxId99');
  },
  async busiest(_app, journey) {
    // Over a thousand chips take off at once, and a second later the machine draws over them.
    await journey.orderTable(GameId.DOAN_SO, 'crowd', 'close');
  },
  async leave(app) {
    await app.tap('btnMenu');
    await app.tap('btnQuit');
  },
};
