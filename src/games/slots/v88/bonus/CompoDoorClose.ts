import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { DoorTransitionBase } from '../../parts/bonus/DoorTransitionBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

/** The doors between the reels and the bonus game. They also change the music. */
export class CompoDoorClose extends DoorTransitionBase {
  protected get doors(): Record<'left' | 'right', Texture> {
    const door = (name: string): Texture => texture(atlas.bonusGame, name);
    return { left: door('DoorLeft'), right: door('DoorRight') };
  }

  onShowDoorClose(isWayBack: boolean): void {
    game().soundController.cue('playOpenDoorsV88');
    if (isWayBack) this._leaveBonusGame();
    else this._enterBonusGame();
  }

  private _enterBonusGame(): void {
    const { displayController, soundController } = game();
    const onOpen = (): void => {
      soundController.stopGameBGSoundV88();
      soundController.cue('playBonusLoopV88');
    };
    this.close(() => displayController.showCompoBonusGame(), onOpen);
  }

  private _leaveBonusGame(): void {
    const { displayController, soundController } = game();
    const onShut = (): void => {
      game().componentController.compoBonusGame.hide();
      soundController.silence('playBonusLoopV88');
      soundController.playSoundBackgroundV88();
      displayController.endBonusGame();
    };
    displayController.resetCompoBonusInfo();
    this.close(onShut, () => {});
  }
}
