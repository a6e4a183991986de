/*
 * Lays a dark shade, a window of banners and a Play button over the game. `build` makes the parts
 * and starts the first banner; a timer or a dot then slides in another, and each change starts the
 * timer anew. The pending timer also marks the room as open: pressing Play clears it, fades the
 * room out, and `leave` then hides it and lets the game go on. `show` fades the room in and sets
 * the timer again.
 */
import { gsap } from 'gsap';
import { Container, Graphics, Sprite, Text, Texture } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { WaitingRoom } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import { BtnBanner } from './BtnBanner.ts';

/**
 * Adds only a type to the configuration; the value itself must be there before the first banner
 * changes.
 */
declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds in which one banner takes the place of another. */
    ListTextWaitingRoom: { timeTween: number };
  }
}

/** An animated demonstration of one of the game's features. */
export interface Banner extends Container {
  /** Starts the demonstration from its beginning. */
  play(): void;
  /**
   * Called for a banner that has slid out, and for all of them at the start and on leaving, so it
   * must also work on a banner that was not playing.
   */
  rest(): void;
}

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

/**
 * The wait from one change to the next. It includes the slide, since the timer restarts when the
 * slide begins.
 */
const shownFor = 10;

/** Covers the game when it opens, with banners that take turns and a Play button. */
export abstract class WaitingRoomBase extends SlotCompo implements WaitingRoom {
  protected abstract get look(): WaitingRoomLook;
  protected abstract makeBanners(): Banner[];

  private _banners: Banner[] = [];
  private _dots: BtnBanner[] = [];
  private _disc!: Container;
  /**
   * Index of the banner in the window; during a slide, already that of the incoming one.
   */
  private _shown = 0;
  /**
   * Changes asked for during a slide are dropped, not queued.
   */
  private _isSliding = false;
  /**
   * Unset once Play is pressed, which makes further presses do nothing.
   */
  private _change?: Delay;

  protected build(): void {
    const { backdrop, window, place } = this.look;
    // White tinted to black. Being `static`, it catches presses meant for the game beneath; the
    // backdrop and banners take none, so a press on them lands here and works like Play.
    const shade = this.addChild(new Sprite({ texture: Texture.WHITE, tint: 0, alpha: 0.8, eventMode: 'static' }));
    shade.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    shade.mouseclick = () => this.onClickBtnPlay();
    this.addChild(new Sprite({ ...backdrop, eventMode: 'none' }));

    const view = this.addChild(new Container({ x: window.x, y: window.y, eventMode: 'none' }));
    // The mask is a child of the view, so its rectangle starts at 0, 0 of the window.
    view.mask = view.addChild(new Graphics().rect(0, 0, window.width, window.height).fill(0xffffff));
    this._banners = this.makeBanners();
    for (const banner of this._banners) view.addChild(banner).position.copyFrom(place);
    this.addDots();
    this.addPlayButton();
    // Comes last, because it needs the banners, the dots and the disc.
    this.showBannerFirst();
  }

  private addDots(): void {
    const { x, y, pitch, scale, ring, fill } = this.look.dots;
    this._dots = this._banners.map((_, index) => {
      const dot = this.addChild(new BtnBanner(index, ring, fill));
      dot.position.set(x + pitch * index, y);
      dot.scale.set(scale);
      dot.mouseclick = () => this.changeBanner(index);
      return dot;
    });
  }

  private addPlayButton(): void {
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
    // Puts the middle of the cap on the upper edge of the disc. With a disc 100 high, a cap 20
    // high and the middle at y = 60, the cap's lower edge is at 60 - 50 + 10 = 20, so it spans 0
    // to 20 around the disc's edge at 10. It is not a child of the disc and so does not pulse with
    // it.
    top.position.set(middle.x, middle.y - disc.height / 2 + cap.height / 2);
  }

  show(): void {
    // Also stops a fade-out in progress, whose end would otherwise hide the room again.
    gsap.killTweensOf(this);
    this.visible = true;
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.4, ease: 'none' });
    this.waitForChange();
  }

  showBannerFirst(): void {
    this._shown = 0;
    // A killed slide never reaches its `onComplete`, so the flag has to be cleared here, or no
    // banner could change any more.
    this._isSliding = false;
    this._banners.forEach((banner, index) => {
      gsap.killTweensOf(banner);
      banner.rest();
      banner.x = this.look.place.x;
      banner.visible = index === 0;
    });
    this._banners[0]?.play();
    this.markDot();
    this.waitForChange();
    gsap.killTweensOf(this._disc);
    // The pulse swings between the scale it starts from and 1.1, so it must start from 1.
    this._disc.scale.set(1);
    gsap.to(this._disc, { scaleX: 1.1, scaleY: 1.1, duration: 0.3, ease: 'none', yoyo: true, repeat: -1 });
  }

  private markDot(): void {
    this._dots.forEach((dot, index) => (dot.isShown = index === this._shown));
  }

  private waitForChange(): void {
    this._change?.kill();
    // After the last banner comes the first: of three, (2 + 1) % 3 = 0. A single banner leads back
    // to itself, which `changeBanner` ignores.
    this._change = this.after(shownFor, () => this.changeBanner((this._shown + 1) % this._banners.length));
  }

  private changeBanner(index: number): void {
    if (this._isSliding || index === this._shown) return;
    const [old, next] = [this._banners[this._shown]!, this._banners[index]!];
    this._shown = index;
    this.markDot();
    this.waitForChange();

    this._isSliding = true;
    const { place, window } = this.look;
    const slide = { duration: PreLoaderConfig.ListTextWaitingRoom.timeTween, ease: 'back.in(1.5)' };
    next.visible = true;
    // Starts just beyond the right edge. With a window 600 wide and a place at x = 20, the new
    // banner goes from 620 to 20 while the old one leaves for -620.
    next.x = window.width + place.x;
    gsap.to(old, { ...slide, x: -window.width - place.x });
    gsap.to(next, {
      ...slide,
      x: place.x,
      // The old banner stays visible until it is out of the window, and the new one plays only
      // once it stands still.
      onComplete: () => {
        this._isSliding = false;
        old.rest();
        old.visible = false;
        next.play();
      },
    });
  }

  private onClickBtnPlay(): void {
    // The room still takes presses while it fades, so a second one must not start the game twice.
    if (!this._change) return;
    slot().soundController.cue('bet');
    // Keeps the banners from changing by themselves during the fade.
    this._change.kill();
    this._change = undefined;
    gsap.killTweensOf(this);
    gsap.to(this, { alpha: 0, duration: 0.4, ease: 'none', onComplete: () => this.leave() });
  }

  /**
   * Runs when the fade is over. Alpha goes back to 1 while the room is hidden, and the pulse is
   * killed because it repeats without end. The game goes on last, with the room out of the way.
   */
  private leave(): void {
    this.visible = false;
    this.alpha = 1;
    gsap.killTweensOf(this._disc);
    for (const banner of this._banners) banner.rest();
    slot().componentController.compoGroupScrollLine.resumeTimeLineWinStep();
    this.goOn();
  }

  /** Continues a bonus game, a chain or free spins that are due. */
  protected goOn(): void {
    slot().displayController.startSpin();
  }
}
