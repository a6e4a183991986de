import { messageText } from '../../../../core/texts.ts';
import { BettingPopupsBase } from '../../framework/BettingPopupsBase.ts';
import { DoanSoHistoryPopup } from './DoanSoHistoryPopup.ts';
import { RoomUsersPopup } from './RoomUsersPopup.ts';

/** The room's two popups. Each is made when it is first needed. */
export class DoanSoPopupController extends BettingPopupsBase {
  private _history?: DoanSoHistoryPopup;
  popupListUserInBoard_DoanSo?: RoomUsersPopup;

  get popupHistoryBetDoanSo(): DoanSoHistoryPopup {
    const title = messageText('HEADER_HISTORY');
    return (this._history ??= this._keep(new DoanSoHistoryPopup(1028, 643, title, undefined, this)));
  }

  showPopupHistoryDoanSo(): void {
    this.showPopup(this.popupHistoryBetDoanSo);
  }

  showPopupListUserInBoardDoanSo(): void {
    this.popupListUserInBoard_DoanSo ??= this._keep(
      new RoomUsersPopup(385, 525, messageText('HEADER_USER'), undefined, this),
    );
    this.popupListUserInBoard_DoanSo.excuteData();
    this.showPopup(this.popupListUserInBoard_DoanSo);
  }
}
