import { gsap } from 'gsap';
import { Container, Rectangle, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Timer } from '../../core/Timer.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { DragEvent } from '../../ui/kit/Interaction/DragEvent.ts';
import { TAP_SLIP } from '../../ui/press/PressState.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { makeButton } from '../makeButton.ts';
import { BannerItem } from './BannerItem.ts';
import type { BannerRecord } from './BannerItem.ts';
import { PageDots } from './PageDots.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the next banner. */
    TimeTweenBanner: number;
  }
}

const HEIGHT = 134;
const DOTS = { y: 108, height: 20 };
const PAGE_SECONDS = 0.5;
/** A shorter swipe settles back on the same page. */
const SWIPE = 50;
const AFTER_SWIPE = 100;

/** The portal's banners, one page at a time. They turn by themselves, by the arrows and by a swipe. */
export class BannerCarousel extends CompoBase {
  static readonly WIDTH_MOVE = 406;

  private readonly _strip = new Container({ label: 'strip' });
  private readonly _timer = new Timer(PreLoaderConfig.TimeTweenBanner * 1000, 1, null, () => this._turn(1));
  private readonly _total: number;
  private _dots?: PageDots;
  private _index = 0;

  constructor(records: BannerRecord[]) {
    super();
    this._isDisposed = false;
    this.label = 'bannerCarousel';
    const width = BannerCarousel.WIDTH_MOVE;
    const edges = Graphics.Rectangle(0, 0, width, HEIGHT, 0xffffff);
    const window = new Container({ children: [this._strip, edges], hitArea: new Rectangle(0, 0, width, HEIGHT) });
    window.mask = edges;
    this.addChild(window);
    this._total = records.length;
    // The first page is repeated after the last, so that the carousel loops without a jump.
    const pages = this._total > 1 ? [...records, records[0]!] : records;
    pages.forEach((record, i) => (this._strip.addChild(new BannerItem(record, width, HEIGHT)).x = i * width));
    if (this._total > 1) this._initPaging(window);
  }

  /** Plays the last move again. */
  reTweenBanner(): void {
    if (this._total > 1) this._scrollToIndex(this._index);
  }

  override dispose(): void {
    super.dispose();
    this._timer.Stop();
    gsap.killTweensOf(this._strip);
    for (const child of this.removeChildren()) child.destroy({ children: true });
  }

  private _initPaging(window: Container): void {
    const width = BannerCarousel.WIDTH_MOVE;
    const shade = Graphics.Rectangle(0, DOTS.y, width, DOTS.height, 0, 0.5);
    shade.eventMode = 'none';
    this._dots = new PageDots(this._total);
    this._dots.position.set(width / 2, DOTS.y + DOTS.height / 2);
    window.addChild(shade, this._dots);
    this.addChild(this._createArrow('_btnBack', 0, 0.8), this._createArrow('_btnNext', width, -0.8));
    this._followSwipes(window);
    this._timer.Start();
  }

  private _createArrow(name: string, x: number, scaleX: number): Sprite {
    const arrow = new Sprite({ texture: texture('AtlasLobby', 'BtnNextRoom'), anchor: 0.5, label: name });
    arrow.position.set(x, HEIGHT / 2);
    arrow.scale.set(scaleX, 0.8);
    makeButton(arrow, () => this._turn(name === '_btnNext' ? 1 : -1));
    return arrow;
  }

  private _followSwipes(window: Container): void {
    const drag = new DragEvent(window);
    drag.onPress = (_event, isPressed) => {
      if (isPressed) this._timer.Stop();
      else {
        const way = -drag.offset.x;
        this._turn(way > SWIPE ? 1 : way < -SWIPE ? -1 : 0);
        setTimeout(() => (this._strip.interactiveChildren = true), AFTER_SWIPE);
      }
    };
    drag.onDragMove = (_event, { x }) => {
      if (Math.abs(x) >= TAP_SLIP) this._strip.interactiveChildren = false;
    };
  }

  private _turn(pages: number): void {
    if (this.destroyed) return;
    this._timer.Start(true);
    if (gsap.isTweening(this._strip)) return;
    this._scrollToIndex(this._index + pages);
  }

  private _scrollToIndex(index: number): void {
    const width = BannerCarousel.WIDTH_MOVE;
    this._timer.Start();
    this._index = index;
    if (index < 0) {
      this._index = this._total - 1;
      this._strip.x = -this._total * width;
    }
    this._dots?.updateIndex(this._index);
    this.interactiveChildren = this._strip.x === -this._index * width;
    gsap.to(this._strip, {
      x: -this._index * width,
      duration: PAGE_SECONDS,
      ease: 'none',
      overwrite: true,
      onComplete: () => {
        this.interactiveChildren = true;
        if (this._index < this._total) return;
        this._index = 0;
        this._strip.x = 0;
      },
    });
  }
}
