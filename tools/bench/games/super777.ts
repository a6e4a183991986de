import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/super777/',
  async open(app) {
    await app.openGame('super777');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.SUPER_777), 'big win');
    await app.tap('btnSpin');
    await app.waitFor('EffectWin', 60_000);
  },
  async calmDown(app) {
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
  },
  leave: (app) => app.tap('btnHome'),
};
