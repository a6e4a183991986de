import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import type { ToastPlace } from '../../../core/ports/games.ts';
import type { ChatContent } from '../../../lobby/chat/ChatContent.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../ui/drawnTexture.ts';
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

/** The pictures under their usual names: the box's in one atlas, the button's in another. */
export function roomChatArt(boxAtlas: string, buttonAtlas: string): RoomChatArt {
  const button = (name: string): ChatButtonArt => ({
    up: texture(buttonAtlas, `${name}_Up`),
    hover: texture(buttonAtlas, `${name}_Hover`),
    down: texture(buttonAtlas, `${name}_Down`),
  });
  return {
    background: texture(boxAtlas, 'BGChatBox'),
    emotion: texture(boxAtlas, 'IconEmotion'),
    thumb: texture(boxAtlas, 'Thumb'),
    show: button('btnShowChat'),
    hide: button('btnHideChat'),
  };
}

/** A rounded rectangle that the panel draws itself. */
export interface ChatPlate {
  width: number;
  height: number;
  radius: number;
  fill: string;
  border: string;
  borderWidth: number;
}

/** Places and sizes in pixels, relative to the chat box unless a field says otherwise. */
export interface RoomChatLayout {
  /** The chat box inside the sliding container. */
  box: PointData;
  /** The chat slides by the width of its background minus this. */
  slideInset: number;
  /** `x` counts from the slide distance. Without `y` the button stands 5 pixels above the bottom edge. */
  button: { x: number; y?: number };
  input: ChatPlate & { x: number; fromBottom: number };
  /** `y` counts from the top of the input plate. */
  emotion: { enabled: boolean; y: number; scale: number };
  /** The list of messages. */
  view: { x: number; width: number; height: number };
  /** The scroll bar is as high as the list. */
  track: Omit<ChatPlate, 'height'> & { x: number };
  /** How far above the button lines show while the chat is closed. */
  toastsAboveButton: number;
}

/** A room overrides `layout` and spreads this for the measures that it shares. */
export const ROOM_CHAT_LAYOUT: RoomChatLayout = {
  box: { x: 0, y: 0 },
  slideInset: 26,
  button: { x: 0 },
  input: {
    x: 4,
    fromBottom: 45,
    width: 200,
    height: 36,
    radius: 15,
    fill: '#2e1406',
    border: '#e09a2a',
    borderWidth: 2,
  },
  emotion: { enabled: true, y: 7, scale: 0.8 },
  view: { x: 0, width: 190, height: 480 },
  track: { x: 177, width: 10, radius: 5, fill: '#4a0a0a', border: '#e09a2a', borderWidth: 2 },
  toastsAboveButton: 45,
};

export const SLIDE_SECONDS = 0.2;

/** Drawn once for each look, however often a room is entered. */
const plates = new Map<string, () => Texture>();

function plateTexture(plate: ChatPlate): Texture {
  const { width, height, radius, fill, border, borderWidth } = plate;
  const key = JSON.stringify(plate);
  const draw = plates.get(key) ?? drawnPlate(width, height, { fill, edge: border, radius, line: borderWidth });
  plates.set(key, draw);
  return draw();
}

/** The chat of dice and board games: a tall panel whose button moves with it. */
export abstract class RoomChatPanel extends GameChatPanel {
  readonly compoChatContainer = new Container({ label: 'compoChatContainer' });

  protected abstract get art(): RoomChatArt;

  protected get layout(): RoomChatLayout {
    return ROOM_CHAT_LAYOUT;
  }

  get toastPlace(): ToastPlace {
    return { y: (this.btnControlChat?.y ?? 0) - this.layout.toastsAboveButton, hides: true };
  }

  protected dress(content: ChatContent): void {
    const { art, layout, chatBox, compoChatContainer } = this;
    this.addChild(compoChatContainer).addChild(chatBox).position.copyFrom(layout.box);
    chatBox.visible = true;
    if (!layout.emotion.enabled) chatBox.haveEmotion = false;
    content.bg_mc.texture = art.background;
    this._dressInput(content);
    this._dressView(content);
    this.widthChatBox = art.background.width - layout.slideInset;
    const button = compoChatContainer.addChild(this.makeButton(art.show));
    button.x = this.widthChatBox + layout.button.x;
    button.y = layout.button.y ?? art.background.height - button.height - 5;
  }

  private _dressInput({ txtInputBG, txtInput, textInputMaskInGame, txtPlaceHolder, btnEmotion }: ChatContent): void {
    const { art } = this;
    const { input, emotion } = this.layout;
    txtInputBG.texture = plateTexture(input);
    txtInputBG.position.set(input.x, art.background.height - input.fromBottom);
    btnEmotion.texture = art.emotion;
    btnEmotion.scale.set(emotion.scale);
    btnEmotion.position.set(10, txtInputBG.y + emotion.y);
    txtInput.position.set(btnEmotion.x + btnEmotion.width + 4, btnEmotion.y);
    textInputMaskInGame.position.copyFrom(txtInput.position);
    txtPlaceHolder.position.set(btnEmotion.x + btnEmotion.width + 15, txtInputBG.y + 10);
  }

  private _dressView({ scrollChatContent }: ChatContent): void {
    const { view, track } = this.layout;
    scrollChatContent.position.set(10, 5);
    scrollChatContent.scrollBar = new Sprite(plateTexture({ ...track, height: view.height }));
    scrollChatContent.scrollBarX = track.x;
    scrollChatContent._cursor = new Sprite({ texture: this.art.thumb, x: 2 });
    scrollChatContent.maskContent = { ...view, y: 0 };
    scrollChatContent.movieCursorToEnd();
  }

  protected setPositionDefault(): void {
    this.compoChatContainer.x = -this.widthChatBox;
    this.onClosed();
  }

  protected slide(onSlid: () => void): void {
    const { show, hide } = this.art;
    this._showButton(this.isShowChat ? hide : show);
    gsap.to(this.compoChatContainer, {
      x: this.isShowChat ? 0 : -this.widthChatBox,
      duration: SLIDE_SECONDS,
      ease: 'none',
      overwrite: true,
      onComplete: onSlid,
    });
  }

  protected override onClosed(): void {
    this.content.visible = false;
  }

  private _showButton({ up, hover, down }: ChatButtonArt): void {
    if (!this.btnControlChat) return;
    const { upSprite, hoverSprite, downSprite } = this.btnControlChat;
    [upSprite.texture, hoverSprite.texture, downSprite.texture] = [up, hover, down];
  }

  /** A chat opened by key leaves the table free for bets. */
  override onOpenCompoChat(event: Parameters<GameChatPanel['onOpenCompoChat']>[0]): void {
    if (this.isShowChat) return;
    super.onOpenCompoChat(event);
    if (this.outside) this.outside.visible = false;
  }
}
