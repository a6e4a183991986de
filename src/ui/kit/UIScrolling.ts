import { gsap } from 'gsap';
import { Container, Point, Rectangle, Ticker } from 'pixi.js';
import type { ContainerChild, DestroyOptions, PointData } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { TAP_SLIP } from '../press/PressState.ts';
import { DragEvent } from './Interaction/DragEvent.ts';
import { MouseScrollEvent } from './Interaction/MouseScrollEvent.ts';
import { PointerSpeed } from './Interaction/PointerSpeed.ts';
import { RowCuller } from './RowCuller.ts';
import { UIControl } from './UIControl.ts';
import type { UIScrollBar } from './UIScrollBar.ts';

export interface ScrollingOptions {
  width?: number;
  height?: number;
  scrollX?: boolean;
  scrollY?: boolean;
  dragScrolling?: boolean;
  /** 0 to 1: how far the content can be pulled past an end, and how softly it comes to rest. */
  softness?: number;
  radius?: number;
  /** Wheel factors. */
  deltaX?: number;
  deltaY?: number;
  expandMask?: number;
  expandMaskWidth?: number;
  expandMaskHeight?: number;
  /** A drag this long no longer taps what lies under the finger. */
  blockedChildren?: number;
}

type Axis = 'x' | 'y';

/** The motion was tuned in steps of this many milliseconds. */
const STEP = 1000 / 60;

/** A window through which its content is moved by dragging, by the wheel, by a scroll bar or by the owner. */
export class UIScrolling extends UIControl {
  readonly scrollX: boolean;
  readonly scrollY: boolean;
  readonly dragScrolling: boolean;
  readonly softness: number;
  readonly deltaX: number;
  readonly deltaY: number;
  readonly blockedChildren: number;

  readonly maskInnerContainer: Graphics;
  readonly innerContainer = new Container();
  /** Far edges of the content, counted from its origin. */
  readonly innerBounds = new Rectangle();
  readonly scrollBars: UIScrollBar[] = [];

  /** Exact position of the content, which itself stands on whole pixels, and where it is heading. */
  readonly Position = new Point();
  readonly targetPosition = new Point();
  /** Pixels per step. */
  readonly Speed = new Point();
  animating = false;
  /** A drag is in progress. */
  scrolling = false;

  private readonly _view = { x: 0, y: 0 };
  private readonly _edges: { x: number; y: number; radius: number };
  private readonly _containerStart = new Point();
  private readonly _drag?: DragEvent;
  private readonly _wheel: MouseScrollEvent;
  private readonly _rows: RowCuller;

  constructor(options: ScrollingOptions = {}) {
    super();
    const { width = 100, height = 100, softness = 0.5, radius = 0, expandMask = 0 } = options;
    this.scrollX = options.scrollX === true;
    this.scrollY = options.scrollY !== false;
    this.dragScrolling = options.dragScrolling !== false;
    this.softness = Math.min(Math.max(softness || 0, 0), 1);
    this.deltaX = options.deltaX || 0.2;
    this.deltaY = options.deltaY || 0.2;
    this.blockedChildren = options.blockedChildren || TAP_SLIP;

    this._edges = { x: options.expandMaskWidth ?? expandMask, y: options.expandMaskHeight ?? expandMask, radius };
    this.maskInnerContainer = this.addChild(new Graphics());
    // A masked container measures only what its mask shows, so the mask goes around the content.
    const window = this.addChild(new Container());
    window.mask = this.maskInnerContainer;
    window.addChild(this.innerContainer);
    this._rows = new RowCuller(this.innerContainer, this._view);
    this.resize(width, height);
    this.onRender = () => {
      if (this._rows.onFrame(this.animating)) this._noticeGrowth();
    };
    if (this.dragScrolling) this._drag = this._dragContent();
    this._wheel = new MouseScrollEvent(this, true);
    this._wheel.onMouseScroll = (_event, delta) =>
      this.setScrollPosition({ x: -delta.x * this.deltaX, y: -delta.y * this.deltaY });
  }

  resize(width: number, height: number): void {
    const { x, y, radius } = this._edges;
    this._view.x = width;
    this._view.y = height;
    this.maskInnerContainer
      .clear()
      .roundRect(-x, -y, width + 2 * x, height + 2 * y, radius)
      .paint(0xffffff);
    // The gaps between the rows can be dragged too.
    this.hitArea = new Rectangle(0, 0, width, height);
    this._rows.invalidate();
    this.updateScrollBars();
  }

  addChildToInner<C extends ContainerChild>(child: C): C {
    this.innerContainer.addChild(child);
    this.getInnerBounds();
    return child;
  }

  getInnerBounds(): Rectangle {
    const { x, y, width, height } = this.innerContainer.getLocalBounds();
    return Object.assign(this.innerBounds, { x, y, width: x + width, height: y + height });
  }

  /** The view's size less the content's: negative while there is something to scroll. */
  roomLeft(axis: Axis): number {
    return this._view[axis] - (axis === 'x' ? this.innerBounds.width : this.innerBounds.height);
  }

  updateScrollBars(): void {
    for (const bar of this.scrollBars) bar.alignToContainer();
  }

  /** Slides to a part of the way, from 0 to 1. */
  forcePctPosition(axis: Axis, part: number): void {
    if (axis === 'x' ? !this.scrollX : !this.scrollY) return;
    this.getInnerBounds();
    const place = Math.min(0, this.roomLeft(axis)) * part;
    this.Position[axis] = place;
    this.targetPosition[axis] = place;
    this._stopSlide();
    gsap.to(this.innerContainer, { [axis]: place, duration: 0.3, ease: 'power2.out' });
  }

  /** Brings a point of the content into view at once, and moves no more than that takes. */
  focusPosition(point: PointData): void {
    this._stopSlide();
    const { width, height } = this.getInnerBounds();
    if (this.scrollX) this._focusAxis('x', Math.min(Math.max(point.x, 0), width));
    if (this.scrollY) this._focusAxis('y', Math.min(Math.max(point.y, 0), height));
    this._followContent();
    this.updateScrollBars();
  }

  /** Starts the motion, with a speed when one is given. */
  setScrollPosition(speed?: PointData): void {
    this._stopSlide();
    if (speed) this.Speed.copyFrom(speed);
    if (this.animating) return;
    this.animating = true;
    this.getInnerBounds();
    this._followContent();
    Ticker.shared.add(this._onTick);
  }

  /** One step of the motion, which took so many milliseconds. */
  updateScrollPosition(deltaMS: number): void {
    const steps = deltaMS / STEP;
    const movedX = this.scrollX && this._updateDirection('x', steps);
    const movedY = this.scrollY && this._updateDirection('y', steps);
    if (movedX || movedY) return;
    this._stopMotion();
    this.emit('stopScrolling');
  }

  override destroy(options?: DestroyOptions): void {
    this._stopMotion();
    this._drag?.stopEvent();
    this._wheel.stopEvent();
    super.destroy(typeof options === 'object' ? { ...options, children: true } : options || { children: true });
  }

  private readonly _onTick = (ticker: Ticker): void => this.updateScrollPosition(ticker.deltaMS);

  private _stopMotion(): void {
    this.animating = false;
    Ticker.shared.remove(this._onTick);
  }

  /** Content may be added anywhere below the view; the bars show and hide with it. */
  private _noticeGrowth(): void {
    const { width, height } = this.innerBounds;
    this.getInnerBounds();
    if (this.innerBounds.width !== width || this.innerBounds.height !== height) this.updateScrollBars();
  }

  private _stopSlide(): void {
    stopTweensOf(this.innerContainer, 'x,y');
  }

  private _followContent(): void {
    this.Position.copyFrom(this.innerContainer.position);
    this.targetPosition.copyFrom(this.innerContainer.position);
  }

  private _focusAxis(axis: Axis, place: number): void {
    const seen = place + this.innerContainer[axis];
    if (seen > this._view[axis]) this.innerContainer[axis] = this._view[axis] - place;
    else if (seen < 0) this.innerContainer[axis] = -place;
  }

  /** Tells whether the axis moved. */
  private _updateDirection(axis: Axis, steps: number): boolean {
    const { Position, targetPosition, Speed, softness } = this;
    const end = Math.round(Math.min(0, this.roomLeft(axis)));
    const flies = !this.scrolling && Math.round(Speed[axis]) !== 0;
    let moved = false;

    if (flies) {
      const lost = Math.min((5 + 2.5 / Math.max(softness, 0.01)) / 60, 1);
      const left = remaining(lost, steps);
      const way = (Speed[axis] * (1 - left)) / lost;
      targetPosition[axis] = Math.min(Math.max(targetPosition[axis] + way, end), 0);
      Speed[axis] *= left;
    }
    const stands = this.innerContainer[axis];
    if (!this.scrolling && Math.round(Speed[axis]) === 0 && (stands > 0 || stands < end)) {
      const home = Position[axis] > 0 ? 0 : end;
      Position[axis] = home + (Position[axis] - home) * remaining((40 - 30 * softness) / 60, steps);
      moved = true;
    } else if (this.scrolling || flies) {
      this._moveToTarget(axis, end);
      moved = true;
    }

    this.innerContainer[axis] = Position[axis];
    this.updateScrollBars();
    this.emit('onUpdateDirection', this.innerContainer.position);
    return moved;
  }

  private _moveToTarget(axis: Axis, end: number): void {
    const { Position, Speed, softness } = this;
    const target = this.targetPosition[axis];
    // Past an end the content follows less and less.
    const pull = (way: number) => 100 * softness * (1 - Math.exp(-way / 200));
    if (target > 0) Position[axis] = pull(target);
    else if (target < end) Position[axis] = end - pull(end - target);
    else Position[axis] = target;
    if (target > 0 || target < end) Speed[axis] = 0;
  }

  private _dragContent(): DragEvent {
    const drag = new DragEvent(this);
    const speed = new PointerSpeed();
    // A finger holds what still slides. Otherwise another row would lie under it when it is lifted, and none be tapped.
    drag.onPress = (event, pressed) => {
      if (!pressed) return;
      speed.press(event);
      this._stopSlide();
      this.Speed.set(0, 0);
    };
    drag.onDragStart = (event) => {
      if (this.scrolling) return;
      this._stopSlide();
      this.scrolling = true;
      this._containerStart.copyFrom(this.innerContainer.position);
      this.Position.copyFrom(this.innerContainer.position);
      this.setScrollPosition();
      this.emit('dragStart', event);
    };
    drag.onDragMove = (event, offset) => {
      speed.move(event);
      let way = 0;
      for (const axis of ['x', 'y'] as const) {
        if (axis === 'x' ? !this.scrollX : !this.scrollY) continue;
        this.targetPosition[axis] = this._containerStart[axis] + offset[axis];
        way = Math.max(way, Math.abs(offset[axis]));
      }
      this.interactiveChildren = way < this.blockedChildren;
    };
    drag.onDragEnd = (event) => {
      if (!this.scrolling) return;
      const { x, y } = speed.release(event);
      // A tap leaves the content where it was.
      if (this.interactiveChildren) this.targetPosition.copyFrom(this._containerStart);
      else this.Speed.set(x * STEP, y * STEP);
      // The way since the last frame.
      this.updateScrollPosition(0);
      this.scrolling = false;
      this.interactiveChildren = true;
      this.emit('dragEnd', event);
    };
    return drag;
  }
}

/** Exponential decay: what is left of a value that loses the same fraction in every step. */
function remaining(lostPerStep: number, steps: number): number {
  return (1 - Math.min(lostPerStep, 1)) ** steps;
}
