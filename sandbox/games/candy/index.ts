import type { GameModule } from '../GameModule.ts';
import { art } from './art/index.ts';
import { candyConfig } from './config.ts';
import { candy } from './server.ts';
import { candyTexts } from './texts.ts';

export const candyModule: GameModule = {
  name: 'candy',
  server: candy,
  config: [candyConfig],
  texts: { 'content/language/candy/': [candyTexts] },
  art,
};
