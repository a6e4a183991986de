import { defineConfig } from 'vite';
import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import { createSandbox } from './sandbox/createSandbox.ts';

/** The portal's servers run inside the development server. */
function sandbox(): Plugin {
  const mount = async (server: ViteDevServer | PreviewServer): Promise<void> => {
    const seed = process.env['SANDBOX_SEED'];
    const { request, close } = await createSandbox(seed ? Number(seed) : undefined);
    server.middlewares.use(request);
    server.httpServer?.once('close', close);
  };
  return { name: 'sandbox', configureServer: mount, configurePreviewServer: mount };
}

export default defineConfig({
  plugins: [sandbox()],
  server: { host: '127.0.0.1' },
  preview: { host: '127.0.0.1' },
  optimizeDeps: { include: ['pixi.js', 'gsap', '@esotericsoftware/spine-pixi-v8'] },
});
