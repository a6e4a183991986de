import { expect } from 'vitest';
import { journeyTest } from './driver.ts';

const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

journeyTest(
  "a player changes the lobby's settings, and is offered coins for a room above the balance",
  async ({ journey }) => {
    const app = await journey.start();
    await app.tap('English');
    await app.tap('OK');
    await app.tap('btnPlayNow');
    await app.waitFor('5.000.000');

    await app.tap('lobbyHeader > compoAvatar');
    const chooser = app.page.waitForEvent('filechooser');
    await app.tap('btnChangeAvatar');
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture });
    await expect.poll(() => journey.portal.players.get(1001)?.avatar).toMatch(/^\/content\/avatar\/player1001/);
    await app.tap('popupUserInfo > btnClose');

    // Another language starts the app again, and that brings the player in again.
    journey.portal.wallet.set(1001, 99_999);
    await app.tap('lobbyHeader > language');
    // The list rolls down.
    await app.letPass(0.4);
    await app.tap('languageMenu > ไทย');
    await app.waitFor('ซื้อเหรียญ');
    await app.waitFor('99.999');
    await app.tap('game_fish');
    await app.tap('btnRoomVip');
    await app.waitFor('popupNotify > btnNapGold');
  },
);
