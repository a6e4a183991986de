import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { TienLenRules } from '../../../src/rules/cards/tienlen/TienLenRules.ts';
import type { GameBench } from '../GameBench.ts';

/** Full ranks in a row give the longest catalogues: about 7,000 moves. */
const WORST_HANDS = [
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  [0, 1, 2, 4, 5, 6, 7, 8, 9, 10, 12, 13, 14],
];

/** The slowest pick of the advisor over every card of those hands, the first cold one included. */
function slowestHint(): number {
  const rules = new TienLenRules();
  const timeOf = (card: number, hand: number[]): number => {
    const start = performance.now();
    rules.getGuess([card], hand);
    return performance.now() - start;
  };
  return Math.max(...WORST_HANDS.flatMap((hand) => hand.map((card) => timeOf(card, hand))));
}

export const bench: GameBench = {
  folder: 'src/games/cards/tienlen/',
  async open(app) {
    await app.openGame('tienLen');
    await app.waitFor('table103');
  },
  // Four banners, every hand face up, the jackpot and its coins.
  async busiest(app, journey) {
    await journey.control({ do: 'tienLenPace', start: 0, pause: 60 });
    journey.portal.outcomes.order(String(GameId.TIEN_LEN_KHMER_NODE), 'jackpotMe');
    await app.tap('table103');
    await app.waitFor('jackpotWin');
  },
  calmDown: (app) => app.tap('btnBackToLobby'),
  leave: (app) => app.tap('btnBack'),
  note: () => `the slowest hint takes ${slowestHint().toFixed(1)} ms of a frame's 16`,
};
