import { NineSliceSprite, Rectangle, Sprite, Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { isSkin } from '../../core/skin.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { drawnTexture } from '../drawnTexture.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import { sliceBorders } from '../sliceBorders.ts';
import { PopupFrame } from './PopupFrame.ts';

const LINE = 0x662d91;
/** The golden rim lies around the box, with a shadow around it; its middle is stretched. */
const RIM = { size: 128, corner: 44, outside: 20, shadow: 16, line: 4, radius: 14 };
const GOLD = ['#fff3c4', '#f0c25a', '#b87a22'];

const rim = drawnTexture(RIM.size, RIM.size, (context) => {
  const { size, shadow, line, radius } = RIM;
  const fillBox = (inset: number): void => {
    context.beginPath();
    context.roundRect(inset, inset, size - 2 * inset, size - 2 * inset, radius + shadow - inset);
    context.fill();
  };
  const gold = context.createLinearGradient(0, shadow, 0, size - shadow);
  GOLD.forEach((color, index) => gold.addColorStop(index / (GOLD.length - 1), color));
  Object.assign(context, { fillStyle: gold, shadowColor: '#000c', shadowBlur: 2 * shadow });
  fillBox(shadow);
  Object.assign(context, { fillStyle: '#380640', shadowColor: 'transparent' });
  fillBox(shadow + line);
});

/** The base of table and game popups: a drawn frame with a title band. */
export class GamePopupBase extends PopupFrame {
  constructor(width = 755, height = 490, headerName?: string, content?: Container, owner?: PopupOwner) {
    // A game's popup controller is known as an owner of popups only here.
    const controller = owner ?? (AppInfo.gameMovie?.popupController as PopupOwner);
    super(width, height + (isSkin('D') ? 30 : 0), headerName, content, controller);
  }

  /** May run again after `updateSize`; the title band keeps its size. */
  initBackGround(): void {
    const { _w: width, _h: height } = this;
    this.bg ??= this.addChildAt(new Graphics(), 0);
    this.bg.clear().rect(0, 0, width, height).paint(0, 0);
    this.bg.interactive = true;
    this.background ??= this.bg.addChildAt(new Graphics(), 0);
    this.bgPopup = this.background;
    this._drawBackground(this.background, width, height);
    if (this.headerName && !this.backgroundTitle) this.backgroundTitle = this.bg.addChild(this._makeTitleBand());
    this.draggable = false;
    this.btnClose ??= this.addChild(this._makeCloseControl());
    this.btnClose.position.set(width - this.btnClose.width / 2, -(this.btnClose.height / 2));
  }

  initHeader(): void {
    if (!this.headerName || this.txtHeader || !this.backgroundTitle) return;
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontSize: 25,
      fill: 0xffffff,
      align: 'center',
      stroke: '#b815c7',
      strokeThickness: 2,
      lineHeight: 40,
      padding: 5,
    });
    this.txtHeader = this.addChild(new Text({ text: this.headerName, style }));
    this.txtHeader.eventMode = 'none';
    const { x, y, width } = this.backgroundTitle;
    this.txtHeader.x = x + (width - this.txtHeader.width) / 2;
    this.txtHeader.y = y + (PopupFrame.TITLE_HEIGHT - this.txtHeader.height) / 2 + 5;
  }

  show(..._args: unknown[]): void {
    this.stopSlide();
    this.visible = true;
    this.interactive = true;
    this.setToCenterScreen();
    if (this.popUpController.effectPopup) this.slide(-this._slideHeight, this.y, 0.4, 'back.in(0.5)');
    AppInfo.gameMovie?.onPopupShown?.(true);
  }

  hide(): void {
    this.stopSlide();
    AppInfo.gameMovie?.onPopupShown?.(false);
    if (!this.popUpController.effectPopup) this.finishHide();
    else this.slide(this.y, -this._slideHeight, 0.4, 'back.in(0.5)', () => this.finishHide());
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.background = undefined;
    this.bg = undefined;
    this.bgPopup = undefined;
    this.backgroundTitle = undefined;
    this.btnClose = undefined;
    this.txtHeader = undefined;
    this.content = undefined;
    this.destroy({ children: true });
  }

  private get _slideHeight(): number {
    return this.bgPopup?.height || this.height;
  }

  private _drawBackground(frame: Graphics, width: number, height: number): void {
    frame.clear();
    for (const old of frame.removeChildren()) old.destroy();
    if (isSkin('D')) {
      frame.roundRect(0, 0, width, height, 10).paint(0xa361b1, 0.8);
      frame.roundRect(10, 20, width - 20, height - 30, 10).paint(0x441750);
    } else frame.addChild(makeRim(width, height));
  }

  private _makeTitleBand(): Graphics {
    const inset = isSkin('D');
    const width = this._w - (inset ? 20 : 1);
    const band = Graphics.RoundedRectComplex(0, 0, width, PopupFrame.TITLE_HEIGHT, 10, 10, 0, 0, 0x170134, 1, 1, LINE);
    if (inset) band.position.set(9, 19);
    return band;
  }

  private _makeCloseControl(): Container {
    const close = new Sprite({ texture: texture('AtlasButtonFunny', 'Close'), label: 'btnClose' });
    close.interactButtonMode = true;
    close.mouseclick = (event) => this.btnCloseClick(event);
    return close;
  }
}

function makeRim(width: number, height: number): NineSliceSprite {
  const { corner, outside } = RIM;
  return new NineSliceSprite({
    texture: rim(),
    ...sliceBorders(corner),
    x: -outside,
    y: -outside,
    width: width + 2 * outside,
    height: height + 2 * outside,
    // The popup is as large as its box.
    boundsArea: new Rectangle(outside, outside, width, height),
  });
}
