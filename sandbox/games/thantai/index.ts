import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { thanTaiConfig } from './config.ts';
import { thanTai } from './server.ts';

export const thanTaiModule: GameModule = {
  name: 'thantai',
  server: thanTai,
  config: [thanTaiConfig],
  art: { atlases },
};
