import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('Mono turns its wheel to the hands, and to a run with the number reel', async ({ journey }) => {
  const { outcomes } = journey.portal;
  const app = await journey.openGame('mono');
  await app.tap('btnTutorial');
  await app.tap('btnNext');
  await app.tap('btnExit');
  await hurry(app);

  outcomes.order(`${GameId.MONO} hand`, 'collect twice');
  outcomes.order(`${GameId.MONO} run`, 1);
  outcomes.order(`${GameId.MONO} extra`, 1);
  const rounds = { handLeft: ['wheel hands'], card1: ['wheel free spins', 'extra reel', 'big symbols'] };
  for (const [pick, spins] of Object.entries(rounds)) {
    for (const spin of spins) outcomes.order(String(GameId.MONO), spin);
    await app.tap('btnSpin');
    await app.tap('btnSpinWheel');
    await app.waitUntilGone('btnSpinWheel');
    outcomes.order(`${GameId.MONO} step`, 'refused');
    await app.tap(pick);
    // The refused pick is sent again, whichever way its notice is closed.
    await app.waitFor('popupNotify');
    await (pick === 'handLeft' ? app.tap('popupNotify > btnClose') : app.tapAt(100, 300));
    await app.waitUntilGone('popupNotify');
    await app.waitFor('EffectWin');
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
    await expectShownBalance(app, journey);
  }

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
