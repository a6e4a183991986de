import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { UserListButton } from '../../framework/panels/UserListButton.ts';
import { BUTTON_ATLAS, buttonPictures, game } from '../game.ts';

export class BetHistoryButton extends TextureButton {
  constructor() {
    super(...buttonPictures('BtnHistoryBet'), 'btnHistoryBet');
    this.mouseclick = () => {
      game().soundController.playClickButton();
      game().popupController.showPopupHistoryDoanSo();
    };
  }
}

/** Opens the list at once: the room knows its users, so no server is asked. */
export class DoanSoUserListButton extends UserListButton {
  constructor() {
    const showList = (): void => {
      game().soundController.playClickButton();
      game().popupController.showPopupListUserInBoardDoanSo();
    };
    super(BUTTON_ATLAS, showList, ['_Up', '_Hover', '_Down']);
  }

  protected override get word(): string {
    return 'Online';
  }
}
