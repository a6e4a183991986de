import type { Texture } from 'pixi.js';

export interface RewardRecord {
  /** One of `ItemComplete`; anything else counts as coins. */
  Type?: number;
  Value?: number;
  /** Address of a picture. */
  Image?: string;
  /** Stands in place of the amount. */
  Text?: string;
  Title?: string;
  /** A picture that is loaded already: then only it and the amount are shown. */
  Texture?: Texture;
}

export interface LevelRecord {
  Level: number | string;
  Data?: RewardRecord[];
}
