import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import type { AppPage } from '../../tools/AppPage.ts';
import type { Journey } from './Journey.ts';

interface Page {
  __PIXI_DEVTOOLS__: { stage: Container };
}

/** Lets all tweens and time-outs of the page run faster. Not at a table, whose time for bets would be over too soon. */
export const hurry = (app: AppPage, times = 8): Promise<unknown> => app.playAt(times);

/** Waits until a slot's balance box shows what the wallet holds. */
export async function expectShownBalance(app: AppPage, { portal }: Journey): Promise<void> {
  const shown = (): Promise<string> =>
    app.page.evaluate(
      () => ((globalThis as unknown as Page).__PIXI_DEVTOOLS__.stage.getChildByLabel('txtCoin', true) as Text).text,
    );
  const balance = portal.wallet.balance(portal.players.all()[0]!.id);
  await expect.poll(shown).toBe(Coin(balance));
}
