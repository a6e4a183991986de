import type { AtlasTable } from '../../../art/kit.ts';
import { handFrames, wheelFrames } from './bonus.ts';
import { buttonAtlas, glowFrames } from './controls.ts';
import { figureFrames } from './figures.ts';
import { freeSpinFrames } from './freeSpins.ts';
import { guideFrames } from './guide.ts';
import { moneyFrames, particleFrames } from './money.ts';
import { borderFrames, sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';

export const atlases: AtlasTable = {
  AtlasBackGroundMono: sceneFrames,
  AtlasRozivovoSlotButton: buttonAtlas,
  AtlasRozivovoSlotItem: symbolFrames,
  AtlasRozivovoSlotItemMoney: moneyFrames,
  AtlasRozivovoSlotEffectBackground: { ...glowFrames, ...figureFrames },
  AtlasRozivovoSlotEffectScroll: borderFrames,
  AtlasRozivovoSlotFree: freeSpinFrames,
  AtlasRozivovoSlotBonusSpin: wheelFrames,
  AtlasRozivovoSlotBonusHand: handFrames,
  AtlasRozivovoPopup: guideFrames,
  AtlasRozivovoParticles: particleFrames,
};
