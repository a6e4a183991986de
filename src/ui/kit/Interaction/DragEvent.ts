import { Point } from 'pixi.js';
import type { Container, FederatedPointerEvent } from 'pixi.js';

/** Follows the pointer from a press on an object to its release, wherever it goes. */
export class DragEvent {
  bound = false;
  dragging = false;
  id = 0;
  readonly start = new Point();
  readonly mouse = new Point();
  /** The way from the press to the pointer. */
  readonly offset = new Point();

  onPress: (event: FederatedPointerEvent, pressed: boolean) => void = () => {};
  onDragStart: (event: FederatedPointerEvent) => void = () => {};
  onDragMove: (event: FederatedPointerEvent, offset: Point) => void = () => {};
  onDragEnd: (event: FederatedPointerEvent) => void = () => {};

  constructor(readonly obj: Container) {
    obj.interactive = true;
    this.startEvent();
  }

  startEvent(): void {
    this.obj.on('pointerdown', this._onDragStart);
  }

  stopEvent(): void {
    this._removeEventsStage();
    this.obj.off('pointerdown', this._onDragStart);
  }

  readonly _onDragStart = (event: FederatedPointerEvent): void => {
    this.id = event.pointerId;
    this.onPress(event, true);
    if (this.bound && !event.isPrimary) {
      // A second finger takes the drag over where it is.
      this.start.set(event.global.x - this.offset.x, event.global.y - this.offset.y);
    } else {
      // Also when a drag seems to go on: an object that is taken off the stage misses its release.
      this.start.copyFrom(event.global);
      this.offset.set(0, 0);
      this.dragging = false;
      if (!this.bound) this._addEventsStage();
    }
    event.preventDefault();
  };

  readonly _onDragMove = (event: FederatedPointerEvent): void => {
    if (event.pointerId !== this.id) return;
    event.preventDefault();
    this.mouse.copyFrom(event.global);
    this.offset.set(this.mouse.x - this.start.x, this.mouse.y - this.start.y);
    if (!this.dragging) {
      this.onDragStart(event);
      this.dragging = true;
    }
    this.onDragMove(event, this.offset);
  };

  readonly _onDragEnd = (event: FederatedPointerEvent): void => {
    if (event.pointerId !== this.id || !this.bound) return;
    this._removeEventsStage();
    this.dragging = false;
    this.onDragEnd(event);
    this.onPress(event, false);
  };

  _addEventsStage(): void {
    this.bound = true;
    this.obj.on('globalpointermove', this._onDragMove);
    this.obj.on('pointerup', this._onDragEnd);
    this.obj.on('pointerupoutside', this._onDragEnd);
  }

  _removeEventsStage(): void {
    this.bound = false;
    this.obj.off('globalpointermove', this._onDragMove);
    this.obj.off('pointerup', this._onDragEnd);
    this.obj.off('pointerupoutside', this._onDragEnd);
  }
}
