declare global {
  /** Added to the address of every resource; the page may set it before the app starts. */
  // eslint-disable-next-line no-var
  var gameUrlArgs: string | undefined;
}

/** Where the files of one resource lie together: its description and the pictures that this names. */
export interface ResourceFolder {
  read(file: string): Promise<Blob>;
}

const running = new Map<string, Promise<Blob>>();

/** Two loads that need the same file at the same time share one download. */
export function download(url: string): Promise<Blob> {
  const shared = running.get(url);
  if (shared) return shared;
  const started = fetchFile(url).finally(() => running.delete(url));
  running.set(url, started);
  return started;
}

async function fetchFile(url: string): Promise<Blob> {
  const args = globalThis.gameUrlArgs;
  const reply = await fetch(args ? `${url}${url.includes('?') ? '&' : '?'}${args}` : url);
  if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
  return reply.blob();
}

export function remoteFolder(address: string): ResourceFolder {
  return { read: (file) => download(address + file) };
}
