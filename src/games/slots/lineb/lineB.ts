import { slot } from '../framework/slot.ts';
import type { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import type { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import type { LineBBoardBase } from './LineBBoardBase.ts';
import type { LineBComponentsBase } from './LineBComponentsBase.ts';
import type { LineBDisplayBase } from './LineBDisplayBase.ts';

/** The cues that this folder plays, beside those of the framework. */
export type LineBCue = 'playPhuc' | 'playPhucQuay' | 'playDragonBanner' | 'playDragonFireBall';

interface LineBScene extends SlotGameMovieBase {
  gameBoard: LineBBoardBase;
  soundController: SlotSoundBase<LineBCue>;
  componentController: LineBComponentsBase;
  displayController: LineBDisplayBase;
}

/**
 * The open scene, as the classes that Zozava Rizo and Ded Ozir share see it. The portal calls these two its second line
 * of slots, "line B"; it has nothing to do with the lines on which symbols win.
 */
export const lineB = (): LineBScene => slot<LineBScene>();
