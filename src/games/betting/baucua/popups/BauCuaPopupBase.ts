import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { makeButton } from '../game.ts';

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

const SLIDE = { duration: 0.5, ease: 'back.in(0.5)', overwrite: true };

/** A popup on a picture, with a title and a close button. It leaves upwards. */
export abstract class BauCuaPopupBase extends GameCompo {
  isShow = false;
  readonly bgPopup = this.addChild(new Container({ eventMode: 'static' }));

  constructor(private readonly _owner: PopupOwner) {
    super();
  }

  initBackGround(config: PopupConfig): void {
    this.bgPopup.position.set(config.bgX, config.bgY);
    this.bgPopup.addChild(
      new Sprite(config.popupBg),
      makeButton(config.popupClsBtn, 'btnClose', config.clsBtnX, config.clsBtnY, () => this.hide()),
      makeText(config.popupTitle, config.titleTextstyle, config.popupBg.width / 2, 30, Anchor.CENTRE),
    );
  }

  show(): void {
    this.visible = this.isShow = true;
    this.alpha = 1;
    gsap.to(this, { ...SLIDE, y: 0 });
  }

  hide(): void {
    if (!this.isShow) return;
    this.isShow = false;
    const onComplete = (): void => {
      this.visible = false;
      this._owner.onHidePopup(this);
    };
    gsap.to(this, { ...SLIDE, alpha: 0, y: -600, onComplete });
  }
}
