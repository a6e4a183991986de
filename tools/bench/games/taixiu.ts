import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { Journey } from '../../../test/journeys/Journey.ts';
import type { GameBench } from '../GameBench.ts';

const order = (journey: Journey, name: string) => journey.control({ do: 'betting', game: GameId.TAI_XIU, order: name });

export const bench: GameBench = {
  folder: 'src/games/betting/taixiu/',
  megabytes: 1.6,
  async open(app, journey) {
    for (const name of ['hold', 'quiet', 'next']) await order(journey, name);
    await app.openGame('taiXiu');
    await app.tap('btnConfirmChoiceBet');
  },
  // Over 900 chips take off, and most cells get their two amounts.
  async busiest(_app, journey) {
    await order(journey, 'crowd');
  },
  async leave(app) {
    await app.tap('btnMenu');
    await app.tap('btnQuit');
  },
};
