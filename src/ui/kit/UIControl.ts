import '../extensions/display.ts';
import { Container } from 'pixi.js';

/** The base of the kit's controls. */
export class UIControl extends Container {
  /** The longest way between press and release that still is a click; 0 for any way. */
  dragThreshold = 0;
  /** Something must be laid out or drawn anew before the control is next seen. */
  protected _isDirty = true;
}
