import { frame } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { bonusGameFrames } from './bonusGame.ts';
import { buttonAtlas } from './buttons.ts';
import { effectFrames, particleFrames, plusFreeFrames } from './effects.ts';
import { board, panelFrames } from './panels.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { tutorialFrames } from './tutorial.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: { ...sceneFrames, BackgroundTutorial: frame(1240, 640, board('#5a2810')) },
  AtlasIndianBackground: panelFrames,
  AtlasIndianButton: buttonAtlas,
  AtlasIndianSlotItem: symbolFrames,
  AtlasIndianSlotEffect: effectFrames,
  AtlasIndianSlotEffectPlusFree: plusFreeFrames,
  AtlasIndianSlotEffectsParticle: particleFrames,
  AtlasIndianBonusGame: bonusGameFrames,
  AtlasIndianSlotPopupTutorial: tutorialFrames,
};
