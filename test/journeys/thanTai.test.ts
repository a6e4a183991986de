import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('Than Tai plays a chain, the peach game and free spins', async ({ journey }) => {
  const { outcomes } = journey.portal;
  const order = (...names: string[]): void => names.forEach((name) => outcomes.order(String(GameId.THAN_TAI), name));
  const app = await journey.openGame('thanTai');
  await app.tap('btnBanner1');
  await app.tap('btnPlay');
  await app.tap('btnTutorial');
  await app.tap('btnExit');
  await hurry(app);

  order('win then bonus');
  outcomes.order(`${GameId.THAN_TAI} peaches`, [0, 4, 4]);
  await app.tap('btnSpin');
  await app.waitFor('CompoBonusGame');
  for (const peach of [0, 1, 2]) {
    await app.tap(`traiDao${peach}`);
    await app.waitUntilGone(`traiDao${peach}`);
  }
  await app.waitFor('EffectWinBonus');
  await app.tapAt(100, 400);
  await app.waitUntilGone('CompoBonusGame');
  await expectShownBalance(app, journey);

  order('free spins', 'last free spin', 'small win');
  await app.tap('btnSpin');
  await app.waitFor('YOU HAVE WON');
  await app.tapAt(100, 400);
  await app.waitUntilGone('CompoFreeSpin');
  await expectShownBalance(app, journey);

  await app.tap('btnBackToLobby');
  await app.waitUntilGone('btnSpin');
});
