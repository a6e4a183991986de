import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';

journeyTest('a player bets on both views of Tai Xiu, wins and finds the round in the history', async ({ journey }) => {
  await journey.orderTable(GameId.TAI_XIU, 'quiet', 'hold');
  const app = await journey.openGame('taiXiu');
  await app.tap('btnConfirmChoiceBet');

  await app.tap('BetCoin3');
  await app.tap('cuoc_49');
  await app.waitFor('textInfo > 4.999.000');
  // The swipe begins and ends on a cell, and must not bet on it.
  await app.drag('cuoc_30', { dx: -300, dy: 0 });
  await app.waitFor('Main bets');
  await app.waitUntilGone('cuoc_30');
  await app.tap('cuoc_356');
  await app.waitFor('textInfo > 4.998.000');

  await journey.control({ do: 'outcome', game: GameId.TAI_XIU, outcome: 'threeFaces' });
  await journey.orderTable(GameId.TAI_XIU, 'close');
  await app.waitFor('textInfo > 5.031.000');
  // A new round closes the popups, so it is begun before the history is opened.
  await journey.orderTable(GameId.TAI_XIU, 'next');
  await app.waitFor('boardInfo > - 99s');
  await app.tap('btnMenu');
  await app.tap('btnHistory');
  await app.waitFor('popupHistoryBetTaiXiuV2 > +31.000');
  await app.tap('popupHistoryBetTaiXiuV2 > btnClose');
  await app.tap('btnQuit');
  await app.waitFor('lobbyCenter');
  await app.waitFor('5.031.000');
});
