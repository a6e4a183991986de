import { texture } from '../../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { BUTTON_ATLAS, game } from '../game.ts';

/** Opens and closes the statistics. */
export class TaiXiuStatisticsButton extends TextureButton {
  constructor() {
    const [up, hover, down] = ['UP', 'HOVER', 'CLICK'].map((look) => texture(BUTTON_ATLAS, `BTN_HistoryBet_${look}`));
    super(up!, hover, down);
    this.mouseclick = () => this._toggle();
  }

  private _toggle(): void {
    const { popupController: popups, gameBoard } = game();
    if (popups.popupStatisticalTaiXiu?.visible) popups.popupStatisticalTaiXiu.hide();
    else popups.showPopupStatisticalTaiXiu(gameBoard.listHistoryResult);
  }
}
