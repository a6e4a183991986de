import { Point } from 'pixi.js';
import type { Container, FederatedPointerEvent } from 'pixi.js';

const DOUBLE_CLICK = 210;

/** Press, release and click of one object, with hover, and with a drag threshold above which a release is no click. */
export class ClickEvent {
  readonly eventname_mousedown: string;
  readonly eventname_mouseup: string;
  readonly eventname_mouseupoutside: string;

  bound = false;
  id = 0;
  ishover = false;
  readonly mouse = new Point();
  readonly offset = new Point();
  movementX = 0;
  movementY = 0;
  /** When the last press of a double click came that hasn't clicked yet. */
  time = -Infinity;

  onPress: (event: FederatedPointerEvent, pressed: boolean) => void = () => {};
  onClick: (event: FederatedPointerEvent) => void = () => {};
  onHover: (event: FederatedPointerEvent, over: boolean) => void = () => {};
  onMove: (event: FederatedPointerEvent) => void = () => {};

  constructor(
    readonly obj: Container & { dragThreshold?: number },
    readonly hover = true,
    readonly right = false,
    readonly double = false,
  ) {
    this.eventname_mousedown = right ? 'rightdown' : 'pointerdown';
    this.eventname_mouseup = right ? 'rightup' : 'pointerup';
    this.eventname_mouseupoutside = right ? 'rightupoutside' : 'pointerupoutside';
    obj.interactive = true;
    this.startEvent();
  }

  startEvent(): void {
    this.obj.on(this.eventname_mousedown, this._onMouseDown);
    if (!this.hover) return;
    this.obj.on('pointerover', this._onMouseOver);
    this.obj.on('pointerout', this._onMouseOut);
  }

  stopEvent(): void {
    this._stopRelease();
    this.obj.off(this.eventname_mousedown, this._onMouseDown);
    this.obj.off('pointerover', this._onMouseOver);
    this.obj.off('pointerout', this._onMouseOut);
    this.obj.off('pointermove', this._onMouseMove);
  }

  readonly _onMouseDown = (event: FederatedPointerEvent): void => {
    this.mouse.copyFrom(event.global);
    this.id = event.pointerId;
    this.onPress(event, true);
    if (!this.bound) {
      this.bound = true;
      this.obj.on(this.eventname_mouseup, this._onMouseUp);
      this.obj.on(this.eventname_mouseupoutside, this._onMouseUpOutside);
    }
    if (this.double) {
      const now = performance.now();
      if (now - this.time < DOUBLE_CLICK) this.onClick(event);
      else this.time = now;
    }
    event.preventDefault();
  };

  readonly _onMouseUp = (event: FederatedPointerEvent): void => {
    if (event.pointerId !== this.id) return;
    this._mouseUpAll(event);
    const threshold = this.obj.dragThreshold;
    if (threshold) {
      this.movementX = Math.abs(this.offset.x);
      this.movementY = Math.abs(this.offset.y);
      if (Math.max(this.movementX, this.movementY) > threshold) return;
    }
    if (!this.double) this.onClick(event);
  };

  readonly _onMouseUpOutside = (event: FederatedPointerEvent): void => {
    if (event.pointerId === this.id) this._mouseUpAll(event);
  };

  _mouseUpAll(event: FederatedPointerEvent): void {
    this.offset.set(event.global.x - this.mouse.x, event.global.y - this.mouse.y);
    this._stopRelease();
    this.onPress(event, false);
  }

  readonly _onMouseOver = (event: FederatedPointerEvent): void => {
    if (this.ishover) return;
    this.ishover = true;
    this.obj.on('pointermove', this._onMouseMove);
    this.onHover(event, true);
  };

  readonly _onMouseOut = (event: FederatedPointerEvent): void => {
    if (!this.ishover) return;
    this.ishover = false;
    this.obj.off('pointermove', this._onMouseMove);
    this.onHover(event, false);
  };

  readonly _onMouseMove = (event: FederatedPointerEvent): void => {
    this.onMove(event);
  };

  private _stopRelease(): void {
    this.bound = false;
    this.obj.off(this.eventname_mouseup, this._onMouseUp);
    this.obj.off(this.eventname_mouseupoutside, this._onMouseUpOutside);
  }
}
