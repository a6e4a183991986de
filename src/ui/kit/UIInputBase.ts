import type { DestroyOptions, Renderer } from 'pixi.js';
import { passiveFalse } from './Helpers.ts';
import { InputManager } from './Interaction/InputManager.ts';
import type { Focusable } from './Interaction/InputManager.ts';
import { UIControl } from './UIControl.ts';

/** Names of the keys that the kit knows. */
export const KEYBOARD_KEY = {
  TAB: 'Tab',
  ARROW_LEFT: 'ArrowLeft',
  ARROW_RIGHT: 'ArrowRight',
  ARROW_UP: 'ArrowUp',
  ARROW_DOWN: 'ArrowDown',
  CONTROL: 'Control',
  META: 'Meta',
  SHIFT: 'Shift',
  ENTER: 'Enter',
  BACKSPACE: 'Backspace',
  DELETE: 'Delete',
  A: 'a',
  Z: 'z',
} as const;

/** A control that takes the keyboard when it is pressed. With a renderer, a press elsewhere takes it away again. */
export class UIInputBase extends UIControl implements Focusable {
  _tabIndex: number;
  _tabGroup?: Focusable[];
  /** Whether Tab, Arrow Up and Arrow Down lead to other controls of the group. */
  _useTab = true;
  _usePrev = true;
  _useNext = true;

  protected _focused = false;
  /** Between a press on this control and its release. */
  private _isPressed = false;

  constructor(
    tabIndex = 0,
    tabGroup: string | number = 'default',
    protected readonly renderer?: Renderer,
  ) {
    super();
    this._tabIndex = tabIndex;
    InputManager.register(this, tabGroup);
    this.interactive = true;
    this.on('pointerdown', () => {
      this.focus();
      this._isPressed = true;
    });
    this.on('pointerup', () => (this._isPressed = false));
    this.on('pointerupoutside', () => (this._isPressed = false));
  }

  get focused(): boolean {
    return this._focused;
  }

  focus(): void {
    if (this._focused) return;
    this._focused = true;
    this._bindEvents();
    InputManager.set(this);
    this.emit('focusChanged', true);
    this.emit('focus');
  }

  blur(): void {
    if (!this._focused) return;
    InputManager.clear();
    this._focused = false;
    this._clearEvents();
    this.emit('focusChanged', false);
    this.emit('blur');
  }

  keyDownEvent(event: KeyboardEvent): void {
    if (event.key === KEYBOARD_KEY.TAB && this._useTab) InputManager.fireTab();
    else if (event.key === KEYBOARD_KEY.ARROW_UP && this._usePrev) InputManager.firePrev();
    else if (event.key === KEYBOARD_KEY.ARROW_DOWN && this._useNext) InputManager.fireNext();
    else return;
    event.preventDefault();
  }

  /** A press anywhere on the stage; it comes after the one on this control. */
  readonly documentMouseDown = (): void => {
    if (!this._isPressed) this.blur();
  };

  override destroy(options?: DestroyOptions): void {
    this.blur();
    InputManager.unregister(this);
    super.destroy(options);
  }

  protected _bindEvents(): void {
    this.renderer?.events.rootBoundary.dispatch.on('pointerdown', this.documentMouseDown);
    globalThis.addEventListener?.('keydown', this._keyListener, passiveFalse);
  }

  protected _clearEvents(): void {
    this.renderer?.events.rootBoundary.dispatch.off('pointerdown', this.documentMouseDown);
    globalThis.removeEventListener?.('keydown', this._keyListener, passiveFalse);
  }

  private readonly _keyListener = (event: KeyboardEvent): void => this.keyDownEvent(event);
}
