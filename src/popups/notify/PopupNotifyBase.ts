import { Container, Text } from 'pixi.js';
import { Timer } from '../../core/Timer.ts';
import type { PopupHandler, PopupOwner } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { PopupBase } from '../../ui/widgets/PopupBase.ts';

export type NoticeButton =
  | 'btnConfirm'
  | 'btnAgree'
  | 'btnDisagree'
  | 'btnAlwaysDisagree'
  | 'btnRefresh'
  | 'btnNapGold'
  | 'btnThoat'
  | 'btnUpdateVip';

interface Notice {
  /** The buttons to show, from left to right, each with what it does. Without a handler a button does nothing. */
  buttons?: [NoticeButton, PopupHandler | undefined][];
  /** What the close control does; without one it does nothing. */
  onClose?: PopupHandler;
  hasCloseControl?: boolean;
  autoCloseMs?: number;
}

/**
 * The app's one message box. Each notice replaces the one before with its text, buttons, handlers and time-out.
 * A handler is all that its button does: one that wants the notice closed closes it.
 */
export abstract class PopupNotifyBase extends PopupBase {
  protected _textContent?: Text;
  protected readonly _buttons = new Map<NoticeButton, Container>();
  protected readonly _timeDelayToClose = new Timer(1000, 1, null, () => this.hide());

  private readonly close: PopupHandler = () => this.hide();

  constructor(width: number, height: number, owner: PopupOwner) {
    super(width, height, listText('Popup_Notify'), new Container(), owner);
    // The app's own notices must close in time, whatever game is left meanwhile.
    this._timeDelayToClose.outlivesGames = true;
  }

  protected abstract makeButtons(): void;
  /** Places the text, the buttons and the close control of the notice that is about to be shown. */
  protected abstract layOut(buttons: Container[]): void;
  protected abstract messageStyle(): TextStyleRecord;

  override initContent(): void {
    this._textContent = new Text({ style: toTextStyle(this.messageStyle()) });
    this._textContent.eventMode = 'none';
    this.content?.addChild(this._textContent);
    if (this.content) this.addChild(this.content);
    this.makeButtons();
  }

  showNotify(text: string, onClose: PopupHandler = this.close, autoCloseMs = 0): void {
    this.present(text, { onClose, autoCloseMs });
  }

  showPopupNotifyWithBtnConfirm(text: string, onConfirm?: PopupHandler, onClose?: PopupHandler): void {
    this.present(text, { buttons: [['btnConfirm', onConfirm]], onClose });
  }

  /** The deposit button always opens the deposit dialog; callers pass their own way there, which isn't needed. */
  showPopupNotifyNapGold(
    text: string,
    _depositAction?: PopupHandler,
    onClose: PopupHandler = this.close,
    onExit?: PopupHandler,
    showExit = false,
  ): void {
    const exit: [NoticeButton, PopupHandler | undefined][] = showExit ? [['btnThoat', onExit]] : [];
    this.present(text, { buttons: [...exit, ['btnNapGold', () => this.onDeposit()]], onClose });
  }

  showPopupNotifyUpVip(text: string, onUpgrade?: PopupHandler, onClose?: PopupHandler): void {
    this.present(text, { buttons: [['btnUpdateVip', onUpgrade]], onClose });
  }

  showPopupNotifyCannotClose(text: string, autoCloseMs = -1): void {
    this.present(text, { hasCloseControl: false, autoCloseMs });
  }

  showPopupNotifyWithBtnAgree(text: string, onAgree?: PopupHandler, onClose: PopupHandler = this.close): void {
    this.present(text, { buttons: [['btnAgree', onAgree]], onClose });
  }

  showPopupNotifyWithBtnRefresh(text: string): void {
    this.present(text, { buttons: [['btnRefresh', () => this.onReload()]], hasCloseControl: false });
  }

  showPopupNotifyWithBtnAgreeAndDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree: PopupHandler = this.close,
    onClose: PopupHandler = this.close,
  ): void {
    const buttons: Notice['buttons'] = [
      ['btnAgree', onAgree],
      ['btnDisagree', onDisagree],
    ];
    this.present(text, { buttons, onClose });
  }

  /** Nothing remembers that the player never wants to be asked again: that is up to the handler. */
  showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree: PopupHandler = this.close,
    onClose?: PopupHandler,
    onAlwaysDisagree?: PopupHandler,
  ): void {
    const buttons: Notice['buttons'] = [
      ['btnAgree', onAgree],
      ['btnDisagree', onDisagree],
      ['btnAlwaysDisagree', onAlwaysDisagree],
    ];
    this.present(text, { buttons, onClose });
  }

  override hide(): void {
    this._timeDelayToClose.Stop();
    super.hide();
  }

  onReload(): void {
    globalThis.location.reload();
    this.hide();
  }

  protected abstract onDeposit(): void;

  private present(text: string, { buttons = [], onClose, hasCloseControl = true, autoCloseMs = 0 }: Notice): void {
    this._timeDelayToClose.Stop();
    if (this._textContent) this._textContent.text = StringUtils.replaceTagBR(text);
    if (this.btnClose) {
      this.btnClose.visible = hasCloseControl;
      this.btnClose.mouseclick = onClose;
    }
    for (const button of this._buttons.values()) {
      button.visible = false;
      button.mouseclick = undefined;
    }
    const shown = buttons.map(([name, handler]) => {
      const button = this._buttons.get(name)!;
      button.visible = true;
      button.mouseclick = handler;
      return button;
    });
    this.layOut(shown);
    // Some games show their notice without asking its controller; off the stack it would not be seen.
    if (!this.parent) this.popUpController.onShowPopup?.(this);
    this.show();
    if (autoCloseMs > 0) {
      this._timeDelayToClose.Interval = autoCloseMs;
      this._timeDelayToClose.Start();
    }
  }
}
