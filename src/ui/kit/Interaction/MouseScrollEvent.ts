import { Point } from 'pixi.js';
import type { Container } from 'pixi.js';
import { passiveFalse } from '../Helpers.ts';

/** The mouse wheel while the pointer is over an object. */
export class MouseScrollEvent {
  bound = false;
  readonly delta = new Point();
  onMouseScroll: (event: WheelEvent, delta: Point) => void = () => {};

  constructor(
    readonly obj: Container,
    readonly preventDefault: boolean,
  ) {
    obj.interactive = true;
    this.startEvent();
  }

  startEvent(): void {
    this.obj.on('pointerover', this._onHover);
    this.obj.on('pointerout', this._onMouseOut);
  }

  stopEvent(): void {
    this._removeEventWheel();
    this.obj.off('pointerover', this._onHover);
    this.obj.off('pointerout', this._onMouseOut);
  }

  readonly _onHover = (): void => {
    if (this.bound) return;
    this.bound = true;
    // On the page, not on the scene graph: only here the page can be kept from scrolling.
    globalThis.addEventListener('wheel', this._onMouseScroll, passiveFalse);
  };

  readonly _onMouseOut = (): void => {
    this._removeEventWheel();
  };

  _removeEventWheel(): void {
    if (!this.bound) return;
    this.bound = false;
    globalThis.removeEventListener('wheel', this._onMouseScroll, passiveFalse);
  }

  readonly _onMouseScroll = (event: WheelEvent): void => {
    if (this.preventDefault) event.preventDefault();
    // A plain wheel scrolls sideways too, for views that only do that.
    this.delta.set(event.deltaX || event.deltaY, event.deltaY);
    this.onMouseScroll(event, this.delta);
  };
}
