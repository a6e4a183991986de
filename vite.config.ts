import { statSync } from 'node:fs';
import { defineConfig } from 'vite';
import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import { appFiles, paintFirstScreens } from './sandbox/appFiles.ts';
import { createSandbox } from './sandbox/createSandbox.ts';
import { Tournament } from './sandbox/master/Tournament.ts';
import { contentPolicy } from './tools/contentPolicy.ts';
import { firstDownload } from './tools/firstDownload.ts';
import { operatorFiles } from './tools/operatorFiles.ts';

const port = Number(process.env['PORT'] ?? 8080);
/**
 * Off for running beside others: edits don't reload the page, the prepared packages lie in a folder of their own,
 * and no tournament comes by itself.
 */
const watching = process.env['WATCH'] !== '0';
const headers = {
  'Content-Security-Policy': contentPolicy,
  // Whoever has opened the app could put another page in its place.
  'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
};

/** The portal's servers run inside the development server. */
function sandbox(): Plugin {
  const mount = async (server: ViteDevServer | PreviewServer): Promise<void> => {
    const seed = process.env['SANDBOX_SEED'];
    const { portal, request, close } = await createSandbox(seed ? Number(seed) : undefined);
    if (watching) Tournament.of(portal).holdRegularly();
    server.middlewares.use(request);
    server.httpServer?.once('close', close);
    server.httpServer?.once('listening', () => {
      paintFirstScreens().catch((error: unknown) => console.warn(error));
    });
  };
  return { name: 'sandbox', configureServer: mount, configurePreviewServer: mount };
}

/** A built app carries the pictures of its first screens itself. */
function ownFiles(): Plugin {
  return {
    name: 'own-files',
    apply: 'build',
    async generateBundle() {
      for (const { path, body } of await appFiles()) this.emitFile({ type: 'asset', fileName: path, source: body });
    },
  };
}

/** Without a watcher, each new load of the page looks which of the app's files have been edited since the last one. */
function freshOnLoad(): Plugin {
  let lastLoad = 0;
  return {
    name: 'fresh-on-load',
    apply: () => !watching,
    configureServer: (server) => {
      server.middlewares.use((request, _response, next) => {
        if (request.headers['sec-fetch-dest'] === 'document') {
          const { moduleGraph } = server.environments.client;
          for (const [file, modules] of moduleGraph.fileToModulesMap) {
            const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Infinity;
            if (edited >= lastLoad) for (const module of modules) moduleGraph.invalidateModule(module);
          }
          lastLoad = Date.now();
        }
        next();
      });
    },
  };
}

export default defineConfig({
  // A phone's shell serves the page from wherever it lies.
  base: './',
  plugins: [freshOnLoad(), sandbox(), ownFiles(), operatorFiles(), firstDownload()],
  ...(watching ? {} : { cacheDir: `node_modules/.cache/vite-${port}` }),
  build: {
    // The oldest web views; `src/start/polyfills.ts` adds the built-ins that they lack.
    target: ['chrome99', 'safari15.4', 'firefox115'],
    // The plugin above checks the sizes.
    chunkSizeWarningLimit: Infinity,
    // The packages' licences ask for their text in each copy.
    license: { fileName: 'licences.md' },
    // Pictures of the page itself, which `ownFiles` adds.
    rolldownOptions: {
      external: [/^Content\//],
      checks: { pluginTimings: false },
      // For old web views, class fields become statements in constructors. Plain ones are shorter and run faster.
      transform: { assumptions: { setPublicClassFields: true } },
    },
  },
  server: {
    host: '127.0.0.1',
    port,
    strictPort: true,
    headers,
    // Transformed ahead of the first request.
    warmup: { clientFiles: ['./src/main.ts', './src/shell/bootstrapApp.ts'] },
    ...(watching ? {} : { watch: null, hmr: false }),
  },
  preview: { host: '127.0.0.1', port, strictPort: true, headers },
  // Scanned whole, also for tests: a dependency that is found later reloads the page, and a test with it.
  optimizeDeps: { entries: ['*.html'] },
});
