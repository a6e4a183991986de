import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { Journey } from '../../../test/journeys/Journey.ts';
import type { GameBench } from '../GameBench.ts';

async function order(journey: Journey, ...names: string[]): Promise<void> {
  for (const name of names) await journey.control({ do: 'betting', game: GameId.DOAN_SO, order: name });
}

export const bench: GameBench = {
  folder: 'src/games/betting/doanso/',
  megabytes: 1.6,
  async open(app, journey) {
    // Every visit finds the same table.
    await order(journey, 'hold', 'quiet', 'next');
    await app.openGame('doanSo');
    await app.waitFor('boxId99');
  },
  async busiest(_app, journey) {
    // Over a thousand chips take off at once, and a second later the machine draws over them.
    await order(journey, 'crowd', 'close');
  },
  async leave(app) {
    await app.tap('btnMenu');
    await app.tap('btnQuit');
  },
};
