import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/indian/',
  async open(app) {
    await app.openGame('indian');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.INDIAN), 'big win');
    await app.tap('btnSpin');
    await app.waitFor('EffectWin');
  },
  async calmDown(app) {
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
  },
  leave: (app) => app.tap('btnHome'),
};
