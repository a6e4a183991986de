import { execFile } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { build } from 'vite';
import type { Plugin } from 'vite';
import type { TestProject } from 'vitest/node';

const builds = fileURLToPath(new URL('../../node_modules/.cache/journeys/', import.meta.url));

declare module 'vitest' {
  interface ProvidedContext {
    /** The folder of the app that this run has built. */
    journeyBuild: string;
  }
}

/**
 * Makes a production build whose only difference is the line that opens its scene to the driver, and returns the folder.
 * Each build has a folder of its own, which is removed when the process exits.
 */
export async function buildApp(pages = ['index.html'], plugins: Plugin[] = []): Promise<string> {
  mkdirSync(builds, { recursive: true });
  const outDir = mkdtempSync(`${builds}app-`);
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  const before = process.env['NODE_ENV'];
  process.env['NODE_ENV'] = 'production';
  await build({
    mode: 'test',
    logLevel: 'error',
    plugins,
    build: { outDir, emptyOutDir: true, rolldownOptions: { input: pages } },
  });
  process.env['NODE_ENV'] = before;
  return outDir;
}

/** In a fresh clone the first journeys would wait too long for their pictures. */
const paint = (): Promise<unknown> =>
  promisify(execFile)('node', ['tools/run.mjs', 'paint']).catch(({ stderr }: { stderr: string }) =>
    console.warn(stderr),
  );

export async function setup(project: TestProject): Promise<void> {
  // `npm test` has built the app and painted its pictures already.
  const ready = process.env['TRIAL_BUILD'];
  const [folder] = ready ? [resolve(ready)] : await Promise.all([buildApp(), paint()]);
  project.provide('journeyBuild', folder);
}
