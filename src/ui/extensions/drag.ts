import { Graphics, Rectangle } from 'pixi.js';
import type { Container, FederatedPointerEvent, PointData } from 'pixi.js';
import { TAP_SLIP } from '../press/PressState.ts';

/** A press at least this long (ms) was a drag: its release doesn't reach the parents. */
const CLICK_THRESHOLD = 200;

export interface DragMembers {
  /** The object follows the pointer that presses it. */
  draggable: boolean;
  dragging: boolean;
  /** Keeps the object's position (not its outline) inside, in the parent's coordinates. */
  dragBounding?: Rectangle;
  /** Looks for a drop target on every move, not only on release. */
  isOverlap: boolean;
  /** The sibling under the pointer at the last release. */
  dropTarget?: Container;
  visibleDragBounding: boolean;
  startDrag(bounds?: Rectangle): void;
  stopDrag(): void;
}

interface DragState {
  enabled: boolean;
  dragging: boolean;
  isOverlap: boolean;
  bounds?: Rectangle;
  boundsView?: Graphics;
  dropTarget?: Container;
  press?: { pointerId: number; time: number; deltaX: number; deltaY: number; isTap: boolean };
}

const BOUNDS_VIEW = 'dragBounding';
const states = new WeakMap<Container, DragState>();

function stateOf(node: Container): DragState {
  let state = states.get(node);
  if (!state) {
    state = { enabled: false, dragging: false, isOverlap: false };
    states.set(node, state);
  }
  return state;
}

function onPress(this: Container, event: FederatedPointerEvent): void {
  const state = stateOf(this);
  // A second finger doesn't take over the drag. A primary pointer always may, since its release may have been missed.
  if (!this.parent || (state.dragging && state.press && !event.isPrimary)) return;
  const pointer = event.getLocalPosition(this.parent);
  state.dragging = true;
  state.dropTarget = undefined;
  state.press = {
    pointerId: event.pointerId,
    time: performance.now(),
    deltaX: this.x - pointer.x,
    deltaY: this.y - pointer.y,
    isTap: true,
  };
}

function onMove(this: Container, event: FederatedPointerEvent): void {
  const state = stateOf(this);
  const press = state.press;
  if (!state.dragging || !press || press.pointerId !== event.pointerId || !this.parent) return;
  const pointer = event.getLocalPosition(this.parent);
  let x = pointer.x + press.deltaX;
  let y = pointer.y + press.deltaY;
  press.isTap &&= Math.hypot(x - this.x, y - this.y) < TAP_SLIP;
  if (press.isTap) return;
  if (state.bounds) {
    x = Math.min(Math.max(x, state.bounds.left), state.bounds.right);
    y = Math.min(Math.max(y, state.bounds.top), state.bounds.bottom);
  }
  this.x = x;
  this.y = y;
  if (state.isOverlap) state.dropTarget = findDropTarget(this, event.global) ?? state.dropTarget;
}

function onRelease(this: Container, event: FederatedPointerEvent): void {
  const state = stateOf(this);
  const press = state.press;
  if (!press || press.pointerId !== event.pointerId) return;
  state.dragging = false;
  state.press = undefined;
  state.dropTarget = findDropTarget(this, event.global);
  if (performance.now() - press.time >= CLICK_THRESHOLD) event.stopPropagation();
}

function onReleaseOutside(this: Container, event: FederatedPointerEvent): void {
  const state = stateOf(this);
  if (state.press?.pointerId !== event.pointerId) return;
  state.dragging = false;
  state.press = undefined;
}

function findDropTarget(node: Container, point: PointData): Container | undefined {
  return node.parent?.children.findLast((sibling) => {
    if (sibling === node || !sibling.visible || sibling.label?.includes(BOUNDS_VIEW)) return false;
    const { x, y, width, height } = sibling.getBounds();
    return point.x > x && point.x < x + width && point.y > y && point.y < y + height;
  });
}

export const dragMixin: object & ThisType<Container> = {
  get draggable() {
    return states.get(this)?.enabled ?? false;
  },
  set draggable(value: boolean) {
    if (this.draggable === value) return;
    stateOf(this).enabled = value;
    const change = value ? 'on' : 'off';
    this[change]('pointerdown', onPress, this);
    this[change]('globalpointermove', onMove, this);
    this[change]('pointerup', onRelease, this);
    this[change]('pointerupoutside', onReleaseOutside, this);
  },

  get dragging() {
    return states.get(this)?.dragging ?? false;
  },
  set dragging(value: boolean) {
    stateOf(this).dragging = value;
  },
  get dragBounding() {
    return states.get(this)?.bounds;
  },
  set dragBounding(value: Rectangle | undefined) {
    stateOf(this).bounds = value;
  },
  get isOverlap() {
    return states.get(this)?.isOverlap ?? false;
  },
  set isOverlap(value: boolean) {
    stateOf(this).isOverlap = value;
  },
  get dropTarget() {
    return states.get(this)?.dropTarget;
  },
  set dropTarget(value: Container | undefined) {
    stateOf(this).dropTarget = value;
  },

  startDrag(bounds?: Rectangle) {
    this.dragBounding = bounds;
    this.dragging = true;
    this.draggable = true;
  },
  stopDrag() {
    if (!states.has(this)) return;
    this.dragBounding = undefined;
    this.dragging = false;
  },

  get visibleDragBounding() {
    return !!states.get(this)?.boundsView;
  },
  set visibleDragBounding(value: boolean) {
    const state = stateOf(this);
    if (value && !state.boundsView && state.bounds && this.parent) {
      const { x, y, width, height } = state.bounds;
      state.boundsView = new Graphics({ label: BOUNDS_VIEW }).rect(x, y, width, height).fill({ color: 0, alpha: 0.5 });
      this.parent.addChild(state.boundsView);
    } else if (!value && state.boundsView) {
      state.boundsView.destroy();
      state.boundsView = undefined;
    }
  },
};
