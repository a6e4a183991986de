import type { Texture } from 'pixi.js';

/** An item in a player's bag. */
export interface BagItem {
  readonly id: number;
  readonly quantity: number;
  readonly name: string;
  readonly picture: Texture;
  /** Its frame, by the item's level. */
  readonly frame: Texture;
}
