/*
 * Joins the server, configuration, texts and art of the game into one module; its three text
 * tables share a single language folder.
 */
import { lineBTexts } from '../../lang/lineB.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases, skeletons } from './art/index.ts';
import { dedOzirConfig } from './config.ts';
import { dedOzir } from './server.ts';
import { dedOzirTexts, guideTexts } from './texts.ts';

export const dedOzirModule: GameModule = {
  name: 'dedozir',
  server: dedOzir,
  config: [dedOzirConfig],
  texts: { 'content/language/dedozir/': [lineBTexts, dedOzirTexts, guideTexts] },
  art: { atlases, skeletons },
};
