import { GameCompo } from '../../shared/GameCompo.ts';

export type { Delay } from '../../shared/GameCompo.ts';

/** The base of a slot's components. */
export abstract class SlotCompo extends GameCompo {}
