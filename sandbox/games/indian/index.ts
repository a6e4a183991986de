/*
 * Joins the game's server, page settings, texts and art atlases into the one object by which the
 * sandbox knows the game.
 */
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { indianConfig } from './config.ts';
import { indian } from './server.ts';
import { indianTexts } from './texts.ts';
import { tutorialTexts } from './tutorial.ts';

export const indianModule: GameModule = {
  name: 'indian',
  server: indian,
  config: [indianConfig],
  texts: { 'content/language/indian/': [indianTexts, tutorialTexts] },
  art: { atlases },
};
