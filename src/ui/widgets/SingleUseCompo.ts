import { CompoBase } from './CompoBase.ts';

/** A component that isn't built a second time: disposing it destroys it. */
export class SingleUseCompo extends CompoBase {
  override dispose(): void {
    super.dispose();
    if (!this.destroyed) this.destroy({ children: true });
  }
}
