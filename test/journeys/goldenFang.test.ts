import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('Zozava Rizo plays free spins, the dragon spin and their total', async ({ journey }) => {
  const app = await journey.openGame('goldenFang');
  for (const button of ['btnTutorial', 'btnNext', 'btnExit']) await app.tap(button);
  await app.waitUntilGone('popupTutorial');
  await hurry(app);

  journey.portal.outcomes.order(String(GameId.GOLDEN_FANG), 'dragon spin wins alone');
  await app.tap('itemBet2');
  await app.tap('btnSpin');
  await app.waitFor('effectBigWin');
  await app.tap('btnReCoin');
  await expectShownBalance(app, journey);

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
