import { slot } from '../../framework/slot.ts';
import type { PlateDisplayBase } from './PlateDisplayBase.ts';

/** The display controller of the open game, for components that only games with plates use. */
export const plateDisplay = (): PlateDisplayBase => slot().displayController as PlateDisplayBase;
