import '../extensions/display.ts';
import { Container } from 'pixi.js';

/** The names of the events that the kit listens to and emits. */
export const EVENT_KEY = {
  POINTER_CANCEL: 'pointercancel',
  POINTER_DOWN: 'pointerdown',
  POINTER_MOVE: 'pointermove',
  POINTER_OUT: 'pointerout',
  POINTER_OVER: 'pointerover',
  POINTER_TAP: 'pointertap',
  POINTER_UP: 'pointerup',
  POINTER_UP_OUTSIDE: 'pointerupoutside',
  RIGHT_DOWN: 'rightdown',
  RIGHT_UP: 'rightup',
  RIGHT_UP_OUTSIDE: 'rightupoutside',
  DRAG_START: 'dragStart',
  DRAG_END: 'dragEnd',
  KEY_DOWN: 'keydown',
  CHANGING: 'changing',
  CHANGE: 'change',
  UPDATE_DIRECTION_SCROLLING: 'onUpdateDirection',
  STOP_SCROLLING: 'stopScrolling',
} as const;

/** The base of the kit's controls. */
export class UIControl extends Container {
  /** "x" or "y": the axis along which the control may be dragged. */
  dragRestrictAxis = '';
  /** The longest way between press and release that still is a click; 0 for any way. */
  dragThreshold = 0;
  /** Something must be laid out or drawn anew before the control is next seen. */
  protected _isDirty = true;
}
