import { outerPopups } from '../../popups/outerPopups.ts';
import { PopupUserLeaveGame } from './leave/PopupUserLeaveGame.ts';

export { BanCa as Game } from './room/BanCa.ts';

outerPopups.popupUserLeaveGame = (owner) => new PopupUserLeaveGame(owner);
