import type { GameModule } from '../GameModule.ts';
import { atlases, skeletons } from './art/index.ts';
import { tienLenConfig } from './config.ts';
import { tienLenControls } from './controls.ts';
import { tienLenTexts } from './texts.ts';

/** Its two servers are listed in `sockets/index.ts`. */
export const tienLenModule: GameModule = {
  name: 'tienlen',
  config: [tienLenConfig],
  texts: { 'content/language/tienlen/': [tienLenTexts] },
  controls: tienLenControls,
  art: { atlases, skeletons },
};
