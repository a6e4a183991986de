import { gsap } from 'gsap';
import { Container, Graphics, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { WaitingRoom } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { BannerCarousel } from '../../parts/waiting/BannerCarousel.ts';
import type { Banner } from '../../parts/waiting/BannerCarousel.ts';
import { BtnBanner } from './BtnBanner.ts';

export type { Banner } from '../../parts/waiting/BannerCarousel.ts';

export interface WaitingRoomLook {
  /** With a size it is stretched. */
  backdrop: { texture: Texture; width?: number; height?: number } & PointData;
  /** Where banners are seen. */
  window: { x: number; y: number; width: number; height: number };
  /** A banner's place in the window. */
  place: PointData;
  dots: { ring: Texture; fill: Texture; pitch: number; scale: number } & PointData;
  /** The disc with the word lies on the plate, and the cap over it. */
  play: { plate: Texture; disc: Texture; cap: Texture; middle: PointData; style: TextStyleRecord } & PointData;
}

/** Seconds for which a banner stays. */
const timeAutoChangeBanner = 10;

/** Covers the game when it opens, with banners that take turns and a Play button. */
export abstract class WaitingRoomBase extends SlotCompo implements WaitingRoom {
  protected abstract get look(): WaitingRoomLook;
  protected abstract makeBanners(): Banner[];

  private _carousel!: BannerCarousel;
  private _dots: BtnBanner[] = [];
  private _disc!: Container;
  private _isLeaving = false;

  protected build(): void {
    const { backdrop, window, place } = this.look;
    this.addChild(makeShade(SHADE_ALPHA, () => this.onClickBtnPlay()));
    this.addChild(new Sprite({ ...backdrop, eventMode: 'none' }));

    const view = this.addChild(new Container({ x: window.x, y: window.y, eventMode: 'none' }));
    view.mask = view.addChild(new Graphics().rect(0, 0, window.width, window.height).fill(0xffffff));
    const motion = { place, width: window.width, ease: 'back.in(1.5)', period: timeAutoChangeBanner };
    this._carousel = view.addChild(new BannerCarousel(this.makeBanners(), motion, (index) => this._markDot(index)));
    this._carousel.init();
    this._addDots();
    this._addPlayButton();
    this.showBannerFirst();
  }

  private _addDots(): void {
    const { x, y, pitch, scale, ring, fill } = this.look.dots;
    this._dots = this._carousel.banners.map((_, index) => {
      const dot = this.addChild(new BtnBanner(index, ring, fill));
      dot.position.set(x + pitch * index, y);
      dot.scale.set(scale);
      dot.mouseclick = () => this._carousel.changeBanner(index);
      return dot;
    });
  }

  private _addPlayButton(): void {
    const { x, y, plate, disc, cap, middle, style } = this.look.play;
    const button = this.addChild(new Container({ label: 'btnPlay', x, y }));
    button.interactButtonMode = true;
    button.mouseclick = () => this.onClickBtnPlay();
    button.addChild(new Sprite(plate));
    this._disc = button.addChild(new Container());
    this._disc.position.copyFrom(middle);
    this._disc.addChild(new Sprite({ texture: disc, anchor: 0.5 }));
    this._disc.addChild(new Text({ text: messageText('PlayNow'), style: toTextStyle(style), anchor: 0.5 }));
    const top = button.addChild(new Sprite({ texture: cap, anchor: { x: 0.5, y: 1 } }));
    top.position.set(middle.x, middle.y - disc.height / 2 + cap.height / 2);
  }

  show(): void {
    gsap.killTweensOf(this);
    this.visible = true;
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.4, ease: 'none' });
    this._isLeaving = false;
  }

  showBannerFirst(): void {
    this._carousel.start();
    gsap.killTweensOf(this._disc);
    this._disc.scale.set(1);
    gsap.to(this._disc, { scaleX: 1.1, scaleY: 1.1, duration: 0.3, ease: 'none', yoyo: true, repeat: -1 });
  }

  private _markDot(shown: number): void {
    this._dots.forEach((dot, index) => (dot.isShown = index === shown));
  }

  onClickBtnPlay(): void {
    if (this._isLeaving) return;
    this._isLeaving = true;
    slot().soundController.cue('playBet');
    gsap.killTweensOf(this);
    gsap.to(this, { alpha: 0, duration: 0.4, ease: 'none', onComplete: () => this._leave() });
  }

  private _leave(): void {
    this.visible = false;
    this.alpha = 1;
    gsap.killTweensOf(this._disc);
    this._carousel.stop();
    slot().componentController.compoGroupScrollLine.resumeTimeLineWinStep();
    this.goOn();
  }

  /** Continues a bonus game, a chain or free spins that are due. */
  protected goOn(): void {
    slot().displayController.onUncovered();
  }
}
