import { journeyTest } from './driver.ts';

journeyTest('a network that is lost again and again on the way to the lobby needs no help', async ({ journey }) => {
  journey.expected.push(/ERR_INTERNET_DISCONNECTED|No mini games|The app could not start/);
  const app = await journey.start();
  const loseNetwork = async (): Promise<void> => {
    await app.page.context().setOffline(true);
    await app.page.waitForTimeout(2000);
    await app.page.context().setOffline(false);
  };
  await loseNetwork();
  await app.tap('English');
  await app.tap('OK');
  await loseNetwork();
  // A sign-in that is lost on its way is for the player to repeat.
  const answer = app.page.waitForResponse((response) => !!response.request().postData()?.includes('PlayNow'));
  await app.tap('btnPlayNow');
  await (await answer).finished();
  await loseNetwork();
  await app.waitFor('lobbyCenter');
  await app.waitUntilGone('popupNotify');
});

journeyTest('code that games share can be had again after its download broke off', async ({ journey }) => {
  journey.expected.push(/ERR_INTERNET_DISCONNECTED|could not be opened/);
  const app = await journey.start();
  await app.signInAsGuest();
  // As long as this page stays, since newer browsers ask again by themselves.
  let isLost = true;
  await app.page.route('**/assets/SlotReceiveBase*', (route) =>
    isLost ? route.abort('internetdisconnected') : route.continue(),
  );
  const newPage = app.page.waitForEvent('load').then(() => (isLost = false));
  await app.openGame('luckyDragons');
  await newPage;
  await app.openGame('luckyDragons');
  await app.waitFor('btnSpin');
});

journeyTest("the page tries again by itself when the app's first script doesn't come", async ({ journey }) => {
  journey.expected.push(/assets\/index-/);
  const app = await journey.start('/cordova.js');
  let asked = 0;
  await app.page.route('**/assets/index-*.js', (route) => {
    asked++;
    if (asked === 1) return route.abort('connectionreset');
    return asked === 2 ? route.fulfill({ status: 404 }) : route.continue();
  });
  await app.open(journey.address());
  await app.page.getByText('កំពុងព្យាយាម').waitFor();
  await app.tap('English');
});
