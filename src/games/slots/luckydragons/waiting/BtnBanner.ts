import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';

/** A banner's page dot. It is filled while that banner is shown, and under the pointer. */
export class BtnBanner extends Container {
  private readonly _fill: Sprite;
  private _isShown = false;

  constructor(index: number, ring: Texture, fill: Texture) {
    super({ label: `bannerDot${index}` });
    const border = this.addChild(new Sprite(ring));
    this._fill = this.addChild(new Sprite({ texture: fill, anchor: 0.5, eventMode: 'none', visible: false }));
    const [x, y] = [border.width / 2, border.height / 2];
    this._fill.position.set(x, y);
    // As large as possible for a finger, without reaching the next dot.
    this.hitArea = new Rectangle(x - 0.65 * border.width, y - border.width, 1.3 * border.width, 2 * border.width);
    this.pointerOver(() => (this._fill.visible = true));
    this.pointerOut(() => (this._fill.visible = this._isShown));
  }

  get isShown(): boolean {
    return this._isShown;
  }
  set isShown(isShown: boolean) {
    this._isShown = isShown;
    this._fill.visible = isShown;
    this.interactButtonMode = !isShown;
  }
}
