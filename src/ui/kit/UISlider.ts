/*
 * Turns the place of a handle on a track into a number between two bounds, and back. The shared
 * state is _amt, a fraction from 0 to 1: the value is worked out from it on reading, and update()
 * works out pixels from it. Drags of the handle and presses on the track set _amt and report
 * through the trigger methods, while setting the value calls the callbacks directly and emits no
 * event.
 */
import { gsap } from 'gsap';
import { Point } from 'pixi.js';
import type { Container, DestroyOptions, PointData } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import { Helpers } from './Helpers.ts';
import { DragEvent } from './Interaction/DragEvent.ts';
import { UIControl } from './UIControl.ts';

export interface SliderOptions {
  track: Container;
  handle: Container;
  /** Grows along the track with the handle. */
  fill?: Container;
  vertical?: boolean;
  minValue?: number;
  maxValue?: number;
  value?: number;
  decimals?: number;
  onValueChange?: (value: number) => void;
  onValueChanging?: (value: number) => void;
}

const TIME = 0.3;
const clamp01 = (value: number): number => Math.min(Math.max(value, 0), 1);

/** A track with a handle whose place gives a value. */
export class UISlider extends UIControl {
  readonly track: Container;
  readonly handle: Container;
  readonly fill?: Container;
  readonly vertical: boolean;
  decimals: number;

  /** Called with each new value after a move has ended, and while the handle moves. */
  onValueChange?: (value: number) => void;
  onValueChanging?: (value: number) => void;

  /** The handle's place from 0 to 1. */
  protected _amt = 0;
  private _minValue: number;
  private _maxValue: number;
  private _lastChange = -1;
  private _lastChanging = -1;
  private _disabled = false;
  private readonly _drags: DragEvent[];
  private readonly _trackPoint = new Point();

  /**
   * Setting the value measures the parts, rounds with decimals and calls both callbacks, so it has
   * to come after those fields are filled. The owner hears the starting value during construction.
   */
  constructor(options: SliderOptions) {
    super();
    this.track = this.addChild(options.track);
    this.fill = options.fill && this.track.addChild(options.fill);
    this.handle = this.addChild(options.handle);
    this.handle.interactButtonMode = true;
    this.vertical = options.vertical !== false;
    this._minValue = options.minValue || 0;
    this._maxValue = options.maxValue || 100;
    this.decimals = options.decimals ?? 0;
    this.onValueChange = options.onValueChange;
    this.onValueChanging = options.onValueChanging;
    this.value = options.value ?? 0;
    this._drags = [this._dragHandle(), this._pressTrack()];
  }

  /**
   * Only the result is rounded, not _amt: with bounds 0 and 100 and no decimals, a place of 0.334
   * reads as 33.
   */
  get value(): number {
    return Helpers.Round(Helpers.Lerp(this._minValue, this._maxValue, this._amt), this.decimals);
  }
  set value(value: number) {
    const range = this._maxValue - this._minValue;
    // Values beyond the bounds stop at the nearer end: 150 in 0 to 100 gives 1. Equal bounds give
    // 0, since 0 / 0 would send NaN through clamp01.
    this._amt = range === 0 ? 0 : clamp01((value - this._minValue) / range);
    this.onValueChange?.(this.value);
    this.onValueChanging?.(this.value);
    this.update();
  }

  get minValue(): number {
    return this._minValue;
  }
  set minValue(value: number) {
    this._minValue = value;
    this.update();
  }
  get maxValue(): number {
    return this._maxValue;
  }
  /**
   * The handle keeps its fraction and the value shifts: halfway from 100 to 300 is 200, and with a
   * new maximum of 500 it is 300. No callback tells of this.
   */
  set maxValue(value: number) {
    this._maxValue = value;
    this.update();
  }

  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(value: boolean) {
    if (this._disabled === value) return;
    this._disabled = value;
    this.handle.interactButtonMode = !value;
    this.track.interactive = !value;
  }

  /** Brings the handle and the fill to the place of the value. */
  update(animated = true): void {
    const place = this._range * this._amt;
    this._move(this.handle, this.vertical ? 'y' : 'x', place, animated);
    if (this.fill) this._move(this.fill, this.vertical ? 'height' : 'width', place, animated);
  }

  /** Puts the handle's middle at a point of the track. */
  updatePosition(point: PointData, animated = false): void {
    const range = this._range;
    // Half the handle is taken off to centre it on the point: with a track of 210 and a handle of
    // 10, point 55 gives 50, and 50 / 200 is 0.25.
    const place = (this.vertical ? point.y : point.x) - this.lengthOf(this.handle) / 2;
    this._amt = range === 0 ? 0 : clamp01(place / range);
    this.update(animated);
  }

  updatePositionToMouse(stagePoint: PointData, animated = false): void {
    this.updatePosition(this.track.toLocal(stagePoint, undefined, this._trackPoint), animated);
    this.triggerValueChanging();
  }

  triggerValueChange(): void {
    const { value } = this;
    this.emit('change', value);
    if (value === this._lastChange) return;
    this._lastChange = value;
    this.onValueChange?.(value);
  }

  triggerValueChanging(): void {
    const { value } = this;
    this.emit('changing', value);
    // Many places of a drag round to the same number. The event goes out for them too, but the
    // callback is spared the repeats.
    if (value === this._lastChanging) return;
    this._lastChanging = value;
    this.onValueChanging?.(value);
  }

  override destroy(options?: DestroyOptions): void {
    for (const drag of this._drags) drag.stopEvent();
    super.destroy(typeof options === 'object' ? { ...options, children: true } : options || { children: true });
  }

  protected lengthOf(part: Container): number {
    return this.vertical ? part.height : part.width;
  }

  /** How far the handle can move. */
  private get _range(): number {
    return this.lengthOf(this.track) - this.lengthOf(this.handle);
  }

  private _dragHandle(): DragEvent {
    const drag = new DragEvent(this.handle);
    let start = 0;
    let range = 0;
    // A scroll view around the slider must not move with it.
    drag.onPress = (event) => event.stopPropagation();
    drag.onDragStart = () => {
      // Offsets count from where the drag began, so its starting fraction is held: from 0.25, 20
      // pixels over a range of 200 give 0.35.
      start = this._amt;
      range = this._range;
    };
    drag.onDragMove = (_event, offset) => {
      this._amt = range === 0 ? 0 : clamp01(start + (this.vertical ? offset.y : offset.x) / range);
      this.triggerValueChanging();
      this.update(false);
    };
    drag.onDragEnd = () => this.triggerValueChange();
    return drag;
  }

  private _pressTrack(): DragEvent {
    const press = new DragEvent(this.track);
    press.onPress = (event, pressed) => {
      event.stopPropagation();
      if (pressed) this.updatePositionToMouse(event.global, true);
    };
    // A tap without any move ends here too, which gives a press on the track its final report.
    press.onDragEnd = () => this.triggerValueChange();
    return press;
  }

  private _move(part: Container, key: 'x' | 'y' | 'width' | 'height', value: number, animated: boolean): void {
    // A tween still running on this property would overwrite a direct move, as when a drag begins
    // while the handle is sliding.
    stopTweensOf(part, key);
    if (animated) gsap.to(part, { [key]: value, duration: TIME, ease: 'power2.out' });
    else part[key] = value;
  }
}
