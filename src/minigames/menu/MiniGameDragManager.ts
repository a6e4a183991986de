import type { Container, FederatedPointerEvent, Point, Rectangle } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import { TAP_SLIP } from '../../ui/press/PressState.ts';
import { MiniGameDragBounds } from './MiniGameDragBounds.ts';

/** Milliseconds. A shorter press is a tap even if it has moved. */
const LONGEST_TAP = 100;

interface Press {
  bounds: MiniGameDragBounds;
  pointerId: number;
  time: number;
  pointer: Point;
  position: Point;
}

/** Runs the one drag of the button or of a game. A drag ends in no tap; a quick tap reaches its button. */
export class MiniGameDragManager {
  /** The pointer has moved since the press. */
  dragging = false;

  private _press?: Press;
  private _swallowsTap = false;

  constructor(readonly screenRenderer: Rectangle) {}

  get dragStart(): boolean {
    return this._press !== undefined;
  }

  get draggingObject(): Container | null {
    return this._press?.bounds.object ?? null;
  }

  setDraggable(object: Container): MiniGameDragBounds {
    const bounds = new MiniGameDragBounds(object, this.screenRenderer);
    object.on('pointerdown', (event) => this._onPress(bounds, event));
    object.on('globalpointermove', (event) => this._onMove(bounds, event));
    object.on('pointerup', (event) => this._onRelease(event));
    object.on('pointerupoutside', (event) => this._onRelease(event));
    // The tap is an event of its own after the release, and must be stopped on its way down to the button.
    object.on('pointertapcapture', (event) => this._swallowsTap && event.stopPropagation());
    Object.assign(object, { draggableObject: bounds });
    return bounds;
  }

  setBounding(bounds: MiniGameDragBounds, ...edges: Parameters<MiniGameDragBounds['setBounding']>): void {
    bounds.setBounding(...edges);
  }

  private get _isDrag(): boolean {
    return this._press !== undefined && this.dragging && performance.now() - this._press.time >= LONGEST_TAP;
  }

  private _onPress(bounds: MiniGameDragBounds, { pointerId, global }: FederatedPointerEvent): void {
    this._drop();
    this._swallowsTap = false;
    const position = bounds.object.position.clone();
    this._press = { bounds, pointerId, time: performance.now(), pointer: global.clone(), position };
  }

  private _onMove(bounds: MiniGameDragBounds, { pointerId, global }: FederatedPointerEvent): void {
    const press = this._press;
    if (press?.bounds !== bounds || press.pointerId !== pointerId) return;
    const { object } = bounds;
    const [dx, dy] = [global.x - press.pointer.x, global.y - press.pointer.y];
    if (!this.dragging && Math.hypot(dx, dy) < TAP_SLIP) return;
    if (!this.dragging) stopTweensOf(object, 'x,y');
    this.dragging = true;
    object.x = press.position.x + dx;
    object.y = press.position.y + dy;
    if (!this._isDrag || !object.interactiveChildren) return;
    object.interactiveChildren = false;
    // Without its children the object would no longer be hit, and the release would reach the screen beneath.
    object.hitArea = object.getLocalBounds().rectangle.clone();
  }

  private _onRelease({ pointerId }: FederatedPointerEvent): void {
    if (this._press?.pointerId !== pointerId) return;
    this._swallowsTap = this._isDrag;
    this._drop();
  }

  private _drop(): void {
    const bounds = this._press?.bounds;
    const hasMoved = this.dragging;
    this._press = undefined;
    this.dragging = false;
    if (!bounds || !hasMoved) return;
    bounds.object.interactiveChildren = bounds.childrenTakeInput;
    bounds.object.hitArea = null;
    bounds.tweenToBounding(bounds.object.getBounds());
  }
}
