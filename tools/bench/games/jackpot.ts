import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/jackpot/',
  async open(app) {
    await app.openGame('jackpot');
    await app.waitFor('btnTopUser', 60_000);
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.JACKPOT), 'winMini');
    await app.tap('guideChoose > overlay');
    for (const name of ['coin0', 'btnAgree', 'coin5', 'coin10']) await app.tap(name);
    await app.waitFor('itemWinMini');
  },
  leave: (app) => app.tap('btnBack'),
};
