import type { GameModule } from '../GameModule.ts';
import { jackpotApi } from './api.ts';
import { atlases, pictures, skeletons } from './art/index.ts';
import { jackpotConfig } from './config.ts';
import { jackpotControls } from './controls.ts';
import { jackpot } from './server.ts';
import { jackpotTexts } from './texts.ts';

export const jackpotModule: GameModule = {
  name: 'jackpot',
  server: jackpot,
  api: jackpotApi,
  config: [jackpotConfig],
  texts: { 'content/language/jackpot/': [jackpotTexts] },
  controls: jackpotControls,
  art: { atlases, skeletons, pictures },
};
