import { gsap } from 'gsap';
import { Container, Graphics, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { WaitingRoom } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { BannerCarousel } from '../../parts/waiting/BannerCarousel.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { captionStyle } from '../textStyles.ts';
import { BannerFirst } from './BannerFirst.ts';
import { BannerSecond } from './BannerSecond.ts';
import { BtnBanner } from './BtnBanner.ts';

const BACKDROP = { x: 0, y: 30, width: 1280, height: 558 };
/** Where banners are seen, and the place of a banner in it. */
const WINDOW = { x: 95, y: BACKDROP.y + 85, width: BACKDROP.width - 185, height: BACKDROP.height - 170 };
const BANNER_PLACE = { x: 27, y: 35 };
const DOTS = { x: 280, pitch: 35, lift: 27, scale: 0.5 };
const FADE = { duration: 0.4, ease: 'none' };
/** Seconds for which a banner stays. */
const timeAutoChangeBanner = 10;

const picture = (frame: string): Texture => texture(atlas.waitingRoom, frame);

/** Covers the game when it opens, with banners that take turns and a Play button. */
export class CompoWaitingRoom extends SlotCompo implements WaitingRoom {
  private _carousel!: BannerCarousel;
  private _dots: BtnBanner[] = [];
  /** The part of the Play button that pulses. */
  private _disc!: Container;
  private _isLeaving = false;

  protected build(): void {
    this.addChild(makeShade(SHADE_ALPHA, () => this.onClickBtnPlay()));
    this.addChild(new Sprite({ texture: picture('bgBannerWaiting'), ...BACKDROP, eventMode: 'none' }));
    this._addCarousel();
    this._addDots();
    this._addPlayButton();
    this.showBannerFirst();
  }

  private _addCarousel(): void {
    const { x, y, width, height } = WINDOW;
    const view = this.addChild(new Container({ x, y, eventMode: 'none' }));
    view.mask = view.addChild(new Graphics().rect(0, 0, width, height).fill(0xffffff));
    const banners = [new BannerFirst(), new BannerSecond()];
    for (const banner of banners) banner.init();
    const look = { place: BANNER_PLACE, width, ease: 'back.in(1.5)', period: timeAutoChangeBanner };
    const markDot = (shown: number): void => this._dots.forEach((dot, index) => (dot.isShown = index === shown));
    this._carousel = view.addChild(new BannerCarousel(banners, look, markDot));
    this._carousel.init();
  }

  private _addDots(): void {
    const [ring, fill] = [picture('borderBtnBanner'), picture('btnBanner')];
    this._dots = this._carousel.banners.map((_, index) => {
      const dot = this.addChild(new BtnBanner(index, ring, fill));
      dot.position.set(DOTS.x + DOTS.pitch * index, BACKDROP.height - ring.height - DOTS.lift);
      dot.scale.set(DOTS.scale);
      dot.mouseclick = () => this._carousel.changeBanner(index);
      return dot;
    });
  }

  /** The disc with the word lies on the button's plate, and the cap over the disc. */
  private _addPlayButton(): void {
    const [plate, disc, cap] = [picture('btnPlayUp'), picture('centerBtnStart'), picture('TopBtnStart')];
    const button = this.addChild(new Container({ label: 'btnPlay' }));
    button.position.set((BACKDROP.width - plate.width) / 2 + 14, BACKDROP.height - 30);
    button.interactButtonMode = true;
    button.mouseclick = () => this.onClickBtnPlay();
    button.addChild(new Sprite(plate));
    const [x, y] = [plate.width / 2 - 23, plate.height / 2];
    const style = { ...captionStyle(25), align: 'center', wordWrap: true, wordWrapWidth: 85, lineHeight: 28 } as const;
    this._disc = button.addChild(new Container({ x, y }));
    this._disc.addChild(
      new Sprite({ texture: disc, anchor: 0.5 }),
      new Text({ text: messageText('PlayNow'), style: toTextStyle(style), anchor: 0.5 }),
    );
    const top = y - disc.height / 2 + cap.height / 2;
    button.addChild(new Sprite({ texture: cap, anchor: { x: 0.5, y: 1 }, x, y: top }));
  }

  override show(): void {
    gsap.killTweensOf(this);
    this._isLeaving = false;
    this.visible = true;
    gsap.fromTo(this, { alpha: 0 }, { ...FADE, alpha: 1 });
  }

  showBannerFirst(): void {
    this._carousel.start();
    gsap.killTweensOf(this._disc);
    this._disc.scale.set(1);
    gsap.to(this._disc, { scaleX: 1.1, scaleY: 1.1, duration: 0.3, ease: 'none', yoyo: true, repeat: -1 });
  }

  onClickBtnPlay(): void {
    if (this._isLeaving) return;
    this.hide();
    game().componentController.compoGroupScrollLine.resumeTimeLineWinStep();
  }

  /** Fades out. Then a bonus game or free spins that are due go on. */
  override hide(): void {
    this._isLeaving = true;
    game().soundController.cue('playBet');
    gsap.killTweensOf(this);
    gsap.to(this, { ...FADE, alpha: 0, onComplete: () => this._leave() });
  }

  private _leave(): void {
    this.visible = false;
    this.alpha = 1;
    gsap.killTweensOf(this._disc);
    this._carousel.stop();
    game().displayController.goOnByItself();
  }
}
