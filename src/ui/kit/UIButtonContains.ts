import { Sprite, Texture } from 'pixi.js';
import { UIButtonBase } from './UIButtonBase.ts';

export interface ButtonTextures {
  textureUp?: Texture;
  textureHover?: Texture;
  textureDisable?: Texture;
}

/** A button with a picture of its own for hovering and for being disabled. */
export class UIButtonContains extends UIButtonBase {
  private readonly _btnHover: Sprite | null = null;
  private readonly _btnDisable: Sprite | null = null;
  private _enabled = true;

  constructor(options?: ButtonTextures | null) {
    super(options);
    if (options) {
      const layer = (texture = Texture.EMPTY) => this.addChild(new Sprite({ texture, anchor: 0.5 }));
      this._btnHover = layer(options.textureHover);
      this._btnDisable = layer(options.textureDisable);
      this.on('pointerover', () => this._showLook(this._btnHover));
      this.on('pointerout', () => this._showLook(this._btnUp));
    }
    this.enabled = true;
  }

  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    this._enabled = value;
    this._showLook(value ? this._btnUp : this._btnDisable);
    this.interactButtonMode = value;
  }

  get textureButton(): Required<ButtonTextures> {
    const up = this._btnUp.texture;
    return {
      textureUp: up,
      textureHover: this._btnHover?.texture ?? up,
      textureDisable: this._btnDisable?.texture ?? up,
    };
  }
  set textureButton({ textureUp, textureHover, textureDisable }: ButtonTextures) {
    if (textureUp) this._btnUp.texture = textureUp;
    if (textureHover && this._btnHover) this._btnHover.texture = textureHover;
    if (textureDisable && this._btnDisable) this._btnDisable.texture = textureDisable;
  }

  private _showLook(look: Sprite | null): void {
    for (const sprite of [this._btnUp, this._btnHover, this._btnDisable]) {
      if (sprite) sprite.visible = sprite === look;
    }
  }
}
