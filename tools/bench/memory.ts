import { readFileSync } from 'node:fs';
import { Journey } from '../../test/journeys/Journey.ts';
import type { AppPage } from '../AppPage.ts';
import type { GameBench } from './GameBench.ts';
import { cell } from './gameTable.ts';
import { textureMegabytes } from './pageCounts.ts';

const LIMITS = { page: 160, textures: 128 };
/** Milliseconds in which everything has come that loads behind an open game. */
const QUIET = 5_000;

/** The memory that the page's process has for itself, once the garbage has been collected. Linux only. */
async function pageMegabytes({ page }: AppPage): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  await session.detach();
  const browser = await page.context().browser()!.newBrowserCDPSession();
  const { processInfo } = await browser.send('SystemInfo.getProcessInfo');
  await browser.detach();
  const sizes = processInfo
    .filter(({ type }) => type === 'renderer')
    .map(({ id }) => Number(/^RssAnon:\s+(\d+)/m.exec(readFileSync(`/proc/${id}/status`, 'utf8'))?.[1]));
  return Math.max(...sizes) / 1024;
}

async function printMemory(name: string, app: AppPage): Promise<void> {
  // Nothing is given back while nothing is drawn.
  await app.draw(true);
  const [page, textures] = [await pageMegabytes(app), await textureMegabytes(app.page)];
  await app.draw(false);
  console.log(`  ${name.padEnd(14)} ${cell(page, LIMITS.page)} MB, textures ${cell(textures, LIMITS.textures)} MB`);
}

/** Plays games one after the other in a single visit, each up to its busiest moment. */
export async function measureMemory(appFolder: string, games: [string, GameBench][]): Promise<void> {
  const journey = await Journey.prepare(appFolder);
  try {
    const app = await journey.start();
    await app.signInAsGuest();
    await app.page.waitForLoadState('networkidle');
    console.log(`In one visit, at most ${LIMITS.page} MB for the page and ${LIMITS.textures} MB of textures:`);
    await printMemory('lobby', app);
    for (const [name, game] of games) {
      await game.open(app, journey);
      await game.busiest(app, journey);
      await app.page.waitForTimeout(QUIET);
      await printMemory(name, app);
      await game.calmDown?.(app, journey);
      await game.leave(app, journey);
      await app.waitFor('lobbyCenter');
    }
    for (const finding of journey.findings()) console.log(`! ${finding}`);
  } finally {
    await journey.end();
  }
}
