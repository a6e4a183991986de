import '../extensions/display.ts';
import { Container, Sprite, Texture } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { loadTexture } from '../../net/resources/loadTexture.ts';

/** One centred picture that can be tapped, given as a texture or by its address. */
export class ImageButton extends Container {
  readonly imgSprite: Sprite;

  private _wantedAddress?: string;

  constructor(picture: Texture | string, name?: string) {
    super();
    this.imgSprite = this.addChild(new Sprite({ anchor: 0.5, texture: Texture.EMPTY }));
    if (name) this.name = name;
    this.interactButtonMode = true;
    if (typeof picture === 'string') void this._load(picture);
    else this.imgSprite.texture = picture;
  }

  get enable(): boolean {
    return !!this.interactive;
  }
  set enable(value: boolean) {
    this.interactive = value;
    for (const child of this.children) child.tint = value ? 0xffffff : 0x999999;
  }

  set texture(texture: Texture | null | undefined) {
    this._wantedAddress = undefined;
    if (texture) this.imgSprite.texture = texture;
  }

  override destroy(options: DestroyOptions = { children: true }): void {
    super.destroy(options);
  }

  dispose(): void {
    this.destroy();
  }

  /** A picture that fails to load leaves the button empty. */
  private async _load(address: string): Promise<void> {
    this._wantedAddress = address;
    const texture = await loadTexture(address);
    if (texture && !this.destroyed && this._wantedAddress === address) this.imgSprite.texture = texture;
  }
}
