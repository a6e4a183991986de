import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { threadId } from 'node:worker_threads';

const FOLDER = resolve('node_modules/.cache/art');

/** Files of one name: `key` changes with the recipe, and older ones are thrown away. */
export type Files = Record<string, Uint8Array>;

let parts = 0;
const running = new Map<string, Promise<Files>>();

async function read(names: string[], key: string): Promise<Files | undefined> {
  try {
    const bodies = await Promise.all(names.map(async (name) => readFile(join(FOLDER, `${name}~${key}`))));
    return Object.fromEntries(names.map((name, i) => [name, bodies[i]!]));
  } catch {
    return undefined;
  }
}

async function write(files: Files, key: string): Promise<void> {
  await mkdir(FOLDER, { recursive: true });
  const old = (await readdir(FOLDER)).filter((file) => file.slice(0, file.lastIndexOf('~')) in files);
  for (const [name, body] of Object.entries(files)) {
    // Several servers and threads may write at once: each moves a finished file into place.
    const part = join(FOLDER, `part-${process.pid}-${threadId}-${parts++}`);
    await writeFile(part, body);
    await rename(part, join(FOLDER, `${name}~${key}`));
  }
  for (const file of old) if (!file.endsWith(key)) await rm(join(FOLDER, file), { force: true });
}

/** The named files from the disk, or made anew; `elsewhere` may have them made by somebody else first. */
export async function cached(
  names: string[],
  key: string,
  make: () => Promise<Files>,
  elsewhere?: () => Promise<boolean>,
): Promise<Files> {
  const id = `${names[0]}~${key}`;
  let job = running.get(id);
  if (!job) {
    job = (async () => {
      const found = (await read(names, key)) ?? ((await elsewhere?.()) ? await read(names, key) : undefined);
      if (found) return found;
      const files = await make();
      await write(files, key);
      return files;
    })();
    running.set(id, job);
    const done = (): void => void running.delete(id);
    job.then(done, done);
  }
  return job;
}
