import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { luckyDragonsConfig } from './config.ts';
import { luckyDragons } from './server.ts';
import { luckyDragonsTexts } from './texts.ts';
import { luckyDragonsTutorial } from './tutorial.ts';

export const luckyDragonsModule: GameModule = {
  name: 'luckydragons',
  server: luckyDragons,
  config: [luckyDragonsConfig],
  texts: { 'content/language/luckydragons/': [luckyDragonsTexts, luckyDragonsTutorial] },
  art: { atlases },
};
