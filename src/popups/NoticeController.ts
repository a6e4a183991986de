import type { Popup, PopupHandler } from '../core/ports/popups.ts';
import type { PopupNotifyBase } from './notify/PopupNotifyBase.ts';
import { PopupNotifyStyle } from './notify/PopupNotifyStyle.ts';
import { PopupControllerBase } from './PopupControllerBase.ts';

/** What a game's own message box must offer to take the place of the app's. */
export type NotifyPopup = Popup &
  Pick<PopupNotifyBase, Extract<keyof PopupNotifyBase, 'showNotify' | `showPopupNotify${string}`>>;

/** The stack with its one message box: every notice is shown on top. */
export class NoticeController extends PopupControllerBase {
  private _popupNotify?: PopupNotifyStyle;

  get popupNotify(): NotifyPopup {
    return (this._popupNotify ??= this._keep(new PopupNotifyStyle(this)));
  }

  showPopupNotify(text: string, onClose?: PopupHandler, autoCloseMs?: number): void {
    this._raise(this.popupNotify).showNotify(text, onClose, autoCloseMs);
  }

  showPopupNotifyWithBtnConfirm(text: string, onConfirm?: PopupHandler, onClose?: PopupHandler): void {
    this._raise(this.popupNotify).showPopupNotifyWithBtnConfirm(text, onConfirm, onClose);
  }

  showPopupNotifyNapGold(
    text: string,
    depositAction?: PopupHandler,
    onClose?: PopupHandler,
    onExit?: PopupHandler,
    showExit?: boolean,
  ): void {
    this._raise(this.popupNotify).showPopupNotifyNapGold(text, depositAction, onClose, onExit, showExit);
  }

  showPopupNotifyUpVip(text: string, onUpgrade?: PopupHandler, onClose?: PopupHandler): void {
    this._raise(this.popupNotify).showPopupNotifyUpVip(text, onUpgrade, onClose);
  }

  showPopupNotifyCannotClose(text: string, autoCloseMs?: number): void {
    this._raise(this.popupNotify).showPopupNotifyCannotClose(text, autoCloseMs);
  }

  showPopupNotifyWithBtnAgree(text: string, onAgree?: PopupHandler, onClose?: PopupHandler): void {
    this._raise(this.popupNotify).showPopupNotifyWithBtnAgree(text, onAgree, onClose);
  }

  showPopupNotifyWithBtnRefresh(text: string): void {
    this._raise(this.popupNotify).showPopupNotifyWithBtnRefresh(text);
  }

  showPopupNotifyWithBtnAgreeAndDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree?: PopupHandler,
    onClose?: PopupHandler,
  ): void {
    this._raise(this.popupNotify).showPopupNotifyWithBtnAgreeAndDisagree(text, onAgree, onDisagree, onClose);
  }

  showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree?: PopupHandler,
    onClose?: PopupHandler,
    onAlwaysDisagree?: PopupHandler,
  ): void {
    const notice = this._raise(this.popupNotify);
    notice.showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree(text, onAgree, onDisagree, onClose, onAlwaysDisagree);
  }

  hidePopupNotify(): void {
    this.popupNotify.hide();
  }

  /** Puts a popup on the stack and gives it back, to be shown by its own operation. */
  protected _raise<P extends Popup>(popup: P): P {
    this.onShowPopup(popup);
    return popup;
  }

  /** Builds and registers a popup. It is hidden without a report, since it was never on the stack. */
  protected _keep<P extends Popup & { init(): void }>(popup: P): P {
    popup.init();
    popup.visible = false;
    this._listPopup.push(popup);
    return popup;
  }
}
