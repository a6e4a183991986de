import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';

const game = GameId.BAU_CUA;

journeyTest(
  'a guest chooses a range at Bau Cua, doubles two bets and takes the win to the lobby',
  async ({ journey }) => {
    await journey.orderTable(game, 'quiet', 'hold');
    const app = await journey.openGame('bauCua');

    await app.tap('betRange2');
    await app.tap('itemBet2');
    await app.tap('itemBet25');
    await app.waitFor('myCompoUser > 4.998.000');
    await app.tap('btnReBet');
    await app.waitFor('stake25 > 2.000');

    await journey.control({ do: 'outcome', game, outcome: 'double' });
    await journey.orderTable(game, 'close');
    await app.waitFor('myCompoUser > 5.016.000');

    await app.tap('btnBack');
    await app.waitFor('lobbyCenter');
    await app.waitFor('5.016.000');
  },
);
