import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import type { ChatContent } from '../../../lobby/chat/ChatContent.ts';
import { drawnTexture } from '../../../lobby/overlays/drawnTexture.ts';
import { GameChatPanel } from './GameChatPanel.ts';
import type { ChatButtonArt } from './GameChatPanel.ts';

export interface RoomChatArt {
  background: Texture;
  emotion: Texture;
  thumb: Texture;
  /** The button while the chat is closed, and while it is open. */
  show: ChatButtonArt;
  hide: ChatButtonArt;
}

const seconds = 0.2;
const view = { width: 190, height: 480 };
/** Above a phone's keyboard, which takes the lower half of the screen. */
const aboveKeyboard = -220;

const plate = (width: number, height: number, radius: number, face: string): (() => Texture) =>
  drawnTexture(width, height, (context) => {
    context.fillStyle = face;
    context.strokeStyle = '#e09a2a';
    context.lineWidth = 2;
    context.beginPath();
    context.roundRect(1, 1, width - 2, height - 2, radius);
    context.fill();
    context.stroke();
  });

const inputPlate = plate(200, 36, 15, '#2e1406');
const trackPlate = plate(10, view.height, 5, '#4a0a0a');

/** The chat of dice and board games: a tall panel whose button moves with it, and with emoticons. */
export abstract class RoomChatPanel extends GameChatPanel {
  protected abstract get art(): RoomChatArt;
  private readonly _sliding = new Container({ label: 'compoChatContainer' });

  protected dress(content: ChatContent): void {
    const { art, chatBox } = this;
    this.addChild(this._sliding).addChild(chatBox).position.set(0, 0);
    chatBox.visible = true;
    content.bg_mc.texture = art.background;
    this.dressInput(content, art);
    this.dressView(content, art);
    this.widthChatBox = art.background.width - 26;
    this._sliding.addChild(this.makeButton(art.show));
    this.btnControlChat.position.set(this.widthChatBox, art.background.height - this.btnControlChat.height - 5);
    // The stage lies above the panel too.
    this.outside.position.set(-this.x, -this.y);
  }

  private dressInput(content: ChatContent, art: RoomChatArt): void {
    const { txtInputBG, txtInput, textInputMaskInGame, txtPlaceHolder, btnEmotion } = content;
    txtInputBG.texture = inputPlate();
    txtInputBG.position.set(4, art.background.height - 45);
    btnEmotion.texture = art.emotion;
    btnEmotion.scale.set(0.8);
    btnEmotion.position.set(10, txtInputBG.y + 7);
    txtInput.position.set(btnEmotion.x + btnEmotion.width + 4, btnEmotion.y);
    textInputMaskInGame.position.copyFrom(txtInput.position);
    txtPlaceHolder.position.set(btnEmotion.x + btnEmotion.width + 15, txtInputBG.y + 10);
  }

  private dressView({ scrollChatContent }: ChatContent, { thumb }: RoomChatArt): void {
    scrollChatContent.position.set(10, 5);
    scrollChatContent.scrollBar = new Sprite(trackPlate());
    scrollChatContent.scrollBarX = 177;
    scrollChatContent._cursor = new Sprite({ texture: thumb, x: 2 });
    scrollChatContent.maskContent = { x: 0, y: 0, ...view };
    scrollChatContent.movieCursorToEnd();
  }

  protected closeNow(): void {
    this._sliding.x = -this.widthChatBox;
    this.onClosed();
  }

  protected slide(onSlid: () => void): void {
    const { show, hide } = this.art;
    this.showButton(this.isShowChat ? hide : show);
    gsap.to(this._sliding, {
      x: this.isShowChat ? 0 : -this.widthChatBox,
      y: 0,
      duration: seconds,
      ease: 'none',
      overwrite: true,
      onComplete: onSlid,
    });
  }

  protected override onClosed(): void {
    this.content.visible = false;
  }

  private showButton({ up, hover, down }: ChatButtonArt): void {
    const { upSprite, hoverSprite, downSprite } = this.btnControlChat;
    [upSprite.texture, hoverSprite.texture, downSprite.texture] = [up, hover, down];
  }

  /** Whoever opens the chat by key goes on playing beside it. */
  override onOpenCompoChat(event: Parameters<GameChatPanel['onOpenCompoChat']>[0]): void {
    if (this.isShowChat) return;
    super.onOpenCompoChat(event);
    this.outside.visible = false;
  }

  /** The text must be seen while it is written. */
  changePositon(): void {
    if (this.isShowChat) this._sliding.y = this.content.txtInput.hasFocus ? aboveKeyboard : 0;
  }
}
