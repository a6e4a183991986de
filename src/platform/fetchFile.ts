/** Milliseconds between two looks at the time. */
const LOOK = 1000;

/** Milliseconds after which a silent server counts as lost. Phones stand in a dead spot for about as long. */
const LONGEST_SILENCE = 20_000;

/** When a server last sent a piece of any file. On a slow connection, files wait for one another. */
let lastNews = 0;

export const getLastNews = (): number => lastNews;

/** Fetches a file, however long that takes. Fails when nothing has come for `longestSilence` milliseconds. */
export async function fetchFile(
  address: string,
  longestSilence = LONGEST_SILENCE,
  /** Bytes so far, and in all (0 when the server doesn't say). */
  onProgress?: (received: number, total: number) => void,
  /** The files of a picture belong together: one from the browser's cache may be older than the others. */
  cache: RequestCache = 'no-cache',
): Promise<Response> {
  const stop = new AbortController();
  const start = performance.now();
  const watch = setInterval(() => {
    if (performance.now() - Math.max(start, lastNews) > longestSilence) stop.abort(new Error(`${address}: no answer`));
  }, LOOK);
  try {
    const reply = await fetch(address, { signal: stop.signal, cache });
    const total = Number(reply.headers.get('Content-Length'));
    const reader = reply.body?.getReader();
    let received = 0;
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      lastNews = performance.now();
      pieces.push(piece.value);
      received += piece.value.length;
      onProgress?.(received, total);
    }
    // Files of the phone have no status.
    return new Response(new Blob(pieces), reply.status ? reply : {});
  } finally {
    clearInterval(watch);
  }
}

/** The browser doesn't say in which file a typing mistake is. */
export async function readJsonFile(file: Blob | Response, address: string): Promise<unknown> {
  const text = await file.text();
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`${address}: ${String(error)}`);
  }
}
