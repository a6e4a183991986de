/*
 * Joins the game's server, config, texts and art in one GameModule, the single object that stands
 * for baccarat in the sandbox.
 */
import type { GameModule } from '../GameModule.ts';
import { atlases, pictures, skeletons } from './art/index.ts';
import { baccaratConfig } from './config.ts';
import { baccarat } from './server.ts';
import { baccaratTexts } from './texts.ts';

export const baccaratModule: GameModule = {
  name: 'baccarat',
  server: baccarat,
  config: [baccaratConfig],
  texts: { 'content/language/baccarat/': [baccaratTexts] },
  art: { atlases, skeletons, pictures },
};
