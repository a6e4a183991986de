import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Button } from '../themed/Button.ts';
import { Theme } from '../themed/Theme.ts';

const STATES = ['up', 'hover', 'down', 'disable'] as const;

/**
 * A button with a picture for each of its looks. The pictures can be exchanged at any time
 * through the textures of the four sprites; the button keeps its size.
 */
export class TextureButton extends Button {
  readonly upSprite: Sprite;
  readonly hoverSprite: Sprite;
  readonly downSprite: Sprite;
  readonly disableSprite: Sprite;

  constructor(up: Texture, hover: Texture = up, down: Texture = up, name = '', disable: Texture = up) {
    const sprites = [up, hover, down, disable].map((texture) => new Sprite(texture));
    const theme = new Theme();
    STATES.forEach((state, index) => theme.setSkin('button', state, () => sprites[index]!));
    super(theme, 'button', STATES);
    [this.upSprite, this.hoverSprite, this.downSprite, this.disableSprite] = sprites as [
      Sprite,
      Sprite,
      Sprite,
      Sprite,
    ];
    this.disableSprite.tint = 0x999999;
    this.name = name;
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.destroy({ children: true });
  }
}
