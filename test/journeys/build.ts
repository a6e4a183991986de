import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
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
 * Bundles the app like the real one, but with its scene open to the driver, and returns the folder.
 * Each build has a folder of its own, which is removed when the process exits.
 */
export async function buildApp(minify: boolean, pages = ['index.html'], plugins: Plugin[] = []): Promise<string> {
  mkdirSync(builds, { recursive: true });
  const outDir = mkdtempSync(`${builds}app-`);
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  const before = process.env['NODE_ENV'];
  process.env['NODE_ENV'] = 'development';
  await build({
    logLevel: 'error',
    plugins,
    build: { outDir, emptyOutDir: true, minify, rolldownOptions: { input: pages } },
  });
  process.env['NODE_ENV'] = before;
  return outDir;
}

export async function setup(project: TestProject): Promise<void> {
  project.provide('journeyBuild', await buildApp(false));
}
