import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { amountIn } from '../amountIn.ts';
import { journeyTest } from './driver.ts';

type Page = { __PIXI_DEVTOOLS__: { stage: Container } };

journeyTest('Baccarat from the first tips to a win, a lost connection and the lobby', async ({ journey }) => {
  const { outcomes, players, wallet } = journey.portal;
  await journey.orderTable(GameId.BACCARAT, 'hold');
  const app = await journey.start();
  await app.signInAsGuest();
  const { id } = players.all()[0]!;
  const before = wallet.balance(id);
  const coinText = () =>
    app.page.evaluate(() => {
      const { stage } = (globalThis as unknown as Page).__PIXI_DEVTOOLS__;
      return (stage.getChildByLabel('txtCoin', true) as Text).text;
    });
  const shownCoins = async () => amountIn(await coinText());

  await app.openGame('baccarat');
  await app.tap('btnChooseRate#2');
  await app.tap('btnCloseTips');
  await app.tap('agree');
  await app.tap('player');
  await expect.poll(shownCoins).toBe(before - 10_000);

  // A natural nine against nothing.
  outcomes.order(String(GameId.BACCARAT), { player: [12, 16], banker: [36, 48] });
  await journey.orderTable(GameId.BACCARAT, 'close');
  await app.waitFor('playerWon');
  await journey.orderTable(GameId.BACCARAT, 'next');
  await expect.poll(shownCoins).toBe(before + 10_000);

  await app.tap('btnUsersOnline');
  await app.tap('userRow');
  await app.tap('btnCopy');
  await app.tap('UserInfoBaccarat > btnClose');
  await app.tap('UserOnline > btnClose');

  await app.tap('banker');
  await expect.poll(shownCoins).toBe(before);
  await app.page.context().setOffline(true);
  await journey.control({ do: 'cut', server: 'games' });
  wallet.pay(id, 500);
  await app.page.context().setOffline(false);
  await expect.poll(shownCoins).toBe(before + 500);

  await app.tap('btnHeaderBack');
  await app.tap('BtnAccept');
  await app.waitFor('lobbyCenter');
  outcomes.order(String(GameId.BACCARAT), 'banker');
  await journey.orderTable(GameId.BACCARAT, 'close');
  await expect.poll(() => wallet.balance(id)).toBe(before + 20_000);
  await app.waitFor(Coin(before + 20_000));
});
