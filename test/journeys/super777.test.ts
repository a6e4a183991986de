import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { amountIn } from '../amountIn.ts';
import { journeyTest } from './driver.ts';
import { hurry } from './slotSteps.ts';

interface Page {
  __PIXI_DEVTOOLS__: { stage: Container };
}

/** Runs in the page. A spot takes taps when it has grown and no gem is on its way. */
function takesTaps(label: string): boolean {
  const spot = (globalThis as unknown as Page).__PIXI_DEVTOOLS__.stage.getChildByLabel(label, true);
  return spot?.interactive === true && spot.scale.x === 1;
}

journeyTest('Vedez 777 plays the treasure map and the free spins that came with it', async ({ journey }) => {
  const { outcomes, wallet, players } = journey.portal;
  const app = await journey.openGame('super777');
  for (const button of ['a.nodeGuide', 'btnNext', 'btnExit']) await app.tap(button);
  await hurry(app);

  for (const spin of ['bonus and free spins', 'last free spin', 'big ship'])
    outcomes.order(`${GameId.SUPER_777}`, spin);
  outcomes.order(`${GameId.SUPER_777} gems`, [5, 5, 10, 10, 10, 30, 30, 30, 15, 15, 15, 5]);
  await app.tap('btnSpin');
  for (const spot of [5, 6, 7]) {
    await expect.poll(() => app.page.evaluate(takesTaps, `spot${spot}`)).toBe(true);
    await app.tap(`spot${spot}`);
    await app.waitUntilGone(`spot${spot} > closedSpot`);
  }
  await app.waitFor('txtCoinWinFree');
  // While the total fades in, a tap is still meant for the spin button.
  await app.letPass(0.5);
  await app.tapAt(100, 300);
  await app.waitUntilGone('txtCoinWinFree');

  const shown = await app.page.evaluate(
    () => ((globalThis as unknown as Page).__PIXI_DEVTOOLS__.stage.getChildByLabel('txtCoin', true) as Text).text,
  );
  expect(amountIn(shown)).toBe(wallet.balance(players.all()[0]!.id));
  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
