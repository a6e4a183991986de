import type { Sprite } from 'pixi.js';
import { Flock } from './Flock.ts';
import { placeOf } from './placeOf.ts';

/**
 * A flock of hundreds of moving sprites that have nothing but their place and their picture. It may stand anywhere in the
 * scene.
 */
export class SpriteLayer<S extends Sprite = Sprite> extends Flock<S> {
  protected override fill(): void {
    const { relativeGroupTransform: place, groupColorAlpha: color } = this;
    const members = this.members.children;
    for (let i = 0; i < members.length; i++) {
      const sprite = members[i]!;
      if (!sprite.visible) continue;
      this.draw(sprite.texture, sprite.visualBounds, this.where.appendFrom(placeOf(sprite), place), color);
    }
  }
}
