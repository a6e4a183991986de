import { expect } from 'vitest';
import type { AppPage } from '../../tools/AppPage.ts';
import { journeyTest } from './driver.ts';

/** The reward display ignores taps while it zooms in, and it seems to stand still at the top of its overshoot. */
async function waitUntilZoomedIn({ page }: AppPage): Promise<void> {
  const content = "__PIXI_DEVTOOLS__.stage.getChildByLabel('groupReward', true).getChildByLabel('content')";
  await expect.poll(() => page.evaluate(`gsap.getTweensOf(${content}).length`)).toBe(0);
}

journeyTest('rewards, the tournament and new levels show over the lobby and over a game', async ({ journey }) => {
  await journey.control({ do: 'award', rewards: [{ Type: 0, Value: 500 }], level: 3 });
  await journey.control({ do: 'configure', app: { ReadMasterAwards: true } });
  const app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.waitFor('500 Coins');
  await waitUntilZoomedIn(app);
  await app.tap('btnReceive');
  // The new level follows; once it stands there, a tap anywhere closes it.
  await app.waitFor('LevelUpEffect');
  await waitUntilZoomedIn(app);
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
