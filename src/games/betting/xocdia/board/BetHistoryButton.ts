import type { Texture } from 'pixi.js';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { game, tablePicture } from '../game.ts';

/** A named button of three pictures; a missing one falls back to the first. */
export class XocDiaGlowButton extends TextureButton {
  constructor(name: string, up: Texture, hover?: Texture, down?: Texture) {
    super(up, hover, down, name);
  }
}

export class BetHistoryButton extends XocDiaGlowButton {
  constructor() {
    const [up, hover, down] = ['Up', 'Hover', 'Down'].map((look) => tablePicture(`BtnHistoryBet_${look}`));
    super('btnHistoryBet', up!, hover, down);
    this.mouseclick = () => {
      const { soundController, popupController, gameBoard } = game();
      soundController.playMusicClickXDV();
      popupController.showPopupHistory_XocDia(gameBoard.ListHistoryBetAndHistoryResult);
    };
  }
}
