import { Container } from 'pixi.js';
import type { DestroyOptions, Sprite } from 'pixi.js';
import { placeOf } from './placeOf.ts';
import { QuadLayer } from './QuadLayer.ts';

/**
 * Draws hundreds of moving sprites in one batch. They are not in the scene graph, and have nothing but their place and
 * their picture. A `Flock` also takes sprites that are made of parts or coloured.
 */
export class SpriteLayer<S extends Sprite = Sprite> extends QuadLayer {
  /** From the back to the front. */
  readonly members = new Container<S>();

  override destroy(options?: DestroyOptions): void {
    this.members.destroy(options);
    super.destroy(options);
  }

  protected override fill(): void {
    const { relativeGroupTransform: place, groupColorAlpha: color } = this;
    const members = this.members.children;
    for (let i = 0; i < members.length; i++) {
      const sprite = members[i]!;
      if (!sprite.visible) continue;
      const quad = this.nextFor(sprite);
      quad.transform.appendFrom(placeOf(sprite), place);
      quad.color = color;
      this.draw(quad);
    }
  }
}
