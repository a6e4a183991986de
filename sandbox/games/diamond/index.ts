import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { diamondConfig } from './config.ts';
import { diamond } from './server.ts';
import { diamondTexts } from './texts.ts';

export const diamondModule: GameModule = {
  name: 'diamond',
  server: diamond,
  config: [diamondConfig],
  texts: { 'content/language/diamond/': [diamondTexts] },
  art: { atlases },
};
