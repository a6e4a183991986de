/*
 * Gathers the frames of this game's art into one table, keyed by atlas. The drawing itself happens
 * in the neighbouring modules; only the panel behind the guide is made here, from a plain panel
 * with a bead band near its top and bottom.
 */
import type { AtlasTable } from '../../../art/frames.ts';
import { placed } from '../../../art/kit/combine.ts';
import { panel } from '../../../art/kit/panels.ts';
import { beadBand } from '../../../art/kit/prairie.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { bonusGameFrames } from './bonusGame.ts';
import { buttonAtlas } from './buttons.ts';
import { effectFrames, particleFrames, plusFreeFrames } from './effects.ts';
import { panelFrames } from './panels.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';
import { tutorialFrames } from './tutorial.ts';

/** The app hangs the guide's buttons below the panel's box. */
const guidePanel = reaching(
  { down: 88 },
  1240,
  620,
  panel({ color: '#5a2810', radius: 28, rimWidth: 8, lattice: true }),
  ...[18, 596].map((y) => placed(34, y, 1172, 16, beadBand)),
);

/**
 * The guide's panel shares an atlas with the scenes, while the other pictures of the guide have
 * their own. Moving a frame to another key changes the atlas in which it is found.
 */
export const atlases: AtlasTable = {
  AtlasBackGround: { ...sceneFrames, BackgroundTutorial: guidePanel },
  AtlasIndianBackground: panelFrames,
  AtlasIndianButton: buttonAtlas,
  AtlasIndianSlotItem: symbolFrames,
  AtlasIndianSlotEffect: effectFrames,
  AtlasIndianSlotEffectPlusFree: plusFreeFrames,
  AtlasIndianSlotEffectsParticle: particleFrames,
  AtlasIndianBonusGame: bonusGameFrames,
  AtlasIndianSlotPopupTutorial: tutorialFrames,
};
