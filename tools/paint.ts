import { atlasFile } from '../sandbox/art/atlasFiles.ts';
import { atlases } from '../sandbox/art/catalogue.ts';
import { startPainters } from '../sandbox/art/painters.ts';

/** Paints every atlas that isn't in the cache, so that nothing has to wait for it later. */
export async function main(): Promise<number> {
  startPainters();
  const names = atlases.map(({ id }) => id);
  const done = await Promise.allSettled(names.map(async (name) => atlasFile(`${name}.json`)));
  const failed = done.flatMap((one, i) => (one.status === 'rejected' ? [`${names[i]}: ${one.reason}`] : []));
  console.log(`${names.length - failed.length} atlases are painted`);
  for (const line of failed) console.error(line);
  return failed.length ? 1 : 0;
}
