import type { Rectangle } from 'pixi.js';
import { RoomManager } from '../../../../net/rooms/RoomManager.ts';
import { Anchor } from '../../framework/makeText.ts';
import { UserListButton } from '../../framework/panels/UserListButton.ts';
import { BUTTON_ATLAS, game } from '../game.ts';

const LABEL_TOP = 20;

/** Shows the number of players; a tap lists them. */
export class TaiXiuUserListButton extends UserListButton {
  constructor() {
    super(BUTTON_ATLAS, () =>
      game().popupController.showPopupUsersInBoards(RoomManager.roomOwner?.getPlayerList() ?? []),
    );
    Object.assign(this.hitArea as Rectangle, { y: -15, height: 52 });
    this.txtUserOnline.anchor.copyFrom(Anchor.TOP);
    this.txtUserOnline.y = LABEL_TOP;
  }

  protected override get word(): string {
    return 'Online';
  }
}
