/*
 * Gathers the game's server, pages, settings, texts and art into the one module object through
 * which the sandbox gets them; the texts combine shared betting words with this game's own.
 */
import { bettingTexts } from '../../lang/betting.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { taiXiuConfig } from './config.ts';
import { taiXiuPages } from './pages.ts';
import { taiXiu } from './server.ts';
import { taiXiuTexts } from './texts.ts';

export const taiXiuModule: GameModule = {
  name: 'taixiu',
  server: taiXiu,
  pages: taiXiuPages,
  config: [taiXiuConfig],
  texts: { 'content/language/taixiu/': [bettingTexts, taiXiuTexts] },
  art: { atlases },
};
