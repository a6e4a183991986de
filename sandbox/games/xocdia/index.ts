import { bettingTexts } from '../../lang/betting.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { xocDiaConfig } from './config.ts';
import { xocDia } from './server.ts';
import { xocDiaTexts } from './texts.ts';

export const xocDiaModule: GameModule = {
  name: 'xocdia',
  server: xocDia,
  config: [xocDiaConfig],
  texts: { 'content/language/xocdia/': [bettingTexts, xocDiaTexts] },
  art: { atlases },
};
