import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

const ROOT = resolve('sandbox');
/** The sandbox, and the folders of the app that its imports can reach. */
const FOLDERS = [ROOT, ...['src/core', 'src/net/protocol', 'src/rules'].map((folder) => resolve(folder))];

/** An import or export of values from one of our own files. Types don't change a picture. */
const IMPORT = /^(?:import|export)\s+(?!type\b)[^'";]*?\sfrom '(\.[^']+)'/gm;

/** Read while the module loads: later the files may be newer than the recipes that run, and spoil the cache. */
export const sources: ReadonlyMap<string, string> = new Map(
  FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file)),
  )
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => [file, readFileSync(file, 'utf8')]),
);

function collect(file: string, found: Set<string>): void {
  if (found.has(file)) return;
  const source = sources.get(file);
  if (source === undefined) throw new Error(`${file} is not a source file of the sandbox`);
  found.add(file);
  for (const [, path] of source.matchAll(IMPORT)) collect(resolve(dirname(file), path!), found);
}

/** A short hash over files below `sandbox/` and all that they import. */
export function sourceHash(...files: string[]): string {
  const found = new Set<string>();
  for (const file of files) collect(join(ROOT, file), found);
  const hash = createHash('sha1');
  for (const name of [...found].toSorted()) hash.update(sources.get(name)!);
  return hash.digest('hex').slice(0, 16);
}
