import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { goldenFangConfig } from './config.ts';
import { goldenFang } from './server.ts';

export const goldenFangModule: GameModule = {
  name: 'goldenfang',
  server: goldenFang,
  config: [goldenFangConfig],
  art: { atlases },
};
