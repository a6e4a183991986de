import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';

export interface PopupConfig {
  popupBg: Texture;
  bgX: number;
  bgY: number;
  popupClsBtn: Texture;
  clsBtnX: number;
  clsBtnY: number;
  popupTitle: string;
  titleTextstyle: TextStyleRecord;
}

const TITLE_Y = 30;
const SLIDE = { duration: 0.5, ease: 'back.in(0.5)', overwrite: true };

/** A popup on a picture, with a title and a close button. It leaves upwards. */
export abstract class BauCuaPopupBase extends GameCompo {
  isShow = false;
  readonly bgPopup = this.addChild(new Container({ eventMode: 'static' }));
  private readonly _picture = new Sprite();
  private readonly _close = new Sprite({ label: 'btnClose' });
  private _title?: Text;

  constructor(private readonly _owner: PopupOwner) {
    super();
    this._close.interactButtonMode = true;
    this._close.mouseclick = () => this.hide();
  }

  initBackGround(config: PopupConfig): void {
    const { _picture: picture, _close: close } = this;
    this._title ??= makeText('', config.titleTextstyle, 0, TITLE_Y, Anchor.CENTRE);
    if (!picture.parent) this.bgPopup.addChild(picture, close, this._title);
    this.bgPopup.position.set(config.bgX, config.bgY);
    picture.texture = config.popupBg;
    Object.assign(close, { texture: config.popupClsBtn, x: config.clsBtnX, y: config.clsBtnY });
    Object.assign(this._title, { text: config.popupTitle, x: picture.width / 2 });
  }

  override show(): void {
    this.visible = this.isShow = this.interactiveChildren = true;
    this.alpha = 1;
    gsap.to(this, { ...SLIDE, y: 0 });
  }

  override hide(): void {
    if (!this.isShow) return;
    this.isShow = this.interactiveChildren = false;
    const layer = this.parent;
    this._owner.onHidePopup(this);
    // It leaves without its shade, which would take the taps that are meant for the table.
    layer?.addChild(this);
    gsap.to(this, { ...SLIDE, alpha: 0, y: -600, onComplete: () => this.removeFromParent() });
  }
}
