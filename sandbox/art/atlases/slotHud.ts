import type { AtlasTable } from '../kit.ts';
import { hudFrames } from '../kit.ts';

/** The bars of slots by themselves. Games put theirs into their own atlases. */
export const slotHud: AtlasTable = { AtlasSlotHud: hudFrames('blue') };
