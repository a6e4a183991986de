import { expect } from 'vitest';
import { journeyTest } from './driver.ts';

journeyTest('a guest comes for the first time, signs out and is known at the next start', async ({ journey }) => {
  let app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('Play now');
  await app.waitFor('lobbyCenter');
  await app.waitFor('5.000.000');

  await app.tap('setting');
  await app.tap('Sign out');
  await app.tap('popupNotify > OK');
  await app.waitFor('loginScreen');
  await journey.picture('signed-out');

  app = await journey.start();
  await app.tap('Play now');
  await app.waitFor('lobbyCenter');
  expect(journey.portal.players.all()).toHaveLength(1);
});
