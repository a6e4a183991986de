import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { DoorTransitionBase } from '../../parts/bonus/DoorTransitionBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

/** The doors between the reels and the bonus game. */
export class CompoDoorClose extends DoorTransitionBase {
  protected readonly doors: { left: Texture; right: Texture } = {
    left: texture(atlas.bonusGame, 'DoorLeft'),
    right: texture(atlas.bonusGame, 'DoorRight'),
  };

  onShowDoorClose(isEnd: boolean): void {
    const { displayController, componentController } = game();
    if (isEnd) {
      this.close(
        () => this._leaveBonusGame(),
        () => displayController.endBonusGame(),
      );
    } else {
      this.close(
        () => game().componentController.compoBonusGame.show(),
        () => componentController.compoGroupScrollLine.pauseTimeLineWinStep(),
      );
    }
  }

  private _leaveBonusGame(): void {
    const { displayController, componentController, gameBoard } = game();
    displayController.hideCompoBonusGame();
    if (gameBoard.isShowNotify) componentController.compoNotify?.onOverlay();
  }
}
