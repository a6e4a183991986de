import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { super777Config } from './config.ts';
import { super777 } from './server.ts';
import { super777Texts } from './texts.ts';

export const super777Module: GameModule = {
  name: 'super777',
  server: super777,
  config: [super777Config],
  texts: { 'content/language/super777/': [super777Texts] },
  art: { atlases },
};
