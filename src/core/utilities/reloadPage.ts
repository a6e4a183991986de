import { platform } from '../../platform/Platform.ts';
import { pause } from '../../platform/pause.ts';
import { growingPause } from './growingPause.ts';
import { whenOnline } from './whenOnline.ts';

/** Milliseconds. A network that has just come back is often lost again at once. */
const SETTLED = 500;
/** Milliseconds. On a connection that answers later than this, a new page would stay blank for long. */
const PATIENCE = 8000;
/** Milliseconds that a busy server may take at last, and the first and the longest pause between two questions. */
const [LONGEST_PATIENCE, FIRST_PAUSE, LONGEST_PAUSE] = [60_000, 1000, 30_000];

/** Whoever waits for a new page tells whether the reason still holds. */
const wishes = new Set<() => boolean>();
const isWanted = (): boolean => [...wishes].some((wish) => wish());

/** Loads the page anew, as soon as it is there: what was on the screen stays until then. */
export async function reloadPage(wish = (): boolean => true): Promise<void> {
  wishes.add(wish);
  if (wishes.size > 1) return;
  platform.showSpinner();
  for (let tries = 0; isWanted() && !(await isPageThere(Math.min(PATIENCE * 2 ** tries, LONGEST_PATIENCE))); tries++) {
    await pause(growingPause(FIRST_PAUSE, tries, LONGEST_PAUSE));
    await whenOnline();
  }
  if (isWanted()) location.reload();
  else platform.hideSpinner();
  wishes.clear();
}

/** Whether a new page would come. In place of one that doesn't, a browser shows an error, and the app is gone. */
export async function isPageThere(patience = PATIENCE): Promise<boolean> {
  // A phone's package has it.
  if (!location.protocol.startsWith('http')) return true;
  if (!(await answers(patience))) return false;
  await pause(SETTLED);
  return answers(patience);
}

async function answers(patience: number): Promise<boolean> {
  // Not by `fetchFile`, which waits longer while other files arrive.
  const stop = new AbortController();
  const tooLate = setTimeout(() => stop.abort(), patience);
  try {
    const page = await fetch(location.href, { signal: stop.signal, cache: 'no-cache' });
    await page.text();
    return page.ok;
  } catch {
    return false;
  } finally {
    clearTimeout(tooLate);
  }
}
