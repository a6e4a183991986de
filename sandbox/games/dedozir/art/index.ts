import type { AtlasTable } from '../../../art/kit.ts';
import { buttonAtlas, notifyFrames } from './controls.ts';
import { effectFrames } from './effects.ts';
import { heroFrames } from './heroes.ts';
import { lineFrames } from './lines.ts';
import { freeSpinFrames, popupFrames } from './popups.ts';
import { flagFrames, sceneFrames } from './scene.ts';
import { itemFrames, symbolFrames } from './symbols.ts';

export { skeletons } from './scene.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: sceneFrames,
  AtlasDedOzirSlotButton: buttonAtlas,
  AtlasDedOzirSlotEffect: effectFrames,
  AtlasDedOzirSlotFreeSpin: freeSpinFrames,
  AtlasDedOzirSlotHeroSpecial: heroFrames,
  AtlasDedOzirSlotItem: itemFrames,
  AtlasDedOzirSlotItemFlag: flagFrames,
  AtlasDedOzirSlotItemLine: lineFrames,
  AtlasDedOzirSlotItemSpin: symbolFrames,
  AtlasDedOzirSlotNotify: notifyFrames,
  AtlasDedOzirSlotPopup: popupFrames,
};
