import { gsap } from 'gsap';
import { Container, Rectangle, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Timer } from '../../core/Timer.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { DragEvent } from '../../ui/kit/Interaction/DragEvent.ts';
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
/** The number of pointer moves from which a press is a swipe and opens no banner. */
const SWIPE_MOVES = 4;
const AFTER_SWIPE = 100;

/** The portal's banners, one page at a time. They turn by themselves, by the arrows and by a swipe. */
export class BannerCarousel extends CompoBase {
  static readonly WIDTH_MOVE = 406;

  private readonly strip = new Container({ label: 'strip' });
  private readonly timer = new Timer(PreLoaderConfig.TimeTweenBanner * 1000, 1, null, () => this.turn(1));
  private readonly total: number;
  private dots?: PageDots;
  private index = 0;
  private moves = 0;

  constructor(records: BannerRecord[]) {
    super();
    this._isDisposed = false;
    this.label = 'bannerCarousel';
    const width = BannerCarousel.WIDTH_MOVE;
    const edges = Graphics.Rectangle(0, 0, width, HEIGHT, 0xffffff);
    const window = new Container({ children: [this.strip, edges], hitArea: new Rectangle(0, 0, width, HEIGHT) });
    window.mask = edges;
    this.addChild(window);
    this.total = records.length;
    // The first page is repeated after the last, so that the carousel loops without a jump.
    const pages = this.total > 1 ? [...records, records[0]!] : records;
    pages.forEach((record, i) => (this.strip.addChild(new BannerItem(record, width, HEIGHT)).x = i * width));
    if (this.total > 1) this.initPaging(window);
  }

  /** Leaving a game has stopped the timer, and perhaps a slide half-way. */
  reTweenBanner(): void {
    if (this.total > 1) this._scrollToIndex(this.index);
  }

  override dispose(): void {
    super.dispose();
    this.timer.Stop();
    gsap.killTweensOf(this.strip);
    for (const child of this.removeChildren()) child.destroy({ children: true });
  }

  private initPaging(window: Container): void {
    const width = BannerCarousel.WIDTH_MOVE;
    const shade = Graphics.Rectangle(0, DOTS.y, width, DOTS.height, 0, 0.5);
    shade.eventMode = 'none';
    this.dots = new PageDots(this.total);
    this.dots.position.set(width / 2, DOTS.y + DOTS.height / 2);
    window.addChild(shade, this.dots);
    this.addChild(this.createArrow('_btnBack', 0, 0.8), this.createArrow('_btnNext', width, -0.8));
    this.followSwipes(window);
    this.timer.Start();
  }

  private createArrow(name: string, x: number, scaleX: number): Sprite {
    const arrow = new Sprite({ texture: texture('AtlasLobby', 'BtnNextRoom'), anchor: 0.5, label: name });
    arrow.position.set(x, HEIGHT / 2);
    arrow.scale.set(scaleX, 0.8);
    makeButton(arrow, () => this.turn(name === '_btnNext' ? 1 : -1));
    return arrow;
  }

  private followSwipes(window: Container): void {
    const drag = new DragEvent(window);
    drag.onPress = (_event, isPressed) => {
      if (isPressed) {
        this.timer.Stop();
        this.moves = 0;
      } else {
        const way = this.moves > 0 ? -drag.offset.x : 0;
        this.turn(way > SWIPE ? 1 : way < -SWIPE ? -1 : 0);
        setTimeout(() => (this.strip.interactiveChildren = true), AFTER_SWIPE);
      }
    };
    drag.onDragMove = () => {
      if (++this.moves >= SWIPE_MOVES) this.strip.interactiveChildren = false;
    };
  }

  private turn(pages: number): void {
    if (this.destroyed) return;
    this.timer.Start(true);
    if (gsap.isTweening(this.strip)) return;
    this._scrollToIndex(this.index + pages);
  }

  private _scrollToIndex(index: number): void {
    const width = BannerCarousel.WIDTH_MOVE;
    this.timer.Start();
    this.index = index;
    if (index < 0) {
      this.index = this.total - 1;
      this.strip.x = -this.total * width;
    }
    this.dots?.updateIndex(this.index);
    this.interactiveChildren = this.strip.x === -this.index * width;
    gsap.to(this.strip, {
      x: -this.index * width,
      duration: PAGE_SECONDS,
      ease: 'none',
      overwrite: true,
      onComplete: () => {
        this.interactiveChildren = true;
        if (this.index < this.total) return;
        this.index = 0;
        this.strip.x = 0;
      },
    });
  }
}
