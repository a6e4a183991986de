/*
 * Gathers the server, configuration, texts and art of Bau Cua into one module, with the shared
 * betting texts listed before its own.
 */
import { bettingTexts } from '../../lang/betting.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases, skeletons } from './art/index.ts';
import { bauCuaConfig } from './config.ts';
import { bauCua } from './server.ts';
import { bauCuaTexts } from './texts.ts';

export const bauCuaModule: GameModule = {
  name: 'baucua',
  server: bauCua,
  config: [bauCuaConfig],
  texts: { 'content/language/baucua/': [bettingTexts, bauCuaTexts] },
  art: { atlases, skeletons },
};
