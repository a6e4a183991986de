import { large } from '../../../art/frames.ts';
import type { AtlasTable } from '../../../art/frames.ts';
import { handFrames, wheelFrames } from './bonus.ts';
import { buttonAtlas, glowFrames } from './controls.ts';
import { figureFrames } from './figures.ts';
import { freeSpinFrames } from './freeSpins.ts';
import { guideFrames } from './guide.ts';
import { moneyFrames, particleFrames } from './money.ts';
import { borderFrames, sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';

/** Large soft pictures are painted with fewer pixels, to keep the game within a phone's texture memory. */
export const atlases: AtlasTable = {
  AtlasBackGroundMono: large(0.75, sceneFrames, false),
  AtlasRozivovoSlotButton: buttonAtlas,
  AtlasRozivovoSlotItem: large(1, symbolFrames),
  AtlasRozivovoSlotItemMoney: large(1, moneyFrames),
  AtlasRozivovoSlotEffectBackground: large(0.75, { ...glowFrames, ...figureFrames }),
  AtlasRozivovoSlotEffectScroll: large(0.6, borderFrames),
  AtlasRozivovoSlotFree: large(0.8, freeSpinFrames),
  AtlasRozivovoSlotBonusSpin: large(0.75, wheelFrames),
  AtlasRozivovoSlotBonusHand: large(0.8, handFrames),
  AtlasRozivovoPopup: large(0.8, guideFrames),
  AtlasRozivovoParticles: particleFrames,
};
