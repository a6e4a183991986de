/*
 * Gathers the game's server, configuration, texts and atlases into the one `GameModule` object
 * that represents it.
 */
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { monoConfig } from './config.ts';
import { mono } from './server.ts';
import { monoTexts } from './texts.ts';

export const monoModule: GameModule = {
  name: 'mono',
  server: mono,
  config: [monoConfig],
  texts: { 'content/language/mono/': [monoTexts] },
  art: { atlases },
};
