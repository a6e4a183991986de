import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { outerPopups } from '../outerPopups.ts';
import { PopupBetDialog } from './PopupBetDialog.ts';
import { PopupFriends } from './PopupFriends.ts';
import { PopupMatchResult } from './PopupMatchResult.ts';
import { PopupMatchScore } from './PopupMatchScore.ts';
import { PopupMenuAvatar } from './PopupMenuAvatar.ts';
import { PopupReceiveInviteJoinBoard } from './PopupReceiveInviteJoinBoard.ts';
import { PopupStandUp } from './PopupStandUp.ts';
import { PopupSupportMiniGame } from './PopupSupportMiniGame.ts';

/** The popups of table games. These games import them, so that the lobby opens without them. */
const tablePopups = {
  popupMenuAvatar: (owner: PopUpControllerPort) => new PopupMenuAvatar(owner),
  popupBetDialog: (owner: PopUpControllerPort) => new PopupBetDialog(owner),
  popupMatchResult: (owner: PopUpControllerPort) => new PopupMatchResult(owner),
  popupMatchScore: (owner: PopUpControllerPort) => new PopupMatchScore(owner),
  popupStandUp: (owner: PopUpControllerPort) => new PopupStandUp(owner),
  popupFriends: (owner: PopUpControllerPort) => new PopupFriends(owner),
  popupReceiveInviteJoinBoard: (owner: PopUpControllerPort) => new PopupReceiveInviteJoinBoard(owner),
  popupSupportMiniGame: (owner: PopUpControllerPort) => new PopupSupportMiniGame(owner),
};

export type TablePopups = typeof tablePopups;

Object.assign(outerPopups, tablePopups);
