import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupHandler } from '../../core/ports/popups.ts';
import { reloadPage } from '../../core/utilities/reloadPage.ts';
import { switches } from '../../ui/SecondTap.ts';
import { keepClear } from '../../ui/widgets/keepClear.ts';
import { makeShade } from '../../ui/widgets/makeShade.ts';
import { NotifyPopup } from './NotifyPopup.ts';
import type { Notice } from './NotifyPopup.ts';
import { PopupPanel } from './PopupPanel.ts';

/** A panel of a manager: the name under which it is found again, and how it is made at first use. */
export interface PanelEntry {
  name: string;
  main: new () => PopupPanel;
}

/** Shows panels one above the other and dims what lies under the top one. Games derive theirs from it. */
export class PopupManager {
  static readonly NAME_OVERLAY = 'overlay';
  static readonly Popup_Notify: PanelEntry = { name: 'Notify', main: NotifyPopup };

  /** A place of their own: others empty the layer when they show a popup. */
  private readonly _place = new Container({ label: 'panels' });
  /** In the order in which they were last raised. */
  private readonly _listPopupActiving: PopupPanel[] = [];
  private _overlay?: Sprite;
  private _blockInteractive = false;

  constructor(readonly layerPopup: Container) {}

  /** Builds the overlay and the notice ahead of their first use. */
  init(): void {
    this._overlay ??= this._makeOverlay();
    const notice = PopupManager.Popup_Notify;
    if (!this.getPopupByInfo(notice)) this._make(notice).visible = false;
  }

  // Notices

  showPopupCannotClose(text: string): void {
    this._notify(text, { canClose: false, blocks: true });
  }

  showPopupNotifyWithBtnAgreeAndDisagree(text: string, onAgree?: PopupHandler, onDisagree?: PopupHandler): void {
    this._notify(text, { buttons: 2, onAgree, onDisagree });
  }

  showPopupWithBtnClose(text: string, onHide?: PopupHandler): void {
    this._notify(text, { onHide });
  }

  showPopupAgree(text: string, onAgree?: PopupHandler): void {
    this._notify(text, { buttons: 1, blocks: true, onAgree });
  }

  showPopupRecharge(text: string, onAgree?: PopupHandler): void {
    this._notify(text, { buttons: 1, onAgree });
  }

  /** The button loads the page anew. */
  showPopupRefresh(text: string): void {
    this._notify(text, { canClose: false, buttons: 1, blocks: true, onAgree: () => void reloadPage() });
  }

  showPopupNotifyAutoHide(text: string, seconds = 2): void {
    this._notify(text, { lasts: seconds });
  }

  // Any panel

  showPopup(entry: PanelEntry, data?: unknown): void {
    this._raise(entry).show(data);
  }

  getPopupByInfo({ name }: PanelEntry): PopupPanel | undefined {
    return (this._place.getChildByLabel(name) as PopupPanel | null) ?? undefined;
  }

  /** Without a panel all are hidden; one that isn't shown is left alone. */
  hidePopup(panel?: PopupPanel): void {
    if (!panel) return this.hideAllPopup();
    const index = this._listPopupActiving.indexOf(panel);
    if (index < 0) return;
    this._listPopupActiving.splice(index, 1);
    this.swapPopup();
    panel.hide();
  }

  hideAllPopup(): void {
    for (const panel of this._listPopupActiving.slice()) this.hidePopup(panel);
  }

  /** Puts the overlay right under the panel, by default the last one raised, so that all others are dimmed. */
  swapPopup(panel = this._listPopupActiving.at(-1)): void {
    this._overlay ??= this._makeOverlay();
    this._overlay.visible = this._listPopupActiving.length > 0;
    if (panel && this._overlay.visible) this._place.addChild(this._overlay, panel);
    // Only a notice leaves the panel below it to be seen.
    let isSeen = true;
    for (const one of this._listPopupActiving.toReversed()) {
      one.renderable = isSeen || one === panel;
      isSeen &&= one instanceof NotifyPopup;
    }
  }

  blockInteractive(block: boolean): void {
    this._blockInteractive = block;
  }

  dispose(): void {
    for (const child of this._place.children.slice()) if (child instanceof PopupPanel) child.dispose();
    this._listPopupActiving.length = 0;
    this._place.destroy({ children: true });
  }

  /** For subclasses that have another place for a new panel than the middle. */
  protected _setPosDefPopupInGame?(panel: PopupPanel): void;

  private _notify(text: string, notice: Notice): void {
    (this._raise(PopupManager.Popup_Notify) as NotifyPopup).showNotice(text, notice);
  }

  private _raise(entry: PanelEntry): PopupPanel {
    const panel = this.getPopupByInfo(entry) ?? this._make(entry);
    const index = this._listPopupActiving.indexOf(panel);
    if (index >= 0) this._listPopupActiving.splice(index, 1);
    this._listPopupActiving.push(panel);
    this.layerPopup.addChild(this._place);
    this.swapPopup();
    return panel;
  }

  private _make({ name, main: Panel }: PanelEntry): PopupPanel {
    const panel = this._place.addChild(new Panel());
    panel.label = name;
    panel.popupManager = this;
    panel.x = (AppInfo.appRealWidth - panel.popupWidth) / 2;
    panel.y = (AppInfo.appRealHeight - panel.popupHeight) / 2;
    this._setPosDefPopupInGame?.(panel);
    return panel;
  }

  private _makeOverlay(): Sprite {
    const overlay = keepClear(makeShade(0.7, PopupManager.NAME_OVERLAY));
    overlay.pointerTap(() => {
      if (!this._blockInteractive) this.hidePopup(this._listPopupActiving.at(-1));
    });
    switches.add(overlay);
    return overlay;
  }
}
