import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import type {} from '../../../lobby/player/loadBag.ts';
import { ITEM_CONFIG } from '../../../rules/fish/items.ts';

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
  /** Of a boss gun: it is in use already. */
  IsActiveItem?: boolean;
}

/** The lobby has fetched them. */
export const myItems = (): readonly ItemRecord[] => (AppInfo.MyInfo.myListItem ?? []) as ItemRecord[];

/** My own record of an item; for one that only others have, the catalogue's, which has no picture. */
export function itemRecord(id: number): ItemRecord | undefined {
  const mine = myItems().find(({ ID }) => ID === id);
  const known = ITEM_CONFIG[id];
  if (mine || !known) return mine;
  return {
    ID: id,
    Type: known.kind,
    Name: known.label ? listText(known.label) : '',
    Quantity: 0,
    Image: '',
    ItemLevel: 1,
  };
}
