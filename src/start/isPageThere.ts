/** Milliseconds. A network that has just come back is often lost again at once. */
const SETTLED = 500;

/** Whether a new page would come. In place of one that doesn't, a browser shows an error, and the app is gone. */
export async function isPageThere(): Promise<boolean> {
  // A phone's package has it.
  if (!location.protocol.startsWith('http')) return true;
  if (!(await answers())) return false;
  await new Promise((resolve) => setTimeout(resolve, SETTLED));
  return answers();
}

async function answers(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'no-store' }).catch(() => undefined);
  return page?.ok === true;
}
