/*
 * Ties the game's server, config, texts and art together in one module object, under the name that
 * its content paths use too.
 */
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { luckyDragonsConfig } from './config.ts';
import { luckyDragons } from './server.ts';
import { luckyDragonsTexts } from './texts.ts';

export const luckyDragonsModule: GameModule = {
  name: 'luckydragons',
  server: luckyDragons,
  config: [luckyDragonsConfig],
  texts: { 'content/language/luckydragons/': [luckyDragonsTexts] },
  art: { atlases },
};
