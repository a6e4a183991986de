import { gzipSync } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';

const limit = 400_000;
const game = /\/src\/(minigames|games\/(?!(slots|betting|cards)\/(framework|lineb)\/))/;

/** The page's script, what it fetches at once, and whatever these can't do without. */
function chunksAtStart(bundle: Rolldown.OutputBundle): Rolldown.OutputChunk[] {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  // The bench builds pages of its own, which no player downloads.
  const entries = chunks.filter((chunk) => chunk.isEntry && chunk.name === 'index');
  const found = new Set(entries.flatMap((chunk) => [chunk.fileName, ...chunk.dynamicImports]));
  // Grows while it is walked through.
  for (const name of found) for (const needed of (bundle[name] as Rolldown.OutputChunk).imports) found.add(needed);
  return chunks.filter((chunk) => found.has(chunk.fileName));
}

/** Keeps the way to the sign-in screen short: a build whose first download has grown too large fails. */
export function firstDownload(): Plugin {
  return {
    name: 'first-download',
    apply: 'build',
    generateBundle(_options, bundle) {
      const chunks = chunksAtStart(bundle);
      // The bench builds pages of its own.
      if (!chunks.some(({ moduleIds }) => moduleIds.some((id) => id.endsWith('/src/main.ts')))) return;
      const size = chunks.reduce((sum, { code }) => sum + gzipSync(code).length, 0);
      console.log(`The first download has ${Math.round(size / 1000)} KB of compressed scripts`);
      if (size > limit) this.error(`The first download may have at most ${limit / 1000} KB of compressed scripts`);
      const early = chunks.flatMap(({ moduleIds }) => moduleIds).filter((id) => game.test(id));
      if (early.length > 0) this.error(`Games belong into downloads of their own: ${early.join(', ')}`);
    },
    /** The browser asks for all of them together, and not for each when the one before has run. */
    transformIndexHtml(_html, { bundle = {} }) {
      const later = chunksAtStart(bundle).filter(({ isEntry }) => !isEntry);
      const attrsOf = (file: string) => ({ rel: 'modulepreload', crossorigin: true, href: `./${file}` });
      return later.map(({ fileName }) => ({ tag: 'link', attrs: attrsOf(fileName), injectTo: 'head' }));
    },
  };
}
