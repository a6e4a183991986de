import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/slots/mono/',

  async open(app) {
    await app.openGame('mono');
    await app.waitFor('btnSpin');
  },

  /** The popup with its fireworks and jewels, over the win steps. */
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.MONO), 'big win');
    await app.tap('btnSpin');
    await app.waitFor('EffectWin', 60_000);
  },

  async calmDown(app) {
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
  },

  leave: (app) => app.tap('btnHome'),
};
