import { gsap } from 'gsap';
import { Rectangle, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import type { ChatContent } from '../../../../lobby/chat/ChatContent.ts';
import { drawnTexture } from '../../../../lobby/overlays/drawnTexture.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { GameChatPanel } from '../../../shared/chat/GameChatPanel.ts';
import type { ChatButtonArt } from '../../../shared/chat/GameChatPanel.ts';

export interface SlotChatArt {
  background: Texture;
  /** The scroll bar. */
  track: Texture;
  thumb: Texture;
  button: ChatButtonArt;
  header: TextStyleRecord;
}

const seconds = 0.4;
/** Of what is being written. */
const fontSize = 15;
const input = { x: 30, fromBottom: 52, width: 165, height: 26 };
const lines = { x: 30, y: 40, width: 156, height: 180 };

const inputPlate = drawnTexture(input.width, input.height, (context) => {
  context.fillStyle = 'rgba(128, 128, 128, 0.7)';
  context.beginPath();
  context.roundRect(0, 0, input.width, input.height, 5);
  context.fill();
});

/** The chat of the slots, in a panel like that of the notices. */
export abstract class SlotChatPanel extends GameChatPanel {
  /** Where the button stands while the chat is closed, and while it is open. */
  protected readonly buttonY: { closed: number; open: number } = { closed: 250, open: 35 };
  protected abstract get art(): SlotChatArt;
  private _header?: Text;

  protected dress(content: ChatContent): void {
    const { art, chatBox, toastChat } = this;
    this.addChild(chatBox).position.set(0, 0);
    chatBox.visible = true;
    chatBox.haveEmotion = false;
    content.bg_mc.texture = art.background;
    this.dressInput(content, art.background.height - input.fromBottom);
    this.dressView(content, art);
    this._header = chatBox.addChild(new Text({ text: messageText('headerChat'), style: toTextStyle(art.header) }));
    this._header.anchor = 0.5;
    this._header.position.set(art.background.width / 2, 20);

    this.widthChatBox = art.background.width - 5;
    this.addChild(this.makeButton(art.button)).position.set(0, this.buttonY.closed);
    const { toastChatStyleNickName = {}, toastChatStyleContent = {} } = PreLoaderConfig.CompoChat;
    toastChat.setStyleContentChat(toastChatStyleNickName, toastChatStyleContent);
    toastChat.creatMaskInContainer(-20, -290, 300, 720);
    this.addChild(toastChat);
  }

  private dressInput(content: ChatContent, y: number): void {
    const { txtInputBG, txtInput, textInputMaskInGame, txtPlaceHolder, btnEmotion } = content;
    txtInputBG.texture = inputPlate();
    txtInputBG.position.set(input.x, y);
    content.textInputWidth = input.width - 3;
    btnEmotion.position.set(input.x, y + 7);
    btnEmotion.visible = false;
    txtInput.pixiText.setStyle({ fontFamily: 'Arial', fontSize, fill: 'white' });
    // Khmer letters reach far up and down.
    txtInput.height = input.height + 2;
    txtInput.position.set(input.x, y - 1);
    textInputMaskInGame.position.set(input.x + 5, y - 1);
    textInputMaskInGame.setSize(input.width - 5, input.height + 2);
    txtPlaceHolder.position.set(input.x + 8, y + 3);
    Object.assign(txtPlaceHolder.style, { fill: 'white', fontSize });
  }

  private dressView({ scrollChatContent: view }: ChatContent, { track, thumb }: SlotChatArt): void {
    view.position.set(lines.x, lines.y);
    view.scrollBar = new Sprite(track);
    view.scrollBarX = lines.width + 2;
    const cursor = new Sprite(thumb);
    // Wide enough for a finger.
    cursor.hitArea = new Rectangle(-1.5 * thumb.width, 0, 4 * thumb.width, thumb.height);
    view._cursor = cursor;
    view.maskContent = { x: 0, y: 0, width: lines.width, height: lines.height };
    view.movieCursorToEnd();
  }

  protected closeNow(): void {
    this.chatBox.position.set(-this.widthChatBox, 0);
  }

  protected slide(onSlid: () => void): void {
    const { chatBox, btnControlChat, widthChatBox, isShowChat, buttonY } = this;
    if (!btnControlChat) return;
    gsap.killTweensOf([chatBox, btnControlChat]);
    const motion = { duration: seconds, ease: 'none' };
    const overlap = isShowChat ? 8 : 0;
    gsap.to(btnControlChat, { ...motion, y: isShowChat ? buttonY.open : buttonY.closed });
    gsap.to(chatBox, {
      ...motion,
      x: isShowChat ? 0 : -widthChatBox,
      onUpdate: () => (btnControlChat.x = chatBox.x + widthChatBox - overlap),
      onComplete: onSlid,
    });
  }

  override destroy(): void {
    // The next game writes its own.
    if (this._header && !this._header.destroyed) this._header.destroy();
    super.destroy();
  }
}
