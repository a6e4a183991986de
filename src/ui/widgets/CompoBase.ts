import '../extensions/display.ts';
import { Container } from 'pixi.js';

/**
 * The base of every component. The constructor only sets defaults, `init` builds the children once,
 * and `dispose` releases them; a component that didn't destroy itself can then be built again.
 */
export class CompoBase extends Container {
  protected _isDisposed = true;

  get isDisposed(): boolean {
    return this._isDisposed;
  }

  /** Subclasses build only while `_isDisposed` is true, and set it to false. */
  init(..._args: never[]): void {}

  /** Must not destroy the component: subclasses dispose from within their `destroy`. */
  dispose(): void {
    this._isDisposed = true;
  }

  onResize(_event?: unknown): void {}

  onEnterFrame(_delta?: number): void {}

  updateUserInfo(_data?: unknown): void {}
}
