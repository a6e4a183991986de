import { large } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { fireDragonFrames, fireFrames, phucBorderFrames } from '../../../art/kit/lineB.ts';
import { barFrames } from './bar.ts';
import { popupFrames, tutorialFrames } from './popups.ts';
import { sceneFrames } from './scene.ts';
import { itemFrames, symbolFrames } from './symbols.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: large(0.85, sceneFrames, false),
  AtlasItemSpin: symbolFrames,
  AtlasItem: itemFrames,
  AtlasGoldenFangButton: barFrames,
  AtlasGoldenFangEffect: large(0.55, { ...phucBorderFrames(204, 486), ...fireFrames, ...fireDragonFrames(400) }),
  AtlasGoldenFangPopup: large(0.95, popupFrames, false),
  AtlasGoldenFangPopupTutorial: tutorialFrames,
};
