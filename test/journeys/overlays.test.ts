import { journeyTest } from './driver.ts';

journeyTest('rewards, the tournament and new levels show over the lobby and over a game', async ({ journey }) => {
  await journey.control({ do: 'award', rewards: [{ Type: 0, Value: 500 }], level: 3 });
  await journey.control({ do: 'configure', app: { ReadMasterAwards: true } });
  const app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.waitFor('500 Coins');
  await app.tap('btnReceive');
  // The new level follows; once it stands there, a tap anywhere closes it.
  await app.waitFor('LevelUpEffect');
  await app.page.waitForTimeout(1_500);
  await app.tapAt(100, 650);
  await app.waitUntilGone('groupReward');

  await journey.control({ do: 'holdTournament', join: 600 });
  await app.tap('btnRoomThuong');
  await app.waitFor('waitingClock');
  await app.tap('tourInfoLobby > btnClose');
  await app.waitUntilGone('tourInfoLobby');

  await app.tap('game_luckyDragons');
  await app.waitUntilGone('Lobby');
  await app.waitFor('5.000.000');
  await journey.control({ do: 'levelUp', level: 4, coins: 2500 });
  await app.waitFor('compoLevelUpReward');
  await app.waitUntilGone('compoLevelUpReward');
});
