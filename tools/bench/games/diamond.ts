import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/diamond/',
  async open(app) {
    await app.openGame('diamond');
    await app.waitFor('btnSpin');
  },
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.DIAMOND), 'hearts apart');
    portal.outcomes.order(`${GameId.DIAMOND} turn`, 'full grid');
    await app.tap('btnSpin');
    // The rolls of the bonus come with its explosion.
    await app.waitFor('lineScrollBonus00', 60_000);
  },
  async calmDown(app) {
    await app.waitFor('EffectWin', 60_000);
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
  },
  leave: (app) => app.tap('btnHome'),
};
