import { CoinCountUp } from '../../framework/bar/CoinCountUp.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { game } from '../game.ts';

/** The sounds go by the last spin's win, in free spins too. A small win has only the cue at both ends. */
export class V88WinCountUp extends CoinCountUp {
  protected override startSounds(): void {
    const { gameBoard, soundController } = game();
    soundController.cue('playSoundBangupEnd');
    if (gameBoard.typeWin === WinClass.medium) soundController.cue('playSoundNormalWin');
    if (gameBoard.typeWin === WinClass.big) soundController.cue('playSoundBigWin');
  }

  protected override endSounds(): void {
    super.endSounds(game().gameBoard.spinWin > 0);
  }
}
