import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/v88/',
  async open(app) {
    await app.openGame('v88');
    await app.tap('machine0');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.V88), ['17,17,6', '17,1,17', '1,17,7', '17,1,8', '17,9,1']);
    await app.tap('btnSpin');
    await app.waitFor('bgBigWin');
  },
  leave: (app) => app.tap('btnHome'),
};
