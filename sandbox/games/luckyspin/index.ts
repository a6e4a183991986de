import type { GameModule } from '../GameModule.ts';
import { luckySpinApi } from './api.ts';
import { atlases } from './art/index.ts';
import { luckySpinConfig } from './config.ts';
import { luckySpinControls } from './controls.ts';
import { luckySpinPages } from './pages.ts';
import { luckySpinTexts } from './texts.ts';

export const luckySpinModule: GameModule = {
  name: 'luckyspin',
  api: luckySpinApi,
  pages: luckySpinPages,
  config: [luckySpinConfig],
  texts: { 'content/language/luckyspin/': [luckySpinTexts] },
  controls: luckySpinControls,
  art: { atlases },
};
