import { CompoBase } from './CompoBase.ts';

/** A component that builds its children once; when it has been disposed, `init` builds them again. */
export class BuiltCompo extends CompoBase {
  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.build();
  }

  /** Creates the children. */
  protected build(): void {}

  show(..._args: never[]): void {
    this.visible = true;
  }

  hide(..._args: never[]): void {
    this.visible = false;
  }
}
