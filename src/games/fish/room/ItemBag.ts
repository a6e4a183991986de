import type { Texture } from 'pixi.js';
import type { CompoItem } from '../items/CompoItem.ts';

/** An item in a player's bag. */
export interface BagItem {
  readonly id: number;
  readonly quantity: number;
  readonly name: string;
  readonly picture: Texture;
  /** Its frame, by the item's level. */
  readonly frame: Texture;
}

declare module '../seats/CompoBaseStation.ts' {
  interface CompoBaseStation {
    /** Not every room has bags. */
    compoItem?: CompoItem;
  }
}
