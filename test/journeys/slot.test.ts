import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import type { AppPage } from '../../tools/AppPage.ts';
import { journeyTest } from './driver.ts';
import { hurry } from './slotSteps.ts';

interface Page {
  __PIXI_DEVTOOLS__: { stage: Container };
}

const beasts = ['4,9,9,10', '4,10,10,9', '4,9,10,11', '9,10,11,12', '9,10,11,12'];

/** Whether the spin button is enabled, and the shown balance. */
const look = (app: AppPage) =>
  app.page.evaluate(() => {
    const { stage } = (globalThis as unknown as Page).__PIXI_DEVTOOLS__;
    const button = stage.getChildByLabel('btnSpin', true) as (Container & { enabled: boolean }) | null;
    const coins = stage.getChildByLabel('txtCoin', true) as Text | null;
    return { canSpin: button?.enabled, coins: coins?.text };
  });

const kindOf = (app: AppPage, coin: string) =>
  app.page.evaluate((label) => {
    const { stage } = (globalThis as unknown as Page).__PIXI_DEVTOOLS__;
    return (stage.getChildByLabel(label, true) as Container & { kind: number }).kind;
  }, coin);

journeyTest('a slot from the first spin to the last coin', async ({ journey }) => {
  const { outcomes, wallet, players } = journey.portal;
  const app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.tap('game_luckyDragons');
  await app.tap('btnPlay');
  await hurry(app, 6);
  const { id } = players.all()[0]!;
  const order = (...results: unknown[]): void => results.forEach((result) => outcomes.order('416', result));
  /** Waits until the spin button is back and the bar shows the wallet's balance. */
  const settled = async (): Promise<void> => {
    const isSo = async (): Promise<boolean> => {
      const { canSpin, coins } = await look(app);
      return canSpin === true && coins === Coin(wallet.balance(id));
    };
    await expect.poll(isSo).toBe(true);
  };

  order('no win');
  await app.tap('btnSpin');
  await settled();

  order('big win');
  await app.tap('btnSpin');
  await app.waitFor('EffectWin');
  await app.tapAt(200, 650);
  await settled();

  order('free spins', ...Array<string>(9).fill('no win'), 'small win');
  await app.tap('btnSpin');
  await app.waitFor('YOU HAVE WON');
  // While the total fades in, a tap is still meant for the spin button.
  await app.letPass(0.5);
  await app.tapAt(200, 650);
  await settled();

  outcomes.order('416 meter', [99, 1000]);
  // Three tigers end the bonus game.
  outcomes.order('416 coins', [2, 1, 2, 3, 2, 4, 5, 1, 1, 3, 3, 4, 4, 5, 5]);
  order(beasts);
  await app.tap('btnSpin');
  for (const [index, coin] of ['coin0', 'coin2', 'coin4'].entries()) {
    await app.tap(coin);
    await expect.poll(() => kindOf(app, `coinSmall${3 + index}`)).toBe(2);
  }
  await app.tap('btnCloseMiniGame');
  await settled();

  order('jackpot');
  await app.tap('btnSpin');
  await settled();

  order('no win');
  await app.tap('btnSpin');
  await app.page.context().setOffline(true);
  wallet.set(id, 1200);
  await app.waitFor('popupNotify');
  await app.page.context().setOffline(false);
  await settled();

  order('no win', 'no win');
  await app.tap('btnAutoSpin');
  await app.tap('btnSpin');
  await app.waitFor('You do not have enough');
  expect(wallet.balance(id)).toBe(200);
  await app.tap('popupNotify > btnClose');

  await app.tap('btnControlChat');
  await app.type('Bye, I am broke');
  await app.page.keyboard.press('Enter');
  await app.waitFor('Bye, I am broke');
  await app.tap('btnControlChat');
  // The picture comes down again, which stood above the keyboard.
  await app.page.waitForFunction(() => document.getElementById('gameContainer')!.getBoundingClientRect().top > -1);

  // The last coins are enough for fewer lines. A player who leaves while the reels turn keeps the win.
  await app.tap('btnGiamDongCuoc');
  await app.tap('btnAutoSpin');
  order('small win');
  await app.tap('btnSpin');
  await app.tap('btnBackToLobby');
  await app.waitFor('lobbyCenter');
  expect(wallet.balance(id)).toBeGreaterThan(0);
  await app.waitFor(Coin(wallet.balance(id)));
});
