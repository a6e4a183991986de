import type { Container, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { ChatPanelPort } from '../../../core/ports/games.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import type { ChatBox } from '../../../lobby/chat/ChatBox.ts';
import type { ChatContent } from '../../../lobby/chat/ChatContent.ts';
import type { ToastChat } from '../../../ui/chat/ToastChat.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { makeShade } from '../../../ui/widgets/makeShade.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { GameCompo } from '../GameCompo.ts';

/** Text styles of the chat's lines: a name and a text for each kind of writer, and for the toasts. */
export type ChatStyles = Partial<
  Record<`${'general' | 'my' | 'system' | 'toastChat'}Style${'NickName' | 'Content'}`, TextStyleRecord>
>;

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** `visible` is for the slots and the betting games, `enableChat` for the fish rooms. */
    CompoChat: ChatStyles & { visible: boolean; timeShowEmotion?: number; enableChat?: boolean };
  }
}

export interface ChatButtonArt {
  up: Texture;
  hover: Texture;
  down: Texture;
}

/**
 * The frame that a game puts around the chat that all games share: it styles the chat, keeps it beyond the left edge
 * and slides it in. While it is closed, new lines show as toasts.
 */
export abstract class GameChatPanel extends GameCompo implements ChatPanelPort {
  isShowChat = false;
  /** Absent in games whose control bar has the chat button. */
  btnControlChat?: TextureButton;

  /** Owned by the app, which removes them when the game is left. */
  protected chatBox!: ChatBox;
  protected toastChat!: ToastChat;
  /** How far the chat slides. */
  protected widthChatBox = 0;
  /** Catches taps beside the open chat. */
  protected outside?: Sprite;
  /** Whether a tap beside the open chat closes it. */
  protected readonly closesOnOutsideTap: boolean = true;

  protected get styles(): ChatStyles {
    return PreLoaderConfig.CompoChat ?? {};
  }

  /** Name and text of the toast that tells newcomers about the chat. */
  protected get openingNote(): [name: string, text: string] {
    return [messageText('txtNote'), messageText('MessageOpenChat')];
  }

  protected build(): void {
    const { compoPrivateChat, toastChat } = AppInfo.preLoader.globalCompoController;
    this.chatBox = compoPrivateChat;
    this.toastChat = toastChat;
    // The button stands right below them.
    toastChat.growsUp = true;
    if (this.closesOnOutsideTap) this._addOutside();
    this._dressLines();
    this.dress(this.content);
    this.setPositionDefault();
    this.after(0.5, () => this.content.appendToastChat(...this.openingNote));
  }

  private _addOutside(): void {
    this.outside = this.addChild(makeShade(0, 'outside'));
    this.outside.visible = false;
    this.outside.mouseclick = () => this.onClickButtonCompoChat();
  }

  /** Lays the chat out for this game, and makes the button if it has one. */
  protected abstract dress(content: ChatContent): void;
  /** To where the chat is when the game opens. */
  protected abstract setPositionDefault(): void;
  /** Slides the chat in or out, and calls `onSlid`. */
  protected abstract slide(onSlid: () => void): void;
  /** While the chat is closed and no longer on its way. */
  protected onClosed(): void {}

  protected get content(): ChatContent {
    return this.chatBox.mainMovie;
  }

  private _dressLines(): void {
    const { styles } = this;
    if (!styles.generalStyleContent) return;
    this.content.setStyleContentChat(
      styles.generalStyleNickName,
      styles.generalStyleContent,
      styles.myStyleNickName,
      styles.myStyleContent,
      styles.systemStyleNickName,
      styles.systemStyleContent,
    );
  }

  protected makeButton({ up, hover, down }: ChatButtonArt): TextureButton {
    this.btnControlChat = new TextureButton(up, hover, down, 'btnControlChat');
    this.btnControlChat.mouseclick = () => this.onClickButtonCompoChat();
    return this.btnControlChat;
  }

  onClickButtonCompoChat(): void {
    if (this.isShowChat) this._close();
    else this._open();
  }

  /** Enter somewhere in the game. The chat's own field has dealt with its keys already. */
  onOpenCompoChat({ key, id }: KeyboardEvent & { id?: number }): void {
    if (key === 'Enter' && id === undefined) this.onClickButtonCompoChat();
  }

  private _open(): void {
    this.isShowChat = true;
    this.content.visible = true;
    this._showOutside(true);
    this.toastChat.hide();
    this.content.txtInput.focus();
    this._startSlide();
  }

  private _close(): void {
    this.isShowChat = false;
    this._showOutside(false);
    this.content.txtInput.blur();
    this.toastChat.show();
    this._startSlide();
  }

  private _showOutside(visible: boolean): void {
    if (!this.outside) return;
    this.outside.visible = visible;
    // It covers the whole stage, wherever the panel stands.
    this.outside.position.set(-this.x, -this.y);
  }

  /** A button that moves with the chat can't be tapped on its way. */
  protected get hasMovingButton(): boolean {
    return true;
  }

  private _startSlide(): void {
    if (this.btnControlChat && this.hasMovingButton) this.btnControlChat.eventMode = 'none';
    this.slide(() => this.changeUIBtnControlChat());
  }

  /** Ends a slide. */
  changeUIBtnControlChat(): void {
    if (this.btnControlChat) this.btnControlChat.eventMode = 'static';
    if (!this.isShowChat) this.onClosed();
  }

  override destroy(): void {
    if (this.destroyed) return;
    for (const lent of [this.chatBox, this.toastChat] as (Container | undefined)[]) {
      if (!lent?.destroyed) lent?.removeFromParent();
    }
    super.destroy();
  }
}
