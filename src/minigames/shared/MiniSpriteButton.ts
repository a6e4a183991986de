import type { Texture } from 'pixi.js';
import { watchPress } from '../../ui/press/PressState.ts';
import { ImageButton } from '../../ui/widgets/ImageButton.ts';

const PRESSED_SCALE = 0.94;
const DISABLED_TINT = 0x8c8c8c;

/** A centred picture that shrinks while it is pressed. It has no tween that a closing game could cut off. */
export class MiniSpriteButton extends ImageButton {
  constructor(texture: Texture, name?: string) {
    super(texture, name);
    watchPress(this, (event) => this.scale.set(event === 'down' ? PRESSED_SCALE : 1));
  }

  get disable(): boolean {
    return !this.interactive;
  }
  set disable(isDisabled: boolean) {
    this.interactButtonMode = !isDisabled;
    this.scale.set(1);
    this.showDisabled(isDisabled);
  }

  protected showDisabled(isDisabled: boolean): void {
    this.tint = isDisabled ? DISABLED_TINT : 0xffffff;
  }
}
