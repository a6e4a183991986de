import type { AtlasTable } from '../../../art/frames.ts';
import { cabinetFrames, lineFrames } from './cabinet.ts';
import { buttonAtlas, panelFrames, topFrames } from './controls.ts';
import { fireRingFrames, freeSpinFrames, winFrames } from './effects.ts';
import { guideFrames } from './guide.ts';
import { sceneryFrames, seaFrames } from './scenery.ts';
import { symbolFrames } from './symbols.ts';
import { infoBarFrames, treasureFrames } from './treasure.ts';

export const atlases: AtlasTable = {
  AtlasBackGround: { ...seaFrames, ...cabinetFrames, ...panelFrames, ...winFrames, ...infoBarFrames },
  AtlasSuper777SlotButton: buttonAtlas,
  AtlasSuper777Top: topFrames,
  AtlasSuper777Item: symbolFrames,
  AtlasSuper777ItemLine: lineFrames,
  AtlasSuper777Effect: fireRingFrames,
  AtlasSuper777EffectFreeSpin: freeSpinFrames,
  AtlasSuper777SlotEffectBackground: sceneryFrames,
  AtlasSuper777BonusGame: treasureFrames,
  AtlasSuper777Popup: guideFrames,
};
