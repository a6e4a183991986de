import { SkeletonMovie } from '../fish/SkeletonMovie.ts';
import { EntityCaTran } from './EntityCaTran.ts';

/** A formation fish that is drawn as a skeleton. */
export class EntityCaTranSpine extends EntityCaTran {
  protected override makeMovie(): SkeletonMovie {
    return new SkeletonMovie(this.type);
  }
}
