import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { DoorTransitionBase } from '../../parts/bonus/DoorTransitionBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

/** Doors between the reels and the treasure game. Play never runs them, because the map has its own opening. */
export class CompoDoorClose extends DoorTransitionBase {
  protected readonly doors: { left: Texture; right: Texture } = {
    left: texture(atlas.bonus, 'DoorLeft'),
    right: texture(atlas.bonus, 'DoorRight'),
  };

  onShowDoorClose(isEnd: boolean): void {
    const { componentController, displayController, gameBoard } = game();
    const { compoBonusGame, compoGroupScrollLine: reels } = componentController;
    // Nothing follows the treasure game until the doors are open again.
    const release = displayController.hold();
    const onShut = (): void => (isEnd ? this._showReels() : compoBonusGame.show(gameBoard.betMoney));
    this.close(onShut, () => {
      if (isEnd) reels.resumeTimeLineWinStep();
      else reels.pauseTimeLineWinStep();
      release();
    });
  }

  private _showReels(): void {
    const { componentController, gameBoard } = game();
    componentController.compoBonusGame.hide();
    if (gameBoard.isShowNotify) componentController.compoNotify?.onOverlay();
    gameBoard.isShowNotify = false;
  }
}
