import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

journeyTest('Diamond plays the heart bonus and free spins with a wild reel', async ({ journey }) => {
  const { outcomes } = journey.portal;
  const app = await journey.openGame('diamond');
  await app.tap('btnGuide');
  await app.tap('btnNext');
  await app.tap('btnExit');
  await hurry(app);

  for (const turn of ['new heart', 'full grid']) outcomes.order(`${GameId.DIAMOND} turn`, turn);
  outcomes.order(`${GameId.DIAMOND} run`, 1);
  for (const spins of [['hearts apart'], ['free spins', 'wild reel']]) {
    for (const spin of spins) outcomes.order(String(GameId.DIAMOND), spin);
    await app.tap('btnSpin');
    await app.waitFor('EffectWin');
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
    await expectShownBalance(app, journey);
  }

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
