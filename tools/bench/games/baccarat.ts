import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/cards/baccarat/',
  async open(app) {
    await app.openGame('baccarat');
    await app.tap('btnChooseRate#1');
    if (!(await app.find('quickTips'))) return;
    await app.tap('btnCloseTips');
    await app.tap('agree');
  },
  async busiest(app, journey) {
    const order = (more: object) => journey.control({ do: 'betting', game: GameId.BACCARAT, ...more });
    await order({ order: 'rounds', text: 'BBPTPPBBBPBPPB'.repeat(3) });
    await app.tap('btnRoadMap');
    // Hundreds of chips take off at once.
    await order({ order: 'crowd' });
  },
  calmDown: async (_app, journey) =>
    void (await journey.control({ do: 'betting', game: GameId.BACCARAT, order: 'quiet' })),
  async leave(app) {
    await app.tap('btnHeaderBack');
    await app.tap('BtnAccept');
  },
};
