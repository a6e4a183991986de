import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('V88 shows its popups, and plays the bonus game and the free spins after it', async ({ journey }) => {
  const { outcomes } = journey.portal;
  const app = await journey.openGame('v88');
  await app.tap('machine1');
  for (const [button, content] of [
    ['btnHelp', 'itemTutorial'],
    ['btnGuide', 'spr0'],
    ['btnGoldHour', 'ownRow'],
  ] as const) {
    await app.tap(button);
    await app.waitFor(content);
    await app.tap('btnExit');
  }
  await hurry(app);

  for (const outcome of ['bonus and free spins', 'last free spin', 'small win'])
    outcomes.order(`${GameId.V88}`, outcome);
  await app.tap('BtnAutoSpin');
  await app.tap('btnSpin');
  await app.waitFor('btnCloseMiniGame');
  // The first paid spin after the free ones ends automatic play.
  outcomes.order(`${GameId.V88}`, 'refused');
  await app.tap('btnCloseMiniGame');
  await app.waitFor('popupNotify');
  await app.tap('popupNotify > btnClose');
  await expectShownBalance(app, journey);

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
