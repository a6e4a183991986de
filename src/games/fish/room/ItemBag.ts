import type { PointData, Texture } from 'pixi.js';

/** An item in a player's bag. */
export interface BagItem {
  readonly id: number;
  readonly quantity: number;
  readonly name: string;
  readonly picture: Texture;
  /** Its frame, by the item's level. */
  readonly frame: Texture;
}

/** What the room needs of a player's bag. Not every room has bags. */
export interface ItemBag {
  /** Items and seconds under way. */
  readonly usingItem: boolean;
  /** Called at the end of these seconds. */
  callBackCompleteTimer?: () => void;
  /** Where won items fly to, in the room. */
  readonly place: PointData;
  getItemByType(id: number): BagItem | undefined;
  updateQuality(id: number, quantity: number): void;
}

declare module '../seats/CompoBaseStation.ts' {
  interface CompoBaseStation {
    compoItem?: ItemBag;
  }
}
