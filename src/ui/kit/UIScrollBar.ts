import { gsap } from 'gsap';
import { Point } from 'pixi.js';
import type { Container, DestroyOptions } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import type { UIScrolling } from './UIScrolling.ts';
import { UISlider } from './UISlider.ts';

export interface ScrollBarOptions {
  scrolling: UIScrolling;
  track: Container;
  handle: Container;
  vertical?: boolean;
  /** Fades the bar out while everything fits the view; on unless it is false. */
  autoHide?: boolean;
}

/** A slider whose handle follows the content of a scroll view and moves it. Owners mostly put it beside the view. */
export class UIScrollBar extends UISlider {
  readonly scrolling: UIScrolling;
  autoHide: boolean;

  private _hidden = false;
  private readonly _contentPoint = new Point();

  constructor({ scrolling, track, handle, vertical, autoHide }: ScrollBarOptions) {
    super({ track, handle, vertical, decimals: 3 });
    this.scrolling = scrolling;
    this.autoHide = autoHide !== false;
    scrolling.addChild(this);
    this.onValueChanging = () => scrolling.forcePctPosition(this.vertical ? 'y' : 'x', this._amt);
    scrolling.scrollBars.push(this);
    this.alignToContainer();
  }

  /** Places the handle where the content stands. */
  alignToContainer(): void {
    const axis = this.vertical ? 'y' : 'x';
    const room = this.scrolling.roomLeft(axis);
    const content = this.scrolling.innerContainer[axis];
    // Content exactly as large as the view has no scroll range.
    this._contentPoint[axis] = room === 0 ? 0 : (content * this.lengthOf(this.track)) / room;
    this.updatePosition(this._contentPoint, false);
    this.toggleHidden(room >= 0);
  }

  toggleHidden(hide: boolean): void {
    if (!this.autoHide || this._hidden === hide) return;
    this._hidden = hide;
    stopTweensOf(this, 'alpha');
    gsap.to(this, { alpha: hide ? 0 : 1, duration: 0.2 });
  }

  override destroy(options?: DestroyOptions): void {
    const bars = this.scrolling.scrollBars;
    if (bars.includes(this)) bars.splice(bars.indexOf(this), 1);
    super.destroy(options);
  }
}
