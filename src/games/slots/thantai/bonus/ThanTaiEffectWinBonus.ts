/*
 * Adapts the ordinary win popup to the end of the peach game by replacing its timing, its opening
 * sound and its coins. Opening and closing still run through EffectWin, which reads these
 * overrides.
 */
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { EffectCoinWin } from '../effects/EffectCoinWin.ts';
import { EffectWin } from '../effects/EffectWin.ts';
import { game } from '../game.ts';
import type { ThanTaiCue } from '../ThanTaiSoundController.ts';

/** The win popup of the peach game, with a coin shower of its own. */
export class ThanTaiEffectWinBonus extends EffectWin {
  private _coins!: EffectCoinWin;

  protected override build(): void {
    super.build();
    this._coins = addCompo(this, new EffectCoinWin());
  }

  /**
   * Valid after build, which creates the shower; before that the field is undefined.
   */
  protected override get coinShower(): EffectCoinWin {
    return this._coins;
  }

  protected override course(): WinCourse {
    const course = { count: 2, grace: 1, shrink: 0.2 };
    if (!game().gameBoard.autoSpinSelected) return course;
    const seconds = PreLoaderConfig.CountDownTimeShowWin;
    // The countdown exists in automatic play alone, and its length comes from the configuration
    // instead of the fixed 5 s of EffectWin.
    return { ...course, countDown: { from: 'opening', text: 'TotalAutoOffBigWin', seconds } };
  }

  /**
   * EffectWin cues this sound on opening and silences the same one on hiding, so one override
   * serves both.
   */
  protected override get openingCue(): ThanTaiCue {
    return 'playEndBonusThanTai';
  }
}
