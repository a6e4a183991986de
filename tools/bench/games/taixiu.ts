import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/betting/taixiu/',
  megabytes: 1.6,
  async open(app, journey) {
    await journey.orderTable(GameId.TAI_XIU, 'hold', 'quiet', 'next');
    await app.openGame('taiXiu');
    await app.tap('btnConfirmChoiceBet');
  },
  // Over 900 chips take off, and most cells get their two amounts.
  async busiest(_app, journey) {
    await journey.orderTable(GameId.TAI_XIU, 'crowd');
  },
  async leave(app) {
    await app.tap('btnMenu');
    await app.tap('btnQuit');
  },
};
