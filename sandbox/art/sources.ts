import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

const ROOT = resolve('sandbox/art');

/** Read while the module loads: later the files may be newer than the recipes that run, and spoil the cache. */
const sources = new Map(
  readdirSync(ROOT, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => [join(ROOT, file), readFileSync(join(ROOT, file), 'utf8')]),
);

function collect(file: string, found: Set<string>): void {
  const source = sources.get(file);
  if (source === undefined || found.has(file)) return;
  found.add(file);
  for (const [, path] of source.matchAll(/from '(\.[^']+)'/g)) collect(resolve(dirname(file), path!), found);
}

/** A short hash over files of this folder and all that they import. */
export function sourceHash(...files: string[]): string {
  const found = new Set<string>();
  for (const file of files) {
    if (!sources.has(join(ROOT, file))) throw new Error(`sandbox/art/${file} does not exist`);
    collect(join(ROOT, file), found);
  }
  const hash = createHash('sha1');
  for (const name of [...found].toSorted()) hash.update(sources.get(name)!);
  return hash.digest('hex').slice(0, 16);
}
