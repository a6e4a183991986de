import { CompoBase } from '../widgets/CompoBase.ts';

/** A view that fills the stage. The screen controller shows one at a time and tells it of resizes and the player's data. */
export class ScreenBase extends CompoBase {
  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
