import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { EffectWin } from '../EffectWin.ts';
import { game } from '../game.ts';

/** The win popup of the peach game. */
export class ThanTaiEffectWinBonus extends EffectWin {
  protected override course(): WinCourse {
    const course = { count: 2, grace: 1, shrink: 0.2 };
    if (!game().gameBoard.autoSpinSelected) return course;
    const seconds = PreLoaderConfig.CountDownTimeShowWin;
    return { ...course, countDown: { from: 'opening', text: 'TotalAutoOffBigWin', seconds } };
  }

  protected override get openingCue(): 'endBonus' {
    return 'endBonus';
  }
}
