/*
 * Gathers the game's server, settings, texts and atlases into one module, with the texts under
 * their language path.
 */
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { thanTaiConfig } from './config.ts';
import { thanTai } from './server.ts';
import { thanTaiTexts } from './texts.ts';

export const thanTaiModule: GameModule = {
  name: 'thantai',
  server: thanTai,
  config: [thanTaiConfig],
  texts: { 'content/language/thantai/': thanTaiTexts },
  art: { atlases },
};
