import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { journeyTest } from './driver.ts';

interface Page {
  gsap: typeof import('gsap').gsap;
  __PIXI_DEVTOOLS__: { stage: Container };
}

/** Runs in the page. */
const shownBalance = (): string =>
  ((globalThis as unknown as Page).__PIXI_DEVTOOLS__.stage.getChildByLabel('txtCoin', true) as Text).text;

journeyTest('Diamond plays the heart bonus and free spins with a wild reel', async ({ journey }) => {
  const { outcomes, wallet, players } = journey.portal;
  const app = await journey.start();
  await app.signInAsGuest();
  await app.openGame('diamond');
  await app.tap('btnGuide');
  await app.tap('btnNext');
  await app.tap('btnExit');
  await app.page.evaluate(() => void (globalThis as unknown as Page).gsap.globalTimeline.timeScale(8));

  for (const turn of ['new heart', 'full grid']) outcomes.order(`${GameId.DIAMOND} turn`, turn);
  outcomes.order(`${GameId.DIAMOND} run`, 1);
  for (const spins of [['hearts apart'], ['free spins', 'wild reel']]) {
    for (const spin of spins) outcomes.order(String(GameId.DIAMOND), spin);
    await app.tap('btnSpin');
    await app.waitFor('EffectWin', 30_000);
    await app.tapAt(100, 300);
    await app.waitUntilGone('EffectWin');
    const balance = wallet.balance(players.all()[0]!.id);
    await expect.poll(async () => (await app.page.evaluate(shownBalance)).replaceAll('.', '')).toBe(String(balance));
  }

  await app.tap('btnHome');
  await app.waitUntilGone('btnSpin');
});
