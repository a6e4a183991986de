import type { Page } from 'playwright';
import { Journey } from '../../test/journeys/Journey.ts';
import type { AppPage } from '../AppPage.ts';
import { Downloads, sumOfBytes } from './Downloads.ts';
import type { GameBench } from './GameBench.ts';
import {
  countAlive,
  countDrawCalls,
  drawCallsPerFrame,
  fewestTweens,
  scriptTime,
  textureMegabytes,
} from './pageCounts.ts';
import type { Alive } from './pageCounts.ts';

export interface GameFigures {
  /** Milliseconds of script a frame at the busiest moment, and of a full fish room at the same time. */
  scriptTime: number;
  fishRoomTime: number;
  drawCalls: number;
  textureMegabytes: number;
  /** Megabytes of the first visit that begin to load before the game can be played, and after that. */
  download: { first: number; later: number };
  /** What is alive after all visits beyond what was after the first, such as "+38 objects". */
  growth: string[];
}

/** Milliseconds in which everything has come that loads behind the lobby or an open game, also on a busy machine. */
const QUIET = 5_000;
const SAMPLES = 8;
/** Milliseconds between two samples. */
const SAMPLE_PAUSE = 400;
/** The lobby is watched for so many of its own seconds, in fast motion. */
const LOBBY_SECONDS = 120;
const LOBBY_SPEED = 20;

/** The very highest time is dropped: it is often a garbage collection. */
const secondHighest = (times: number[]): number => times.toSorted((a, b) => b - a)[1]!;

/** The highest values of several samples. The machine's speed varies from moment to moment, so the two take turns. */
async function sample(
  game: Page,
  fishRoom: Page,
): Promise<Pick<GameFigures, 'scriptTime' | 'fishRoomTime' | 'drawCalls'>> {
  const times = { game: [] as number[], fishRoom: [] as number[] };
  let drawCalls = 0;
  for (let i = 0; i < SAMPLES; i++) {
    drawCalls = Math.max(drawCalls, await drawCallsPerFrame(game, 3));
    times.game.push(await scriptTime(game, 200));
    times.fishRoom.push(await scriptTime(fishRoom, 200));
    await game.waitForTimeout(SAMPLE_PAUSE);
  }
  return { scriptTime: secondHighest(times.game), fishRoomTime: secondHighest(times.fishRoom), drawCalls };
}

/** The lobby's own animations come and go, so the tweens are the fewest seen within two minutes. */
async function countSettled(page: Page): Promise<Alive> {
  const tweens = await fewestTweens(page, LOBBY_SECONDS, LOBBY_SPEED);
  return { ...(await countAlive(page)), tweens };
}

/** Until the game can be played, and what goes on loading behind it. */
async function measureDownload(
  downloads: Downloads,
  app: AppPage,
  open: () => Promise<void>,
): Promise<GameFigures['download']> {
  const start = Date.now();
  await open();
  const opened = Date.now();
  await app.page.waitForTimeout(QUIET);
  const megabytes = async (from: number, until: number): Promise<number> =>
    sumOfBytes(await downloads.between(from, until)) / 1e6;
  return { first: await megabytes(start, opened), later: await megabytes(opened, Date.now()) };
}

function growthBetween(before: Alive, after: Alive): string[] {
  const kinds = Object.keys(before) as (keyof Alive)[];
  return kinds.filter((kind) => after[kind] > before[kind]).map((kind) => `+${after[kind] - before[kind]} ${kind}`);
}

/** Plays a game on a phone and a portal of its own: the first visit up to its busiest moment, the others in and out. */
export async function measureGame(
  appFolder: string,
  game: GameBench,
  visits: number,
  openFishRoom: () => Promise<Page>,
): Promise<GameFigures> {
  const journey = await Journey.prepare(appFolder);
  try {
    const app = await journey.start('about:blank');
    await app.page.addInitScript(countDrawCalls);
    const downloads = new Downloads(app.page);
    await app.open(journey.address());
    await app.signInAsGuest();
    await app.page.waitForTimeout(QUIET);
    const download = await measureDownload(downloads, app, () => game.open(app, journey));
    const fishRoom = await openFishRoom();
    await game.busiest(app, journey);
    const busiest = await sample(app.page, fishRoom);
    await fishRoom.close();
    const figures = { ...busiest, textureMegabytes: await textureMegabytes(app.page), download };
    await game.calmDown?.(app, journey);
    await game.leave(app, journey);
    await app.waitFor('lobbyCenter');
    const afterFirst = await countSettled(app.page);
    for (let visit = 1; visit < visits; visit++) {
      await game.open(app, journey);
      await game.leave(app, journey);
      await app.waitFor('lobbyCenter');
    }
    for (const finding of journey.findings()) console.log(`! ${finding}`);
    return { ...figures, growth: growthBetween(afterFirst, await countSettled(app.page)) };
  } finally {
    await journey.end();
  }
}
