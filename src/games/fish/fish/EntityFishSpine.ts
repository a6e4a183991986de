import { EntityFish } from './EntityFish.ts';
import { SkeletonMovie } from './SkeletonMovie.ts';

/** A fish that is drawn as a skeleton. */
export class EntityFishSpine extends EntityFish {
  /** It is made anew each time, as an idle skeleton holds more memory than a sprite. */
  override addToPool(): void {
    this.dispose();
  }

  protected override makeMovie(): SkeletonMovie {
    return new SkeletonMovie(this.type);
  }
}
