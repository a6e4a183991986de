import type { AtlasTable } from '../../../art/frames.ts';
import { bonusFrames } from './bonus.ts';
import { buttonAtlas, spinGlowFrames, topFrames } from './controls.ts';
import { guideFrames } from './guide.ts';
import { freeSpinFrames, sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: sceneFrames,
  AtlasDiamondItem: symbolFrames,
  AtlasDiamondButton: buttonAtlas,
  AtlasDiamondTop: topFrames,
  AtlasDiamondPopup: guideFrames,
  AtlasDiamondBonusGame: bonusFrames,
  AtlasDiamondEffectFreeSpin: freeSpinFrames,
  AtlasDiamondEffectBackground: spinGlowFrames,
};
