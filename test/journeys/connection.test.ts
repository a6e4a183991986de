import { expect } from 'vitest';
import { journeyTest } from './driver.ts';

journeyTest('a lost connection comes back, and another phone takes the account over', async ({ journey }) => {
  const app = await journey.start();
  // Held upright, the whole picture is turned, and a finger still finds the buttons.
  await app.page.setViewportSize({ width: 412, height: 915 });
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.waitFor('lobbyCenter');

  // Only the next connection can tell the new balance.
  await journey.control({ do: 'cut', server: 'master' });
  await journey.control({ do: 'balance', userId: 1001, amount: 7_000_000 });
  await app.waitFor('7.000.000');
  await app.waitUntilGone('popupNotify');

  await journey.control({ do: 'kick' });
  await app.waitFor('loginScreen');
  await app.waitFor('popupNotify');
  await app.tap('popupNotify > btnClose');
  await app.waitUntilGone('popupNotify');
  await app.waitFor('btnPlayNow');
  expect(journey.portal.players.all()).toHaveLength(1);
});
