import { addItemBag } from '../items/addItemBag.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';

/**
 * What other matters of the game add to a seat when it is made. Each adds its own line here, and declares the members
 * that it sets by merging into `CompoBaseStation` beside its code. A part that is a child of the seat goes with it.
 */
export const seatParts: ((seat: CompoBaseStation) => void)[] = [addItemBag];
