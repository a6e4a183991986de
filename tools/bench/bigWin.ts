import type { GameBench } from './GameBench.ts';

/** For slots whose busiest moment is the popup of a big win. A tap at `tapY` near the left edge closes it. */
export const bigWin = (gameId: number, tapY = 300): Pick<GameBench, 'busiest' | 'calmDown'> => ({
  async busiest(app, { portal }) {
    portal.outcomes.order(String(gameId), 'big win');
    await app.tap('btnSpin');
    await app.waitFor('EffectWin', 60_000);
  },
  async calmDown(app) {
    await app.tapAt(100, tapY);
    await app.waitUntilGone('EffectWin');
  },
});
