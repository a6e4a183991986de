import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { RingWinPopupBase, winAmountStyle, winPicturesOf } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

export class EffectWin extends RingWinPopupBase {
  private _toast?: Delay;
  protected readonly art: WinPopupArt = {
    ...winPicturesOf(atlas),
    share: sharePicturesOf(atlas.button),
    amount: winAmountStyle('#4a1404'),
  };

  protected override course(winClass: WinClass): WinCourse {
    const { autoSpinSelected: isAuto } = game().gameBoard;
    const count = winClass === WinClass.medium ? PreLoaderConfig.DurationBigWin1 : PreLoaderConfig.DurationBigWin2;
    return { count, grace: 1, shrink: 0.2, nextSpin: 1, closeAfterCount: isAuto ? 1 : undefined };
  }

  get ownsWinCues(): boolean {
    return this.isShow;
  }

  protected override onOpened(winClass: WinClass): void {
    super.onOpened(winClass);
    const { soundController, gameBoard } = game();
    soundController.cue(winClass === WinClass.big ? 'playSoundBigWin' : 'playSoundNormalWin');
    // The toast only shows the count's time. The popup closes a second after it.
    if (gameBoard.autoSpinSelected) {
      this._toast = this.countDown(messageText('TotalAutoOffBigWin'), this.course(winClass).count, () => {});
    }
  }

  protected override onHide(): void {
    const { soundController } = game();
    this._toast?.kill();
    soundController.silence('playSoundNormalWin', 'playSoundBigWin');
    soundController.cue('playSoundBangupEnd');
  }
}
