import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';
import { hurry } from './slotSteps.ts';

interface Page {
  __PIXI_DEVTOOLS__: { stage: Container };
}

/** Runs in the page: the shown balance while the spin button can be pressed. */
function balanceAtRest(): string | undefined {
  const { stage } = (globalThis as unknown as Page).__PIXI_DEVTOOLS__;
  const button = stage.getChildByLabel('compoBtnSpin', true) as Container & { enabled: boolean };
  const balance = stage.getChildByLabel('txtCoin', true) as Text;
  return button.enabled ? balance.text : undefined;
}

journeyTest('Candy plays a cascade, a bonus and free spins', async ({ journey }) => {
  const { outcomes, wallet, players } = journey.portal;
  const app = await journey.openGame('candy');
  await app.waitFor('btnSpin');
  await hurry(app);
  const { id } = players.all()[0]!;
  const spin = (...results: string[]): Promise<void> => {
    for (const result of results) outcomes.order(String(GameId.CANDY), result);
    return app.tap('btnSpin');
  };
  const closeWinPopup = async (): Promise<void> => {
    await app.waitFor('EffectWin');
    await app.tapAt(640, 200);
    await app.waitUntilGone('EffectWin');
    await expect.poll(async () => (await app.page.evaluate(balanceAtRest)) === Coin(wallet.balance(id))).toBe(true);
  };

  await app.tap('a.nodeGuide');
  await app.tap('btnNext');
  await app.tap('btnExit');

  await spin('bomb and stripe', 'bomb in a crossing', 'stripe and block', 'line of five');
  await closeWinPopup();

  outcomes.order(`${GameId.CANDY} run`, 1);
  await spin('free spins', 'chain');
  await closeWinPopup();

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
