import { frame } from '../../../art/frames.ts';
import { placed } from '../../../art/kit/combine.ts';
import type { GameArt } from '../../GameModule.ts';
import { buttonAtlasFrames, skeletons, topFrames } from './bar.ts';
import { effectFrames, freeSpinFrames } from './celebration.ts';
import { blastFrames, itemFrames } from './items.ts';
import { machineFrames } from './machine.ts';
import { sceneFrames } from './scene.ts';
import { canePanel } from './sweets.ts';

export const atlases = {
  AtlasBackGroundCandy: sceneFrames,
  AtlasCandyButton: buttonAtlasFrames,
  AtlasCandyItem: itemFrames,
  AtlasCandyTop: topFrames,
  AtlasCandyPopup: {
    TitlePopupTutorial: frame(480, 130, placed(0, 42, 480, 88, canePanel(['#ff6fb0', '#d92c86'], 36, 8, '#22b8d3'))),
  },
  AtlasCandyEffect: effectFrames,
  AtlasCandyEffectCandy: blastFrames,
  AtlasCandyEffectBackground: machineFrames,
  AtlasCandyEffectFreeSpin: freeSpinFrames,
};

export const art: GameArt = { atlases, skeletons };
