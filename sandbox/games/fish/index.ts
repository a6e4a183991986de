import type { GameModule } from '../GameModule.ts';
import { atlases, pictures, skeletons } from './art/index.ts';
import { fishGameConfig } from './config/index.ts';
import { fishConfig } from './config/lobby.ts';
import { fishControls } from './fishControls.ts';
import { bossCaptions, bossMessages } from './texts/bosses.ts';
import { gunCaptions, gunMessages } from './texts/guns.ts';
import { fishCaptions, fishMessages } from './texts/room.ts';
import { sideGameCaptions, sideGameTexts } from './texts/sideGames.ts';

export const fishModule: GameModule = {
  name: 'fish',
  config: [fishConfig, fishGameConfig],
  texts: { 'content/lang/': [sideGameTexts] },
  captions: [bossCaptions, fishCaptions, gunCaptions, sideGameCaptions],
  messages: [fishMessages, bossMessages, gunMessages],
  controls: fishControls,
  art: { atlases, skeletons, pictures },
};
