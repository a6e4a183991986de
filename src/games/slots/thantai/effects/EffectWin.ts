/*
 * Gives the shared ring popup this game's pictures, timing and sounds. The opening cue is chosen
 * from the class of the win, started when the popup opens and stopped when it hides.
 * ThanTaiEffectWinBonus builds on this class and overrides the timing and the cue.
 */
import { RingWinPopupBase, winAmountStyle, winPicturesOf } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import type { ThanTaiCue } from '../ThanTaiSoundController.ts';
import { DARK_RED } from '../textStyles.ts';

/** The popup of a medium or big win. */
export class EffectWin extends RingWinPopupBase {
  protected readonly art: WinPopupArt = {
    ...winPicturesOf(atlas),
    share: sharePicturesOf(atlas.button),
    amount: winAmountStyle(DARK_RED),
  };

  /** In automatic play it closes after 4 s, a second before its toast has counted down to the next spin. */
  protected override course(): WinCourse {
    const course = { count: 2, grace: 0.5, shrink: 0.2, nextSpin: 0.8 };
    if (!game().gameBoard.autoSpinSelected) return course;
    // The 2 s of counting and 2 s after it make the 4 s. The shrink of 0.2 and the nextSpin of 0.8
    // add up to the second that is left of the toast's 5.
    return { ...course, closeAfterCount: 2, countDown: { from: 'opening', text: 'TotalAutoOffBigWin', seconds: 5 } };
  }

  protected get openingCue(): ThanTaiCue {
    // Every class other than big gets the normal sound.
    return this.winClass === WinClass.big ? 'playSoundBigWin' : 'playSoundNormalWin';
  }

  get ownsWinCues(): boolean {
    return this.isShow;
  }

  protected override onOpened(winClass: WinClass): void {
    super.onOpened(winClass);
    game().soundController.cue(this.openingCue);
  }

  protected override onHide(): void {
    const { soundController } = game();
    // The cue is worked out again here, so winClass must still be that of the opening, or another
    // sound would be silenced and the first would play on.
    soundController.silence(this.openingCue);
    soundController.cue('playSoundBangupEnd');
  }
}
