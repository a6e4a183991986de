import { GameCompo } from '../shared/GameCompo.ts';
import type { JackpotGameMovie } from './JackpotGameMovie.ts';

/** A component of the jackpot scene. It keeps its own scene, so that a late reply never reaches the next visit's. */
export abstract class JackpotCompo extends GameCompo {
  constructor(protected readonly scene: JackpotGameMovie) {
    super();
  }
}
