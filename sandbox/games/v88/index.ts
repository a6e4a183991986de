import type { GameModule } from '../GameModule.ts';
import { art } from './art/index.ts';
import { v88Config } from './config.ts';
import { goldHourTexts } from './goldHourTexts.ts';
import { v88 } from './server.ts';
import { v88Texts } from './texts.ts';

export const v88Module: GameModule = {
  name: 'v88',
  server: v88,
  config: [v88Config, goldHourTexts],
  texts: { 'content/language/v88/': [v88Texts] },
  art,
};
