import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';
import { openMiniGame } from '../../../test/journeys/openMiniGame.ts';

export const bench: GameBench = {
  folder: 'src/minigames/',
  open: (app) => openMiniGame(app, 'iconPoker', 'miniPoker'),
  async busiest(app, { portal }) {
    portal.outcomes.order(String(GameId.MINI_POKER), 'ROYAL_STRAIGHT_FLUSH');
    await app.tap('miniPokerSpin');
  },
  leave: (app) => app.tap('miniPokerClose'),
};
