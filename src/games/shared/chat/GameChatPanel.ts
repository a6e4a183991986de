import { Sprite, Texture } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { ChatPanelPort } from '../../../core/ports/games.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import type { ChatBox } from '../../../lobby/chat/ChatBox.ts';
import type { ChatContent } from '../../../lobby/chat/ChatContent.ts';
import type { ToastChat } from '../../../ui/chat/ToastChat.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { GameCompo } from '../GameCompo.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The chat in a game, with the looks of its lines by who writes them. */
    CompoChat: {
      visible: boolean;
      generalStyleNickName?: TextStyleRecord;
      generalStyleContent?: TextStyleRecord;
      myStyleNickName?: TextStyleRecord;
      myStyleContent?: TextStyleRecord;
      systemStyleNickName?: TextStyleRecord;
      systemStyleContent?: TextStyleRecord;
      toastChatStyleNickName?: TextStyleRecord;
      toastChatStyleContent?: TextStyleRecord;
    };
  }
}

export interface ChatButtonArt {
  up: Texture;
  hover: Texture;
  down: Texture;
}

/**
 * The frame that a game puts around the chat that all games share: it dresses the chat, keeps it beyond the left edge
 * and slides it in. While it is closed, new lines show as toasts.
 */
export abstract class GameChatPanel extends GameCompo implements ChatPanelPort {
  isShowChat = false;
  btnControlChat!: TextureButton;

  /** Lent by the app, which takes them away when the game is left. */
  protected chatBox!: ChatBox;
  protected toastChat!: ToastChat;
  /** How far the chat slides. */
  protected widthChatBox = 0;
  /** Catches taps beside the open chat. */
  protected outside!: Sprite;

  protected build(): void {
    const { compoPrivateChat, toastChat } = AppInfo.preLoader.globalCompoController;
    this.chatBox = compoPrivateChat;
    this.toastChat = toastChat;
    // The button stands right below them.
    toastChat.growsUp = true;
    this.outside = this.addChild(new Sprite({ texture: Texture.WHITE, alpha: 0, visible: false, label: 'outside' }));
    this.outside.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this.outside.eventMode = 'static';
    this.outside.mouseclick = () => this.onClickButtonCompoChat();
    this.dressLines();
    this.dress(this.content);
    this.closeNow();
    // Tells newcomers what the button is for.
    this.after(0.5, () => this.content.appendToastChat(messageText('txtNote'), messageText('MessageOpenChat')));
  }

  /** Lays the chat out for this game, and makes the button. */
  protected abstract dress(content: ChatContent): void;
  /** To where the chat is when the game opens. */
  protected abstract closeNow(): void;
  /** Slides the chat in or out, and calls `onSlid`. */
  protected abstract slide(onSlid: () => void): void;
  /** While the chat is closed and no longer on its way. */
  protected onClosed(): void {}

  protected get content(): ChatContent {
    return this.chatBox.mainMovie;
  }

  private dressLines(): void {
    const styles = PreLoaderConfig.CompoChat;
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
    if (this.isShowChat) this.close();
    else this.open();
  }

  /** Enter somewhere in the game. The chat's own field has dealt with its keys already. */
  onOpenCompoChat({ key, id }: KeyboardEvent & { id?: number }): void {
    if (key === 'Enter' && id === undefined) this.onClickButtonCompoChat();
  }

  private open(): void {
    this.isShowChat = true;
    this.content.visible = true;
    this.outside.visible = true;
    this.toastChat.hide();
    this.content.txtInput.focus();
    this.startSlide();
  }

  private close(): void {
    this.isShowChat = false;
    this.outside.visible = false;
    this.content.txtInput.blur();
    this.toastChat.show();
    this.startSlide();
  }

  private startSlide(): void {
    this.btnControlChat.eventMode = 'none';
    this.slide(() => {
      this.btnControlChat.eventMode = 'static';
      if (!this.isShowChat) this.onClosed();
    });
  }

  override destroy(): void {
    if (this.destroyed) return;
    for (const lent of [this.chatBox, this.toastChat] as (Container | undefined)[]) {
      if (!lent?.destroyed) lent?.removeFromParent();
    }
    super.destroy();
  }
}
