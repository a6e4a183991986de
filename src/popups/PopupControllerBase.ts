import type { Container } from 'pixi.js';
import type { Popup, PopupOwner } from '../core/ports/popups.ts';
import { REACTION, switches } from '../ui/SecondTap.ts';
import { keepClear } from '../ui/widgets/keepClear.ts';
import { makeShade } from '../ui/widgets/makeShade.ts';

/**
 * The stack of shown popups on one layer. A shade lies right under the top popup, so that only this one
 * takes input; a tap on the shade closes it.
 */
export class PopupControllerBase implements PopupOwner {
  /** Opacity of the shade. */
  static readonly OVERLAY_POPUP = 0.5;

  readonly overlay = keepClear(makeShade(PopupControllerBase.OVERLAY_POPUP, 'overlay'));
  /** The shown popups, the top one last. */
  _listPopupShow: Popup[] = [];
  _currentPopup?: Popup;
  /** Every popup that this controller made, shown or not. */
  listPopup: Popup[] = [];

  constructor(readonly layerPopup: Container) {
    this.overlay.visible = false;
    this.overlay.mouseclick = () => this.onOverlayClick();
    switches.add(this.overlay);
    layerPopup.addChild(this.overlay);
  }

  getPopupShow(): Popup[] {
    return this.listPopup.filter((popup) => popup.visible);
  }

  /** Puts a popup on top of the stack. The caller then calls the popup's own `show`. */
  onShowPopup(popup: Popup): true {
    this.checkPopupShow(popup);
    this._listPopupShow.push(popup);
    this._currentPopup = popup;
    this.layerPopup.removeChildren();
    this.layerPopup.addChild(...this._listPopupShow);
    this.showOverlay();
    return true;
  }

  /**
   * A popup reports that it has hidden. Only this one leaves the stack: a late report, from a timer or a second
   * tap, must not take another popup away. Without a popup the top one goes.
   */
  onHidePopup(popup: Popup | undefined = this._currentPopup): void {
    if (popup) {
      this.checkPopupShow(popup);
      if (popup.parent === this.layerPopup) this.layerPopup.removeChild(popup);
    }
    this._currentPopup = this._listPopupShow.at(-1);
    this.showOverlay();
  }

  onOverlayClick(): void {
    if (!this._currentPopup?.staysOpen) this._currentPopup?.hide();
  }

  /** Lays the shade right under the top popup; without one on the layer there is no shade. */
  showOverlay(): void {
    const { layerPopup, overlay, _currentPopup: top } = this;
    layerPopup.removeChild(overlay);
    overlay.visible = top !== undefined && top.parent === layerPopup;
    layerPopup.addChildAt(overlay, top && overlay.visible ? layerPopup.getChildIndex(top) : 0);
  }

  /** A popup has come or gone by itself. The finger on its way is meant for what lay there before. */
  takeLateTaps(): void {
    const shade = this.layerPopup.addChild(makeShade(0, 'lateTaps'));
    // Not on the animations' clock, which runs late while frames are slow.
    setTimeout(() => shade.destroy(), REACTION);
  }

  /** Takes a popup off the stack, and with it those that their owner has destroyed meanwhile. */
  checkPopupShow(popup: Popup): void {
    this._listPopupShow = this._listPopupShow.filter((shown) => shown !== popup && !shown.destroyed);
  }

  /** Clears the layer at once. The popups' own hide doesn't run, nor do the callbacks that hang on it. */
  hideAllPopup(): void {
    for (const child of this.layerPopup.removeChildren()) child.visible = false;
    this._currentPopup = undefined;
    this._listPopupShow = [];
  }
}
