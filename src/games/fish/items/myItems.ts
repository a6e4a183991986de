import { AppInfo } from '../../../core/AppInfo.ts';
import type {} from '../../../lobby/LobbyScreenBase.ts';

/** An item in the player's bag, as the portal writes it. */
export interface ItemRecord {
  ID: number;
  /** What it does: one of `ITEM_KIND`. */
  Type: number;
  Name: string;
  Quantity: number;
  /** The picture's address. */
  Image: string;
  /** From 1. */
  ItemLevel: number;
}

/** The lobby has fetched them. */
export const myItems = (): readonly ItemRecord[] => (AppInfo.MyInfo.myListItem ?? []) as ItemRecord[];
