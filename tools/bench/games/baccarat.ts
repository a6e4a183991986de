import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { GameBench } from '../GameBench.ts';
import { drawCallsPerFrame } from '../pageCounts.ts';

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
    const text = 'BBPTPPBBBPBPPB'.repeat(3);
    await journey.control({ do: 'betting', game: GameId.BACCARAT, order: 'rounds', text });
    await app.tap('btnRoadMap');
    // Hundreds of chips take off at once.
    await journey.orderTable(GameId.BACCARAT, 'crowd');
  },
  async calmDown(_app, journey) {
    await journey.orderTable(GameId.BACCARAT, 'quiet');
  },
  async leave(app) {
    await app.tap('btnHeaderBack');
    // A new popup takes taps only once it has been drawn, and frames are slow after the measuring.
    await drawCallsPerFrame(app.page, 2);
    await app.tap('BtnAccept');
  },
};
