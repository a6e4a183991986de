import { NineSliceSprite, Sprite, Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../extensions/text.ts';
import { sliceBorders } from '../sliceBorders.ts';
import { titleFont } from './fontName.ts';
import { PopupBase } from './PopupBase.ts';
import { SpriteButton } from './SpriteButton.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';

/** The shell's popup with the product's ornamented frame. It stays where it is shown. */
export class StylePopupBase extends PopupBase {
  /** A bordered panel inside the frame. */
  bgBorder?: NineSliceSprite;

  constructor(width?: number, height?: number, headerName?: string, content?: Container, owner?: PopupOwner) {
    super(width, height, headerName, content, owner);
    this.draggable = false;
  }

  override initBackGround(): void {
    this.bgPopup?.destroy();
    this.backgroundTitle?.destroy();
    this.bgPopup = this.addChildAt(
      new NineSliceSprite({
        texture: texture(ATLAS, 'bgPopup'),
        ...sliceBorders(80, 125),
        width: this._w,
        height: this._h,
      }),
      0,
    );
    this.bgPopup.interactive = true;
    this.backgroundTitle = this.addChildAt(new Sprite({ texture: texture(ATLAS, 'bgTitle'), anchor: 0.5 }), 1);
    this.backgroundTitle.position.set(this._w / 2, 26);
    this.btnClose ??= this.addChild(this.makeCloseControl());
    this.btnClose.position.set(this._w - 100, 10);
  }

  override initHeader(): void {
    if (!this.headerName || this.txtHeader) return;
    const style = toTextStyle({
      ...titleFont('UTMEremitage'),
      fontSize: 35,
      fill: 0x2f0a0c,
      align: 'center',
      ...outline(0xffcd1a, 2),
      lineHeight: 40,
      padding: 5,
      dropShadow: true,
      dropShadowColor: 0xfff4d0,
      dropShadowDistance: 2,
    });
    this.txtHeader = this.addChild(new Text({ text: this.headerName, style, anchor: 0.5 }));
    this.txtHeader.eventMode = 'none';
    if (this.backgroundTitle) this.txtHeader.position.copyFrom(this.backgroundTitle.position);
  }

  override initContent(): void {}

  addBackgroundBorder(width = 780, height = 483): void {
    if (this.bgBorder) return;
    this.bgBorder = new NineSliceSprite({
      texture: texture(ATLAS, 'bgBorder'),
      ...sliceBorders(40),
      width,
      height,
    });
    this.bgBorder.position.set((this._w - width) / 2, this._h - height - 25);
    this.addChildAt(this.bgBorder, this.bgPopup ? this.getChildIndex(this.bgPopup) + 1 : 0);
  }

  override dispose(): void {
    for (const part of [this.bgPopup, this.backgroundTitle, this.bgBorder, this.btnClose, this.txtHeader]) {
      part?.destroy({ children: true });
    }
    this.bgPopup = undefined;
    this.bgBorder = undefined;
    this.btnClose = undefined;
    super.dispose();
  }

  protected override makeCloseControl(): Container {
    const close = new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose');
    close.useTween = false;
    close.useTweenDown = false;
    close.mouseclick = (event) => this.btnCloseClick(event);
    return close;
  }
}
