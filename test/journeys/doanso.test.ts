import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';

const game = GameId.DOAN_SO;

journeyTest(
  'a guest bets on a pair and a row at Doan So, wins and finds the round in the history',
  async ({ journey }) => {
    await journey.orderTable(game, 'quiet', 'hold');
    const app = await journey.openGame('doanSo');

    // From cell 12 onto the button that its press shows left of the row.
    await app.drag('boxId12', { dx: -232, dy: 0 });
    await app.waitFor('compoOwnerInfo > 4.999.000');
    await app.tap('BetCoin3');
    await app.tap('btnKind2');
    await app.tap('boxId5');
    await app.tap('boxId42');
    await app.waitFor('compoOwnerInfo > 4.998.000');

    await journey.control({ do: 'outcome', game, outcome: 'short' });
    await journey.orderTable(game, 'close');
    await app.waitFor('bgBall');
    await app.waitFor('compoOwnerInfo > 5.007.700');
    await app.tap('btnHistoryBet');
    await app.waitFor('popupHistory > +7.700');
    await app.tap('popupHistory > btnClose');

    await app.tap('btnMenu');
    await app.tap('btnQuit');
    await app.waitFor('lobbyCenter');
    await app.waitFor('5.007.700');
  },
);
