import type { Texture } from 'pixi.js';
import type { Award } from '../../../popups/rewards/AwardRecord.ts';

/** Here any other `Type` counts as coins. */
export interface RewardRecord extends Partial<Award> {
  /** A picture that is loaded already: then only it and the amount are shown. */
  Texture?: Texture;
}

export interface LevelRecord {
  Level: number | string;
  Data?: RewardRecord[];
}
