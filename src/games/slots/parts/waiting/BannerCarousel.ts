import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    ListTextWaitingRoom: {
      /** Seconds in which one banner takes the place of another. */
      timeTween: number;
      /** Seconds from one automatic change to the next, in games that don't fix them. */
      timeAutoChange: number;
    };
  }
}

/** An animated demonstration of one of the game's features. */
export interface Banner extends Container {
  /** Starts the demonstration from its beginning. */
  play(): void;
  rest(): void;
}

export interface CarouselLook {
  /** Where the shown banner stands. */
  place: PointData;
  /** The width of the window through which the banners slide. */
  width: number;
  ease: string;
  /** Seconds from one automatic change to the next. */
  period: number;
}

/** Banners that take turns: the next one slides in from the right, and plays when it has arrived. */
export class BannerCarousel extends SlotCompo {
  indexBanner = 0;
  private _isSliding = false;
  private _change?: Delay;

  /** `onChange` is told the index of the banner that is shown or on its way in. */
  constructor(
    readonly banners: readonly Banner[],
    private readonly _look: CarouselLook,
    private readonly _onChange: (index: number) => void,
  ) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    this.addChild(...this.banners);
  }

  /** Plays the first banner, and goes on from there. */
  start(): void {
    this.stop();
    this.banners[0]?.play();
    this._waitForChange();
  }

  /** Ends the slide, the demonstrations and the automatic change, and puts the first banner back. */
  stop(): void {
    this._change?.kill();
    this._isSliding = false;
    this.banners.forEach((banner, index) => {
      gsap.killTweensOf(banner);
      banner.rest();
      banner.position.copyFrom(this._look.place);
      banner.visible = index === 0;
    });
    this._onChange((this.indexBanner = 0));
  }

  changeBanner(index: number): void {
    if (this._isSliding || index === this.indexBanner) return;
    const [old, next] = [this.banners[this.indexBanner]!, this.banners[index]!];
    this._onChange((this.indexBanner = index));
    this._waitForChange();

    const { place, width, ease } = this._look;
    const slide = { duration: PreLoaderConfig.ListTextWaitingRoom.timeTween, ease };
    const onComplete = (): void => {
      this._isSliding = old.visible = false;
      old.rest();
      next.play();
    };
    this._isSliding = next.visible = true;
    next.x = width + place.x;
    gsap.to(old, { ...slide, x: -width - place.x });
    gsap.to(next, { ...slide, x: place.x, onComplete });
  }

  private _waitForChange(): void {
    this._change?.kill();
    const next = (this.indexBanner + 1) % this.banners.length;
    if (this.banners.length > 1) this._change = this.after(this._look.period, () => this.changeBanner(next));
  }
}
