import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import { gameBenches } from '../../tools/bench/gameTable.ts';
import { journeyTest } from './driver.ts';

/** The fish room, a slot, betting and card tables and the wheel; the mini game lies over the lobby's own amount. */
const GAMES = ['fish', 'luckydragons', 'xocdia', 'baccarat', 'tienlen', 'luckyspin', 'minitaixiu'];

for (const MoneyRate of [1, 1000]) {
  journeyTest(
    `every screen shows the same coins, also those that come while it is open, at a money rate of ${MoneyRate}`,
    { timeout: 300_000 },
    async ({ journey }) => {
      await journey.control({ do: 'configure', app: { MoneyRate } });
      await journey.control({ do: 'scene', scene: 'quiet' });
      const app = await journey.start('/?platform=ios');
      await app.signInAsGuest();
      const { id: userId } = journey.portal.players.all()[0]!;
      const showsBalance = (screen: string): Promise<void> => {
        const balance = Coin(journey.portal.wallet.balance(userId));
        const text = screen.startsWith('mini') ? `miniTaiXiu > ${balance}` : balance;
        return expect.poll(() => app.find(text), { message: `${screen}: ${balance}` }).toBeTruthy();
      };

      await showsBalance('lobby');
      for (const name of GAMES) {
        const game = gameBenches.get(name)!;
        await game.open(app, journey);
        await showsBalance(name);
        await journey.control({ do: 'recharge', userId, amount: 1_234_567 });
        await showsBalance(`${name} after a payment`);
        await app.page.evaluate("ClientHtmlGameHelper.iapHelper.order('coins_1m')");
        await app.page.getByRole('button', { name: 'Buy', exact: true }).click();
        await expect.poll(() => app.page.evaluate(() => localStorage.getItem('phone-purchases'))).toBe('[]');
        await showsBalance(`${name} after a purchase`);
        await game.leave(app, journey);
        await app.waitFor('lobbyCenter');
        await showsBalance('lobby');
      }
    },
  );
}
