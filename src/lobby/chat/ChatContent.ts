import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import { oneLine } from '../../core/utilities/oneLine.ts';
import { texture } from '../../net/resources/Atlases.ts';
import type { ToastChat } from '../../ui/chat/ToastChat.ts';
import { drawnTexture } from '../../ui/drawnTexture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { ChatEmoticonTable } from './ChatEmoticonTable.ts';
import { ChatInput } from './ChatInput.ts';
import { chatPanel } from './chatPanel.ts';
import { ChatScrollPanel } from './ChatScrollPanel.ts';
import { ChatTabs } from './ChatTabs.ts';
import type { Conversation } from './Conversation.ts';
import { drawLine, LINE_X, splitLine } from './drawLine.ts';
import type { ChatStyles } from './drawLine.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Letters that fit into a line of the chat. */
    MaxCharChat: number;
  }
}

const ATLAS = 'AtlasCompoChat';
const INPUT_WIDTH = 160;
const LINE_GAP = 3;
/** Pixels of a conversation that can be read again. All lines of an evening would fill the phone. */
const KEPT_HEIGHT = 5000;
const TOAST_X = 10;

const plate = (width: number, height: number, radius: number, face: string, edge: string, line: number) =>
  drawnTexture(width, height, (context) => {
    context.fillStyle = face;
    context.strokeStyle = edge;
    context.lineWidth = line;
    context.beginPath();
    context.roundRect(line / 2, line / 2, width - line, height - line, radius);
    context.fill();
    context.stroke();
  });

const panelPlate = plate(207, 175, 10, 'rgba(24, 8, 56, 0.88)', '#b98cff', 2);
const inputPlate = plate(205, 32, 15, 'rgba(8, 2, 24, 0.9)', '#f2b53a', 2);
const barPlate = plate(10, 128, 5, 'rgba(8, 2, 24, 0.8)', '#7a4bc9', 1);

const plain: TextStyleRecord = { fontFamily: 'Arial', fontSize: 13, align: 'left', fill: 0xffffff };
const wrapped: TextStyleRecord = { ...plain, wordWrap: true, wordWrapWidth: 170 };
const named = (fill: number): TextStyleRecord => ({ ...plain, fontWeight: 'bold', fill });

/** The visible part of the chat. Each game's panel styles it and lays it out. */
export class ChatContent extends CompoBase {
  // Bottom to top
  readonly bg_mc = this.addChild(new Sprite({ texture: panelPlate(), eventMode: 'none', label: 'bg_mc' }));
  readonly txtInputBG = this.addChild(new Sprite({ texture: inputPlate(), label: 'txtInputBG' }));
  readonly chatContent = new Container({ label: 'chatContent' });
  readonly scrollChatContent = this.addChild(new ChatScrollPanel(500, 500, this.chatContent));
  readonly drag_mc = this.addChild(Graphics.Rectangle(0, 0, 185, 132, 0, 0));
  readonly txtInput = this.addChild(new ChatInput(PreLoaderConfig.MaxCharChat));
  readonly tabChat = this.addChild(new ChatTabs());
  /** Shown while there are more conversations than tabs. */
  readonly btnListNickName = this.addChild(this._makeSprite('btnListNickNameUp', 210, 141));
  readonly btnEmotion = this.addChild(this._makeSprite('IconEmotion'));
  readonly emotionTB = this.addChild(new ChatEmoticonTable());
  readonly txtPlaceHolder = this.addChild(
    new Text({
      text: messageText('MessageCloseChat'),
      style: toTextStyle({ ...wrapped, fill: 0xb2aba7 }),
      eventMode: 'none',
    }),
  );
  readonly textInputMaskInGame = this.addChild(Graphics.Rectangle(0, 0, 190, 22, 0xffffff));

  private _shownWidth = INPUT_WIDTH;
  private _styles: ChatStyles = {
    general: { name: named(0x3082de), text: wrapped },
    my: { name: named(0x3082de), text: wrapped },
    system: { name: named(0xff0000), text: wrapped },
  };

  constructor(private readonly _toastChat: ToastChat) {
    super();
    this.name = 'chatContent';
    this.scrollChatContent._cursor = this._makeSprite('Thumb');
    this.drag_mc.x = 15;
    this.drag_mc.eventMode = 'static';
    this.btnListNickName.visible = false;
    this.emotionTB.y = -32;
    this.btnEmotion.interactButtonMode = true;
    this.btnEmotion.pointerTap(() => this.txtInput.focus());
  }

  /** How much of the text can be seen while it's written. */
  get textInputWidth(): number {
    return this._shownWidth;
  }
  set textInputWidth(width: number) {
    this._shownWidth = width;
    this.txtInput.width = width;
  }

  /** Lines that are there already keep their looks. */
  setStyleContentChat(
    generalName?: TextStyleRecord,
    generalText?: TextStyleRecord,
    myName?: TextStyleRecord,
    myText?: TextStyleRecord,
    systemName?: TextStyleRecord,
    systemText?: TextStyleRecord,
  ): void {
    this._styles = {
      general: { name: generalName ?? {}, text: generalText ?? {} },
      my: { name: myName ?? {}, text: myText ?? {} },
      system: { name: systemName ?? {}, text: systemText ?? {} },
    };
  }

  /** The layout that every game begins with. */
  changeInterface(): void {
    const { scrollChatContent, txtInput, txtPlaceHolder, btnEmotion, textInputMaskInGame } = this;
    scrollChatContent.scrollBar = new Sprite(barPlate());
    scrollChatContent.scrollBarX = 185;
    scrollChatContent.scrollBarY = -3;
    scrollChatContent.position.set(10, 10);
    scrollChatContent.maskContent = { x: 0, y: 0, width: 175, height: 122 };
    this.drag_mc.visible = false;
    this.tabChat.y = 138;
    this.txtInputBG.position.set(1, 140);
    txtInput.position.set(42, 148);
    btnEmotion.position.set(7, 146);
    txtPlaceHolder.position.set(btnEmotion.x + btnEmotion.width, btnEmotion.y);
    textInputMaskInGame.position.set(txtInput.x, txtInput.y - 1);
    txtInput.mask = textInputMaskInGame;
    this.textInputWidth = INPUT_WIDTH;
  }

  /** Shows this conversation's lines from now on. */
  showContentUser(conversation: Conversation): void {
    this.chatContent.removeChildren();
    conversation.chatContent ??= new Container({ x: LINE_X });
    this.chatContent.addChild(conversation.chatContent);
    conversation.lobbyStatus = AppInfo.preLoader.screenController.isLobby();
  }

  clearContent(conversation: Conversation): void {
    for (const line of conversation.chatContent?.removeChildren() ?? []) line.destroy();
    if (conversation.chatContent) conversation.currY = conversation.chatContent.pivot.y = 0;
  }

  appendChat(conversation: Conversation): void {
    const { chatContent: list, nextLine: line, currY } = conversation;
    if (!list || !line) return;
    const { lineWidth } = this.scrollChatContent;
    const height = drawLine(list, lineWidth, currY, line, this._styles, texture(ATLAS, 'IconSystem'));
    conversation.currY += height + LINE_GAP;
    while (list.children[0]!.y < currY - KEPT_HEIGHT) list.children[0]!.destroy();
    list.pivot.y = list.children[0]!.y;
    this.appendToastChat(...splitLine(line));
  }

  /** A user has joined or left. */
  appendChatSystem(conversation: Conversation, icon: Texture): void {
    const { chatContent: list, nextLine, currY } = conversation;
    if (!list || !nextLine) return;
    const text = new Text({ text: nextLine.text, x: 20, y: currY, style: toTextStyle(plain) });
    list.addChild(text, new Sprite({ texture: icon, y: currY + 4 }));
    conversation.currY += text.height + LINE_GAP;
  }

  /** While the game's panel is closed, what is said there shows over the game. */
  appendToastChat(title: string, text: string): void {
    const { _toastChat: toastChat } = this;
    const { toastPlace: place, isShowChat: isOpen } = chatPanel() ?? {};
    if (!place || (isOpen && place.hides)) toastChat.visible = false;
    if (!place || isOpen) return;
    // The list of tables hides both.
    toastChat.visible = toastChat.containerBox.visible = true;
    toastChat.position.set(TOAST_X, place.y);
    // A long one would cover the game.
    toastChat.addToastMessage(title, oneLine(text));
  }

  private _makeSprite(frame: string, x = 0, y = 0): Sprite {
    return new Sprite({ texture: texture(ATLAS, frame), label: frame, x, y });
  }
}
