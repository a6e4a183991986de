import { journeyTest } from './driver.ts';

journeyTest('the app starts', async ({ journey }) => {
  const app = await journey.start();
  await app.waitForScene();
});
