import type { Container } from 'pixi.js';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Arrow } from '../../src/rules/slots/boardWalk.ts';
import { journeyTest } from './driver.ts';
import { expectShownBalance, hurry } from './slotSteps.ts';

/** Runs in the page. The board covers the switch, and a tap after it would race the run. */
function switchAutoSpinOff(): void {
  const { stage } = (globalThis as unknown as { __PIXI_DEVTOOLS__: { stage: Container } }).__PIXI_DEVTOOLS__;
  (stage.getChildByLabel('btnAutoSpin', true) as Container & { onClick(): void }).onClick();
}

journeyTest('Indian plays the board game and the free spins that it wins', async ({ journey }) => {
  const { outcomes } = journey.portal;
  const app = await journey.openGame('indian');
  await app.tap('btnTutorial');
  await app.tap('btnNext');
  await app.tap('btnExit');
  await app.tap('btnGiamDongCuoc');
  await hurry(app);

  for (const spin of ['bonus', 'extra spins', 'last free spin', 'two wins'])
    outcomes.order(String(GameId.INDIAN), spin);
  outcomes.order(`${GameId.INDIAN} walk`, [Arrow.left, Arrow.down]);
  // Automatic play picks the cards.
  await app.tap('btnAutoSpin');
  await app.tap('btnSpin');
  await app.waitFor('card1');
  await app.page.evaluate(switchAutoSpinOff);
  await app.waitFor('CompoFreeSpin');
  await app.tapAt(100, 300);
  await app.waitUntilGone('CompoFreeSpin');
  await expectShownBalance(app, journey);

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
