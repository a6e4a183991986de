import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { QuadLayer } from '../../../ui/particles/QuadLayer.ts';
import { placeOf } from '../../../ui/particles/placeOf.ts';
import type { EntityFish } from './EntityFish.ts';
import { FishShadow } from './FishShadow.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** How far shadows lie from what throws them. */
    ConfigPointFishShadow?: { x: number; y: number };
  }
}

const ALPHA = 0.45;
const STRAIGHT_BELOW = { x: 0, y: 0 };

/** Draws the shadows of all fish. */
export class Shadows extends QuadLayer {
  private readonly _shadows: FishShadow[] = [];

  throwBy(fish: EntityFish): FishShadow {
    const shadow = new FishShadow(this, fish);
    this._shadows.push(shadow);
    return shadow;
  }

  remove(shadow: FishShadow): void {
    const index = this._shadows.indexOf(shadow);
    if (index >= 0) this._shadows.splice(index, 1);
  }

  protected override fill(): void {
    const { x, y } = PreLoaderConfig.ConfigPointFishShadow ?? STRAIGHT_BELOW;
    const shadows = this._shadows;
    for (let i = 0; i < shadows.length; i++) {
      const { visible, fish } = shadows[i]!;
      if (!visible) continue;
      const { movie } = fish;
      const { texture } = movie;
      const quad = this.next();
      if (quad.owner !== movie || quad.texture !== texture) {
        quad.owner = movie;
        quad.texture = texture;
        quad.bounds = movie.visualBounds;
      }
      movie.updateLocalTransform();
      const place = quad.transform.appendFrom(movie.localTransform, placeOf(fish));
      place.tx += x;
      place.ty += y;
      quad.color = (ALPHA * fish.alpha * 255) << 24;
      this.draw(quad);
    }
  }
}
