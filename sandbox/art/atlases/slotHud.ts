import type { AtlasTable } from '../frames.ts';
import { hudFrames } from '../kit/slotHud.ts';

/** The bars of slots by themselves. Games put theirs into their own atlases. */
export const slotHud: AtlasTable = { AtlasSlotHud: hudFrames('blue') };
