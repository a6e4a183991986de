import { gsap } from 'gsap';
import { stage } from '../../../ui/stage.ts';
import { ROOM_CHAT_LAYOUT, RoomChatPanel, roomChatArt, SLIDE_SECONDS } from '../../shared/chat/RoomChatPanel.ts';
import type { RoomChatArt, RoomChatLayout } from '../../shared/chat/RoomChatPanel.ts';
import { BUTTON_ATLAS, POPUP_ATLAS } from './game.ts';

const LAYOUT: RoomChatLayout = {
  ...ROOM_CHAT_LAYOUT,
  box: { x: 0, y: 57 },
  button: { x: 0, y: 540 },
  input: { ...ROOM_CHAT_LAYOUT.input, fill: '#4a0a0a', border: '#d42c34' },
  emotion: { ...ROOM_CHAT_LAYOUT.emotion, enabled: false },
  toastsAboveButton: 80,
};
const BUTTON_MARGIN = 5;

export class TaiXiuChat extends RoomChatPanel {
  protected readonly art: RoomChatArt = roomChatArt(POPUP_ATLAS, BUTTON_ATLAS);

  protected override get layout(): RoomChatLayout {
    return LAYOUT;
  }

  /** On a phone the button of the open chat stands at the box's lower edge. */
  protected override slide(onSlid: () => void): void {
    super.slide(onSlid);
    const { btnControlChat: button } = this;
    if (!button || !stage.isMobilePage) return;
    const bottom = LAYOUT.box.y + this.art.background.height;
    const y = this.isShowChat ? bottom - button.height - BUTTON_MARGIN : LAYOUT.button.y;
    gsap.to(button, { y, duration: SLIDE_SECONDS, ease: 'none', overwrite: true });
  }
}
