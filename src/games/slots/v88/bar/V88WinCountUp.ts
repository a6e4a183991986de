import { CoinCountUp } from '../../framework/bar/CoinCountUp.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { game } from '../game.ts';

/** The sounds go by the last spin's win, in free spins too. A small win has only the cue at both ends. */
export class V88WinCountUp extends CoinCountUp {
  protected override startSounds(): void {
    const { gameBoard, soundController } = game();
    soundController.cue('countEnd');
    if (gameBoard.typeWin === WinClass.medium) soundController.cue('countMedium');
    if (gameBoard.typeWin === WinClass.big) soundController.cue('countBig');
  }

  protected override endSounds(): void {
    super.endSounds(game().gameBoard.spinWin > 0);
  }
}
