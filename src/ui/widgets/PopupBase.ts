import { BitmapText, Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { isSeason, isSkin } from '../../core/skin.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { Button } from '../themed/Button.ts';
import { fontName } from './fontName.ts';
import { PopupFrame } from './PopupFrame.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Style of the titles of the shell's popups. */
    StyleHeaderPopup?: TextStyleRecord;
  }
}

/** The base of the shell's popups. It draws only the title and the close control: subclasses bring their own look. */
export class PopupBase extends PopupFrame {
  /** Decorations around the title, centred over its band. */
  bgTitle?: Container;
  /** A decoration of the season. */
  itemEvent?: Container;
  callbackOnShowComplete?: () => void;
  callbackOnHideComplete?: () => void;

  constructor(width = 0, height = 0, headerName?: string, content?: Container, owner?: PopupOwner) {
    super(width || 569, height || 467, headerName, content, owner ?? AppInfo.preLoader.popUpController);
    this.draggable = true;
  }

  initBackGround(): void {
    const { _w: width, _h: height } = this;
    this.bg ??= this.addChild(new Graphics());
    this.background ??= new Graphics();
    for (const box of [this.bg, this.background]) box.clear().rect(0, 0, width, height).paint(0, 0);
    this.bg.interactive = true;
    this.bg.addChild((this.bgPopup = this.background));
    if (this.headerName && !this.backgroundTitle) {
      this.backgroundTitle = this.bg.addChild(Graphics.Rectangle(0, 0, width - 1, PopupFrame.TITLE_HEIGHT, 0, 0));
    }
    this.draggable = true;
    this.btnClose ??= this.addChild(this.makeCloseControl());
    this._placeCloseControl();
  }

  initHeader(): void {
    this.bgTitle ??= this.addChild(new Container());
    if (!this.headerName || this.txtHeader) return;
    this.txtHeader = this.addChild(this._makeHeader(this.headerName));
    this.txtHeader.eventMode = 'none';
    this.txtHeader.y = (PopupFrame.TITLE_HEIGHT - this.txtHeader.height) / 2 + (isSkin('A') ? 25 : 0);
    this.updatePos();
    if (isSeason('LunarYear') && !isSkin('A') && this.btnClose) this.btnClose.y = -this.btnClose.height;
  }

  /** Places the close control and the title anew after the width has changed. */
  updatePos(): void {
    this._placeCloseControl();
    if (this.bgTitle) this.bgTitle.x = (this._w - this.bgTitle.width) / 2;
    if (this.txtHeader) {
      this.txtHeader.x = (this._w - this.txtHeader.width) / 2;
      if (isSeason('LunarYear') && !isSkin('A')) this.txtHeader.y = -(this.txtHeader.height / 2);
    }
  }

  /** For subclasses that add a decoration of the season before they are shown. */
  checkAddItemEvent(): void {}

  show(..._args: unknown[]): void {
    this.checkAddItemEvent();
    this.stopSlide();
    this.visible = true;
    this.interactive = true;
    this.centreBox();
    if (!this.popUpController.hasEffect) this.callbackOnShowComplete?.();
    else this.slide(-this._slideHeight, this.y, 0.5, 'expo.out', () => this.callbackOnShowComplete?.());
  }

  hide(): void {
    this.stopSlide();
    if (!this.popUpController.hasEffect) this.finishHide();
    else this.slide(this.y, -this._h, 0.5, 'back.in(0.5)', () => this.finishHide());
  }

  protected override finishHide(): void {
    super.finishHide();
    this.callbackOnHideComplete?.();
    if (isSeason('Noel') && this.itemEvent) this.itemEvent.visible = false;
  }

  override dispose(): void {
    super.dispose();
    this.background = undefined;
    this.bg = undefined;
    this.backgroundTitle = undefined;
    this.txtHeader = undefined;
  }

  protected makeCloseControl(): Container {
    const close = Button.FromTexture(texture('AtlasButton', 'btnClose'));
    close.name = 'btnClose';
    close.mouseclick = (event) => this.btnCloseClick(event);
    return close;
  }

  private get _slideHeight(): number {
    return this.bg?.height || this._h;
  }

  private _placeCloseControl(): void {
    if (!this.btnClose) return;
    this.btnClose.x = this._w - this.btnClose.width / 2;
    this.btnClose.y = -(this.btnClose.height / 2) + (isSkin('D') && !isSeason('LunarYear') ? 10 : 0);
  }

  private _makeHeader(text: string): Text | BitmapText {
    if (isSkin('C')) return bitmapHeader(text, 'PopupHeaderBCT');
    if (isSkin('D')) return bitmapHeader(text, 'PopupHeaderBCV');
    return new Text({ text, style: toTextStyle(headerStyle()) });
  }
}

function bitmapHeader(text: string, font: string): BitmapText {
  return new BitmapText({ text, style: { fontFamily: fontName(font), fontSize: 30 } });
}

function headerStyle(): TextStyleRecord {
  if (isSkin('A')) return { fontFamily: 'UTM Eremitage', fontSize: 46, fill: 0xffd800, align: 'center' };
  if (isSeason('LunarYear')) {
    return { fontFamily: fontName('AgudaBlack'), fontSize: 35, fill: 0x9f1b1b, align: 'center' };
  }
  return PreLoaderConfig.StyleHeaderPopup ?? { fontFamily: 'Arial', fontSize: 30, fill: 0xffd800, align: 'center' };
}
