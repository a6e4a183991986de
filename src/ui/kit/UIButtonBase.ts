import { Sprite, Texture } from 'pixi.js';
import { UIControl } from './UIControl.ts';

/** A button of one picture, with its middle at the button's origin. */
export class UIButtonBase extends UIControl {
  protected readonly _btnUp: Sprite;
  private _texture: Texture | null;

  constructor(options?: { textureUp?: Texture } | null) {
    super();
    this._texture = options?.textureUp ?? Texture.EMPTY;
    this._btnUp = this.addChild(new Sprite({ texture: this._texture, anchor: 0.5 }));
    this.interactButtonMode = true;
  }

  get texture(): Texture | null {
    return this._texture;
  }
  set texture(texture: Texture | null) {
    this._texture = texture;
    if (texture) this._btnUp.texture = texture;
  }
}
