/*
 * Bundles the server, configuration, texts and art of this slot into the one object that the list
 * of games takes in.
 */
import { lineBTexts } from '../../lang/lineB.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { goldenFangConfig } from './config.ts';
import { goldenFang } from './server.ts';
import { goldenFangTexts } from './texts.ts';

export const goldenFangModule: GameModule = {
  name: 'goldenfang',
  server: goldenFang,
  config: [goldenFangConfig],
  texts: { 'content/language/goldenfang/': [lineBTexts, goldenFangTexts] },
  art: { atlases },
};
