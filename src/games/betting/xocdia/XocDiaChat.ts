import { texture } from '../../../net/resources/Atlases.ts';
import type { ChatButtonArt } from '../../shared/chat/GameChatPanel.ts';
import { RoomChatPanel } from '../../shared/chat/RoomChatPanel.ts';
import type { RoomChatArt } from '../../shared/chat/RoomChatPanel.ts';
import { POPUP_ATLAS, tablePicture } from './game.ts';

const buttonArt = (name: string): ChatButtonArt => ({
  up: tablePicture(`${name}_Up`),
  hover: tablePicture(`${name}_Hover`),
  down: tablePicture(`${name}_Down`),
});

export class XocDiaChat extends RoomChatPanel {
  protected get art(): RoomChatArt {
    return {
      background: texture(POPUP_ATLAS, 'BGChatBox'),
      emotion: texture(POPUP_ATLAS, 'IconEmotion'),
      thumb: texture(POPUP_ATLAS, 'Thumb'),
      show: buttonArt('btnShowChat'),
      hide: buttonArt('btnHideChat'),
    };
  }
}
