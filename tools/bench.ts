import { gzipSync } from 'node:zlib';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright';
import type { AppPage } from './AppPage.ts';
import { buildApp } from '../test/journeys/build.ts';
import { Journey } from '../test/journeys/Journey.ts';
import type { Alive } from './bench/pageCounts.ts';
import { countAlive, countDrawCalls, drawCallsPerFrame, objectsOnStage, scriptTime } from './bench/pageCounts.ts';

const visits = 50;
const folder = fileURLToPath(new URL('../node_modules/.cache/bench', import.meta.url));

/** What the first start downloads. The local portal doesn't compress, so it's done here. */
function countDownloads(page: Page): { report: () => Promise<void> } {
  const sizes: Promise<{ kind: string; bytes: number }>[] = [];
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    if (pathname.startsWith('/sandbox/')) return;
    const kind = /\.(js|css|html)$|^\/$/.test(pathname) ? 'app' : 'pictures, sounds and data';
    const size = response.body().then(
      (body) => ({ kind, bytes: /\.(png|webp|mp3|woff2)$/.test(pathname) ? body.length : gzipSync(body).length }),
      () => ({ kind, bytes: 0 }),
    );
    sizes.push(size);
  });
  const report = async (): Promise<void> => {
    const all = await Promise.all(sizes);
    for (const kind of ['app', 'pictures, sounds and data']) {
      const those = all.filter((one) => one.kind === kind);
      const kilobytes = Math.round(those.reduce((sum, { bytes }) => sum + bytes, 0) / 1000);
      console.log(`  ${kind}: ${those.length} requests, ${kilobytes} KB compressed`);
    }
  };
  return { report };
}

function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}

/** What grows with each visit is never let go. */
async function visitSettings(app: AppPage, times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    await app.tap('setting');
    await app.tap('popupSettingLobbyForStyle > btnClose');
    await app.waitUntilGone('popupSettingLobbyForStyle');
  }
}

/** Counts that hold on any machine, then times against a bare scene on the same one. It fails no build. */
export async function main(): Promise<number> {
  await buildApp(folder, true, ['index.html', 'tools/bench/bare.html']);
  const journey = await Journey.prepare(folder);
  try {
    const app = await journey.start('about:blank');
    await app.page.addInitScript(countDrawCalls);
    const downloads = countDownloads(app.page);
    await app.open(journey.address());
    await app.tap('btnAgree');
    await app.waitFor('btnPlayNow');
    await app.page.waitForLoadState('networkidle');
    console.log('Until the sign-in screen:');
    await downloads.report();

    await app.tap('btnPlayNow');
    await app.waitFor('lobbyCenter');
    await app.page.waitForLoadState('networkidle');
    console.log(`In the lobby:\n  ${(await drawCallsPerFrame(app.page)).toFixed(1)} draw calls a frame`);
    // The first time builds what stays.
    await visitSettings(app, 1);
    const before = await countAlive(app.page);
    await visitSettings(app, visits);
    const after = await countAlive(app.page);
    console.log(`  alive, and after ${visits} more visits to the settings:`);
    for (const what of Object.keys(before) as (keyof Alive)[]) {
      console.log(`    ${what}: ${before[what]}, ${after[what]}`);
    }

    const objects = await objectsOnStage(app.page);
    const bare = await app.page.context().newPage();
    await bare.goto(journey.address(`/tools/bench/bare.html?objects=${objects}`), { waitUntil: 'networkidle' });
    const times: { app: number; bare: number }[] = [];
    for (let i = 0; i < 9; i++) times.push({ app: await scriptTime(app.page), bare: await scriptTime(bare) });
    const [own, plain] = [median(times.map((time) => time.app)), median(times.map((time) => time.bare))];
    console.log(`Script in a frame with ${objects} objects: ${own.toFixed(2)} ms, bare scene ${plain.toFixed(2)} ms`);
  } finally {
    await journey.end();
  }
  return 0;
}
