import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('Ded Ozir plays the gift game and free spins of the chosen offer', async ({ journey }) => {
  const app = await journey.openGame('dedOzir');
  for (const button of ['btnPlay', 'btnTutorial', 'btnNext', 'btnExit']) await app.tap(button);
  await app.waitUntilGone('popupTutorial');
  await hurry(app);

  // At this speed the count-downs pick the gift and the offer.
  for (const spin of ['gift and free spins', 'last free spin', 'wild heroes'])
    journey.portal.outcomes.order(String(GameId.DED_OZIR), spin);
  await app.tap('btnSpin');
  await app.waitFor('txtNumberFree');
  await app.waitUntilGone('txtNumberFree');
  await expectShownBalance(app, journey);

  await app.waitUntilGone('compoFreeSpin');
  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
