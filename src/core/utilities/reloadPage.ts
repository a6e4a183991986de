import { whenWorthATry } from './whenOnline.ts';

/** Milliseconds. A network that has just come back is often lost again at once. */
const SETTLED = 500;
/** Milliseconds. On a connection that answers later than this, a new page would stay blank. */
const PATIENCE = 8000;

let isReloading = false;

/** Loads the page anew, as soon as it is there: what was on the screen stays until then. */
export async function reloadPage(): Promise<void> {
  if (isReloading) return;
  isReloading = true;
  while (!(await isPageThere())) await whenWorthATry();
  isReloading = false;
  location.reload();
}

/** Whether a new page would come. In place of one that doesn't, a browser shows an error, and the app is gone. */
export async function isPageThere(): Promise<boolean> {
  // A phone's package has it.
  if (!location.protocol.startsWith('http')) return true;
  if (!(await answers())) return false;
  await new Promise((resolve) => setTimeout(resolve, SETTLED));
  return answers();
}

async function answers(): Promise<boolean> {
  // Not by `fetchFile`, which waits longer while other files arrive.
  const stop = new AbortController();
  const tooLate = setTimeout(() => stop.abort(), PATIENCE);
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
