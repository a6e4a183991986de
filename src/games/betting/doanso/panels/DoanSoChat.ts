import { gsap } from 'gsap';
import type { ChatContent } from '../../../../lobby/chat/ChatContent.ts';
import { stage } from '../../../../ui/stage.ts';
import type { ChatButtonArt } from '../../../shared/chat/GameChatPanel.ts';
import { ROOM_CHAT_LAYOUT, RoomChatPanel } from '../../../shared/chat/RoomChatPanel.ts';
import type { RoomChatArt, RoomChatLayout } from '../../../shared/chat/RoomChatPanel.ts';
import { boardPicture, buttonPictures, game } from '../game.ts';

const INPUT = { x: 0, fromBottom: 44, width: 214, height: 40, radius: 8, borderWidth: 2 };

/** The part of the input's plate in which the text shows. */
const INPUT_MASK = { x: 45, y: 6, width: 160, height: 28 };
const TOAST_MARGIN = 10;

function buttonArt(name: string): ChatButtonArt {
  const [up, hover, down] = buttonPictures(name);
  return { up, hover, down };
}

export class DoanSoChat extends RoomChatPanel {
  protected readonly art: RoomChatArt = {
    background: boardPicture('BGChatBox'),
    emotion: boardPicture('IconEmotion'),
    thumb: boardPicture('ThumbChat'),
    show: buttonArt('btnShowChat'),
    hide: buttonArt('btnHideChat'),
  };

  protected override get layout(): RoomChatLayout {
    return {
      ...ROOM_CHAT_LAYOUT,
      slideInset: 12,
      button: { x: -2, y: this.art.background.height - INPUT.fromBottom - 1 },
      input: { ...INPUT, fill: '#023d2c', border: '#80ffb0' },
      emotion: { enabled: false, y: 8, scale: 0.85 },
      view: { x: 5, width: 187, height: 490 },
      track: { x: 190, width: 10, radius: 5, fill: '#001710', border: '#44875d', borderWidth: 1 },
      toastsAboveButton: 16,
    };
  }

  protected override dress(content: ChatContent): void {
    super.dress(content);
    const { width, height } = this.art.background;
    const { txtInputBG, textInputMaskInGame } = content;
    textInputMaskInGame.position.set(txtInputBG.x + INPUT_MASK.x, txtInputBG.y + INPUT_MASK.y);
    textInputMaskInGame.setSize(INPUT_MASK.width, INPUT_MASK.height);
    // The toasts grow upwards from their place.
    this.toastChat.creatMaskInContainer(0, -height, width - TOAST_MARGIN, 2 * height);
  }

  override onClickButtonCompoChat(): void {
    game().soundController.playClickButton();
    super.onClickButtonCompoChat();
    const button = this.btnControlChat;
    if (!stage.isMobilePage || !button) return;
    const y = this.isShowChat ? this.art.background.height - button.height + 10 : this.layout.button.y;
    gsap.to(button, { y, duration: 0.2, overwrite: true });
  }
}
