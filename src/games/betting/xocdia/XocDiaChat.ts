import { roomChatArt, RoomChatPanel } from '../../shared/chat/RoomChatPanel.ts';
import type { RoomChatArt } from '../../shared/chat/RoomChatPanel.ts';
import { POPUP_ATLAS, TABLE_ATLAS } from './game.ts';

export class XocDiaChat extends RoomChatPanel {
  protected readonly art: RoomChatArt = roomChatArt(POPUP_ATLAS, TABLE_ATLAS);
}
