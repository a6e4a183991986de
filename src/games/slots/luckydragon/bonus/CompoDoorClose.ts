/*
 * Covers the change between reels and bonus game with a pair of doors. Both directions go through
 * close, which takes one callback to swap the scene and another to carry on with the game.
 */
import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { DoorTransitionBase } from '../../framework/bonus/DoorTransitionBase.ts';
import { atlas } from '../atlases.ts';
import type { CompoGroupScrollLine } from '../CompoGroupScrollLine.ts';
import { game } from '../game.ts';

/** The doors between the reels and the bonus game. */
export class CompoDoorClose extends DoorTransitionBase {
  protected get doors(): { left: Texture; right: Texture } {
    return { left: texture(atlas.bonusGame, 'DoorLeft'), right: texture(atlas.bonusGame, 'DoorRight') };
  }

  protected override playShut(): void {
    super.playShut();
    game().soundController.cue('doorsShut');
  }

  /**
   * False leads into the bonus game, true back to the reels.
   */
  onShowDoorClose(isEnd: boolean): void {
    if (isEnd)
      this.close(
        () => this.showReels(),
        () => game().displayController.endBonusGame(),
      );
    else
      this.close(
        () => this.showBonusGame(),
        () => this.reels.pauseTimeLineWinStep(),
      );
  }

  private get reels(): CompoGroupScrollLine {
    return game().componentController.compoGroupScrollLine;
  }

  private showBonusGame(): void {
    game().componentController.compoBonusGame!.show();
  }

  private showReels(): void {
    const { componentController, displayController, gameBoard } = game();
    // The bonus game must exist by now, whereas a missing meter or coin effect is skipped. The
    // coin display is then set to the board's present amount.
    componentController.compoBonusGame!.hide();
    componentController.compoBonusInfo?.resetBonusInfo();
    displayController.effectCoinWin?.hindParticleCoinWin();
    displayController.updateCoin(gameBoard.coin);
  }
}
