import { messageText } from '../../core/texts.ts';
import { SlotPopupsBase } from '../slots/framework/SlotPopupsBase.ts';

export class JackpotPopupController extends SlotPopupsBase {
  showNoTicket(): void {
    this.showPopupNotify(messageText('MessagesConfig.NotifyNotHaveTurnJackpot'));
  }
}
