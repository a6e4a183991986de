import { gsap } from 'gsap';
import { Rectangle } from 'pixi.js';
import type { BitmapText, Container, FederatedEvent, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { Popup, PopupOwner } from '../../core/ports/popups.ts';
import type { Graphics } from '../extensions/Graphics.ts';
import { CompoBase } from './CompoBase.ts';

/** Something that can be pressed to close a popup. */
type CloseControl = Container & { dispose?(): void };

/** What all popups share: their parts, their order of building, and the slide in and out. */
export abstract class PopupFrame extends CompoBase implements Popup {
  static readonly TITLE_HEIGHT = 50;

  /** Size of the popup's box; the close control and decorations may stick out. */
  _w: number;
  _h: number;
  /** Without a title there is no title band. */
  headerName?: string;
  content?: Container;
  /** The controller that shows the popup and is notified when it has hidden. */
  popUpController: PopupOwner;

  /** Takes the taps on the popup's body, so that they don't reach what lies beneath. */
  bg?: Graphics;
  bgPopup?: Container;
  background?: Graphics;
  backgroundTitle?: Container;
  txtHeader?: Text | BitmapText;
  btnClose?: CloseControl;

  constructor(
    width: number,
    height: number,
    headerName: string | undefined,
    content: Container | undefined,
    owner: PopupOwner,
  ) {
    super();
    this._w = width;
    this._h = height;
    this.headerName = headerName || undefined;
    this.content = content;
    this.popUpController = owner;
  }

  override init(..._args: never[]): void {
    super.init();
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.initBackGround();
    this.initHeader();
    this.initContent();
  }

  abstract initBackGround(): void;
  abstract initHeader(): void;

  initContent(): void {
    if (!this.content) return;
    this.addChild(this.content);
    if (this.txtHeader) this.content.y = this.txtHeader.y + this.txtHeader.height + 30;
  }

  abstract show(...args: unknown[]): void;
  abstract hide(): void;

  btnCloseClick(event?: FederatedEvent): void {
    this.hide();
    event?.stopPropagation();
  }

  /** Changes the box only; `initBackGround` draws it anew. */
  updateSize(width: number, height: number): void {
    this._w = width;
    this._h = height;
  }

  updateData(_data?: unknown): void {}

  protected centreBox(): void {
    this.x = (AppInfo.appRealWidth - this._w * this.scale.x) / 2;
    this.y = (AppInfo.appRealHeight - this._h * this.scale.y) / 2;
    // Off the stage nobody could close it.
    this.dragBounding = new Rectangle(0, 0, 2 * this.x, 2 * this.y);
  }

  /** Moves the popup up or down. The last slide wins: one that is cut short reports nothing. */
  protected slide(from: number, to: number, duration: number, ease: string, onComplete?: () => void): void {
    gsap.killTweensOf(this);
    this.y = from;
    gsap.to(this, { y: to, duration, ease, onComplete });
  }

  protected stopSlide(): void {
    gsap.killTweensOf(this);
  }

  protected finishHide(): void {
    this.visible = false;
    this.interactive = false;
    this.stopDrag();
    this.popUpController.onHidePopup(this);
  }
}
