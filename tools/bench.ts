import { parseArgs } from 'node:util';
import type { BrowserContext, Page } from 'playwright';
import { buildApp } from '../test/journeys/build.ts';
import { Journey } from '../test/journeys/Journey.ts';
import type { AppPage } from './AppPage.ts';
import { Downloads, sumOfBytes } from './bench/Downloads.ts';
import { ChunkSizes, gameBenches, printGameTable } from './bench/gameTable.ts';
import { measureMemory } from './bench/memory.ts';
import type { Alive } from './bench/pageCounts.ts';
import { countDrawCalls, drawCallsPerFrame, spritesShown, scriptTime } from './bench/pageCounts.ts';
import { countAfterSpins } from './bench/slotSpins.ts';
import type { SceneScript } from './sceneScript.ts';

declare const sceneScript: SceneScript;

const SPINS = 1000;

async function reportStart(downloads: Downloads, until: number): Promise<void> {
  const all = await downloads.between(0, until);
  const isApp = (path: string): boolean => /\.(js|css|html)$|^\/$/.test(path);
  for (const [kind, those] of [
    ['app', all.filter(({ path }) => isApp(path))],
    ['pictures, sounds and data', all.filter(({ path }) => !isApp(path))],
  ] as const) {
    console.log(`  ${kind}: ${those.length} requests, ${Math.round(sumOfBytes(those) / 1000)} KB compressed`);
  }
}

function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}

/** Coin bursts start and end during the measurement. */
async function meanSprites(page: Page): Promise<number> {
  const moments = 20;
  let sum = 0;
  for (let i = 0; i < moments; i++) {
    await scriptTime(page, 100);
    sum += await spritesShown(page);
  }
  return Math.round(sum / moments);
}

/** Pages to compare with, each with its own scene. */
class Scenes {
  private constructor(
    private readonly _journey: Journey,
    private readonly _context: BrowserContext,
  ) {}

  static async open(): Promise<Scenes> {
    const scenesFolder = await buildApp(['tools/bench/bare.html', 'tools/bench/fishRoom.html']);
    const journey = await Journey.prepare(scenesFolder);
    return new Scenes(journey, (await journey.start('about:blank')).page.context());
  }

  async show(scene: string): Promise<Page> {
    const page = await this._context.newPage();
    await page.goto(this._journey.address(`/tools/bench/${scene}`));
    await page.waitForFunction(() => '__PIXI_DEVTOOLS__' in globalThis, undefined, { timeout: 60_000 });
    return page;
  }

  /** Script in a frame of a page, and of a bare scene with as many sprites. */
  async besideBareScene(page: Page, how = ''): Promise<string> {
    const sprites = await meanSprites(page);
    const bare = await this.show(`bare.html?sprites=${sprites}${how}`);
    const times: { own: number; bare: number }[] = [];
    for (let i = 0; i < 9; i++) times.push({ own: await scriptTime(page), bare: await scriptTime(bare) });
    await bare.close();
    const [own, plain] = [median(times.map((time) => time.own)), median(times.map((time) => time.bare))];
    const factor = (own / plain).toFixed(1);
    return `${own.toFixed(2)} ms a frame; ${sprites} bare sprites ${plain.toFixed(2)} ms (${factor} times)`;
  }

  end(): Promise<void> {
    return this._journey.end();
  }
}

const FULL_ROOM = { fish: 200, bullets: 80 };
/** Twice as full: its time may only double. */
const OVERFULL_ROOM = { fish: 400, bullets: 160 };

async function openFishRoom(scenes: Scenes, { fish, bullets }: typeof FULL_ROOM): Promise<Page> {
  const room = await scenes.show(`fishRoom.html?fish=${fish}&bullets=${bullets}`);
  // Until the first fish have died and the pools are filled.
  await scriptTime(room, 600);
  return room;
}

async function measureFishRooms(scenes: Scenes): Promise<void> {
  console.log('In a fish room with four players:');
  for (const filling of [FULL_ROOM, OVERFULL_ROOM]) {
    const room = await openFishRoom(scenes, filling);
    console.log(
      `  ${filling.fish} fish and ${filling.bullets} bullets: ${await scenes.besideBareScene(room, '&lively')}`,
    );
    await room.close();
  }
}

function printAlive(title: string, before: Alive, after: Alive): void {
  console.log(title);
  for (const what of Object.keys(before) as (keyof Alive)[]) {
    console.log(`    ${what}: ${before[what]}, ${after[what]}`);
  }
}

/** When an object is drawn for the first time, in milliseconds since 1970. */
function firstFrameWith(page: Page, name: string): Promise<number> {
  return page.evaluate(
    (wanted) =>
      new Promise<number>((resolve) => {
        const look = (time: number): void => {
          if (sceneScript.find(wanted)) resolve(performance.timeOrigin + time);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
    name,
  );
}

async function measureStart(journey: Journey): Promise<AppPage> {
  const app = await journey.start('about:blank');
  await app.page.addInitScript(countDrawCalls);
  const downloads = new Downloads(app.page);
  await app.open(journey.address());
  await app.tap('btnAgree');
  const appeared = await firstFrameWith(app.page, 'btnPlayNow');
  await app.page.waitForLoadState('networkidle');
  console.log('Until the sign-in screen:');
  await reportStart(downloads, appeared);
  return app;
}

async function measureStartAndLobby(appFolder: string, scenes: Scenes): Promise<void> {
  const journey = await Journey.prepare(appFolder);
  try {
    const app = await measureStart(journey);
    await app.tap('btnPlayNow');
    await app.waitFor('lobbyCenter');
    await app.page.waitForLoadState('networkidle');
    console.log(`In the lobby:\n  ${(await drawCallsPerFrame(app.page)).toFixed(1)} draw calls a frame`);
    printAlive(`  alive in a slot, and after ${SPINS} more spins:`, ...(await countAfterSpins(journey, app, SPINS)));
    console.log(`  script: ${await scenes.besideBareScene(app.page)}`);
  } finally {
    await journey.end();
  }
}

async function measureOnlyStart(): Promise<void> {
  const journey = await Journey.prepare(await buildApp());
  try {
    await measureStart(journey);
  } finally {
    await journey.end();
  }
}

/**
 * `npm run bench` measures the start, the lobby and every game; `npm run bench -- NAME… [--visits 3]` only these games,
 * with `--together` their memory one after the other in one visit, and `npm run bench -- start` only what the first
 * start downloads.
 * Counts hold on any machine; times are compared within one run. It fails no build.
 */
export async function main(args: string[]): Promise<number> {
  const { positionals: names, values } = parseArgs({
    args,
    allowPositionals: true,
    options: { visits: { type: 'string', default: '20' }, together: { type: 'boolean' } },
  });
  if (names.join() === 'start') {
    await measureOnlyStart();
    return 0;
  }
  if (!names.every((name) => gameBenches.has(name))) {
    console.error(`The bench knows these games: ${[...gameBenches.keys()].join(', ')}`);
    return 1;
  }
  if (values.together) {
    await measureMemory(
      await buildApp(),
      names.map((name) => [name, gameBenches.get(name)!]),
    );
    return 0;
  }
  const chunks = new ChunkSizes();
  const appFolder = await buildApp(['index.html'], [chunks.plugin]);
  const scenes = await Scenes.open();
  try {
    if (!names.length) {
      await measureStartAndLobby(appFolder, scenes);
      await measureFishRooms(scenes);
    }
    const run = {
      appFolder,
      chunks,
      openFishRoom: () => openFishRoom(scenes, FULL_ROOM),
      visits: Number(values.visits),
    };
    await printGameTable(names.length ? names : [...gameBenches.keys()], run);
  } finally {
    await scenes.end();
  }
  return 0;
}
