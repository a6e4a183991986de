import { GameCompo } from '../../../shared/GameCompo.ts';

/** A component of the card game. It is complete once constructed, and `dispose` ends all that it has running. */
export class TienLenCompo extends GameCompo {
  protected build(): void {}
}
