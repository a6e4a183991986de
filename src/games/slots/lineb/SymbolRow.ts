import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';

const REELS = 5;
const PITCH = 28;

/** A winning symbol, once for each reel that counts. The row is centred on its own x. */
export class SymbolRow extends Container<Sprite> {
  /** `anchorY` is 0 for pictures that hang from the row's y, and 0.5 for those centred on it. */
  constructor(x: number, y: number, anchorY: number) {
    super({ label: 'containerItem', x, y, visible: false });
    for (let reel = 0; reel < REELS; reel++)
      this.addChild(new Sprite({ x: PITCH * reel, anchor: { x: 0.5, y: anchorY } }));
  }

  show(picture: Texture, count: number): void {
    this.children.forEach((sprite, reel) => Object.assign(sprite, { texture: picture, visible: reel < count }));
    this.pivot.x = (PITCH * (count - 1)) / 2;
    this.visible = true;
  }
}
