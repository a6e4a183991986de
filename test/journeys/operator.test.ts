import { expect } from 'vitest';
import { newPlayer } from '../../sandbox/api/signInRecord.ts';
import { siteOf } from '../../sandbox/site/Site.ts';
import { journeyTest } from './driver.ts';
import { APP_FOLDER } from './origins.ts';

journeyTest(
  'an account signs in, reads a mail and plays under a sub-path, on three origins and with a money rate',
  async ({ journey }) => {
    const { portal } = journey;
    const player = newPlayer(portal, { email: 'sokha', displayName: 'Sokha', guest: false });
    siteOf(portal).accounts.add('sokha', 'secret12', player);
    siteOf(portal).mails.send(player.id, { from: 'Dara', fromId: 0, title: 'Good luck', text: 'See you at the table' });
    await journey.control({ do: 'configure', app: { MoneyRate: 1000 } });
    await journey.useThreeOrigins();

    const app = await journey.start(APP_FOLDER);
    await app.tap('English');
    await app.tap('OK');
    await app.tap('btnAccount');
    await app.page.fill('#fr-login [name=Username]', 'sokha');
    await app.page.fill('#fr-login [name=Password]', 'secret12');
    await app.page.keyboard.press('Enter');
    await app.waitFor('lobbyCenter');
    await app.waitFor('5.000');

    await app.tap('lobbyHeader > mail');
    await app.page.getByText('Good luck').click();
    await app.page.getByText('See you at the table').waitFor();
    await app.page.locator('#modalPopup .brisa__close').click();
    await app.page.locator('#brisa__md_normal .brisa__close').click();
    await app.page.locator('.brisa__modal.modal-in').waitFor({ state: 'detached' });

    // The portal's cookie brings the account back, with the keys of its first sign-in.
    portal.wallet.set(player.id, 7_000_000);
    await journey.control({ do: 'cut', server: 'master' });
    await app.waitFor('7.000');
    await app.waitUntilGone('popupNotify');

    portal.outcomes.order('416', 'no win');
    await app.tap('game_luckyDragons');
    await app.tap('btnPlay');
    await app.waitFor('7.000');
    await app.tap('btnSpin');
    await expect.poll(() => portal.wallet.balance(player.id)).toBeLessThan(7_000_000);
  },
);
