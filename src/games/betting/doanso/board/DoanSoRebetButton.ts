import { messageText } from '../../../../core/texts.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { buttonPicture, buttonPictures, game } from '../game.ts';
import { TAHOMA } from '../looks.ts';
import { hasCoinsForChip, markRoundAsBet, showNotBetTime } from './betChecks.ts';

const LABEL_STYLE = { ...TAHOMA, fontSize: 20, fill: '#ffffff', stroke: '#00468e', strokeThickness: 4 };

/** Asks the server to place the bets of the player's last round again. */
export class DoanSoRebetButton extends TextureButton {
  constructor() {
    super(...buttonPictures('BTNReBet'), 'btnReBet', buttonPicture('BtnReBetDisable'));
    this.createLabel(messageText('BTN_REBET'), LABEL_STYLE).eventMode = 'none';
    this.mouseclick = () => this.onMouseClick();
    this.disableStageButton();
  }

  changeStageButton(): void {
    this.enabled = game().gameBoard.isReBet;
  }

  disableStageButton(): void {
    this.enabled = false;
  }

  onMouseClick(): void {
    const { gameBoard, requestController } = game();
    if (!hasCoinsForChip()) return;
    if (!gameBoard.isStartGame) return showNotBetTime();
    markRoundAsBet();
    requestController.sendReBetDoanSo();
  }
}
