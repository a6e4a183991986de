import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';
import { placeOf } from '../../../ui/particles/placeOf.ts';
import { QuadLayer } from '../../../ui/particles/QuadLayer.ts';
import type { EntityFish } from './EntityFish.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The offset of a shadow from its fish. */
    ConfigPointFishShadow?: { x: number; y: number };
  }
}

const STRAIGHT_BELOW = { x: 0, y: 0 };

/** Whether the player wants shadows; a fish that has none is left as it is. */
export const shadowsOn = (): boolean =>
  PreLoaderConfig.GameSettingConfig?.listSetting['enableFishShadow']?.defaultValue ?? false;

/** The shadows of the fish. Each follows its fish's position and frame. */
export class FishShadow extends QuadLayer {
  private readonly _fish: EntityFish[] = [];

  add(fish: EntityFish): void {
    if (!this._fish.includes(fish)) this._fish.push(fish);
  }

  remove(fish: EntityFish): void {
    removeElementFromArray(this._fish, fish);
  }

  protected override fill(): void {
    const { x, y } = PreLoaderConfig.ConfigPointFishShadow ?? STRAIGHT_BELOW;
    for (let i = 0; i < this._fish.length; i++) {
      const fish = this._fish[i]!;
      if (!fish.visible) continue;
      const { movie } = fish;
      movie.updateLocalTransform();
      const where = this.where.appendFrom(movie.localTransform, placeOf(fish)).translate(x, y);
      this.draw(movie.texture, movie.visualBounds, where, (fish.shadowAlpha * fish.alpha * movie.alpha * 255) << 24);
    }
  }
}
