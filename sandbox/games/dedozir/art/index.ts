import { large } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { buttonAtlas, notifyFrames } from './controls.ts';
import { effectFrames } from './effects.ts';
import { heroFrames } from './heroFrames.ts';
import { lineFrames } from './lines.ts';
import { freeSpinFrames, popupFrames } from './popups.ts';
import { flagFrames, sceneFrames } from './scene.ts';
import { itemFrames, symbolFrames } from './symbols.ts';

export { skeletons } from './scene.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: large(0.75, sceneFrames, false),
  AtlasDedOzirSlotButton: buttonAtlas,
  AtlasDedOzirSlotEffect: effectFrames,
  AtlasDedOzirSlotFreeSpin: freeSpinFrames,
  AtlasDedOzirSlotHeroSpecial: heroFrames,
  AtlasDedOzirSlotItem: itemFrames,
  AtlasDedOzirSlotItemFlag: large(0.55, flagFrames, false),
  AtlasDedOzirSlotItemLine: lineFrames,
  AtlasDedOzirSlotItemSpin: symbolFrames,
  AtlasDedOzirSlotNotify: notifyFrames,
  AtlasDedOzirSlotPopup: popupFrames,
};
