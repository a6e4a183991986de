import { ROOM_CHAT_LAYOUT, RoomChatPanel, roomChatArt } from '../../shared/chat/RoomChatPanel.ts';
import type { RoomChatArt, RoomChatLayout } from '../../shared/chat/RoomChatPanel.ts';
import { BUTTON_ATLAS, POPUP_ATLAS } from './game.ts';

const LAYOUT: RoomChatLayout = {
  ...ROOM_CHAT_LAYOUT,
  box: { x: 0, y: 57 },
  button: { x: 0, y: 540 },
  input: { ...ROOM_CHAT_LAYOUT.input, fill: '#4a0a0a', border: '#d42c34' },
  emotion: { ...ROOM_CHAT_LAYOUT.emotion, enabled: false },
  keyboardY: -240,
};

export class TaiXiuChat extends RoomChatPanel {
  protected get art(): RoomChatArt {
    return roomChatArt(POPUP_ATLAS, BUTTON_ATLAS);
  }

  protected override get layout(): RoomChatLayout {
    return LAYOUT;
  }
}
