import { fileURLToPath } from 'node:url';
import { build } from 'vite';

/** The app as the journeys run it: bundled like the real one, but with its scene open to the driver. */
export const journeyBuild = fileURLToPath(new URL('../../node_modules/.cache/journeys/app', import.meta.url));

export async function buildApp(outDir: string, minify: boolean, pages = ['index.html']): Promise<void> {
  const before = process.env['NODE_ENV'];
  process.env['NODE_ENV'] = 'development';
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: true, minify, rolldownOptions: { input: pages } } });
  process.env['NODE_ENV'] = before;
}

export const setup = (): Promise<void> => buildApp(journeyBuild, false);
