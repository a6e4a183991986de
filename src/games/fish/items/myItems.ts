import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import type {} from '../../../lobby/player/loadBag.ts';
import type { Read } from '../../../net/protocol/json.ts';
import type { webReplies } from '../../../net/protocol/webApi.ts';
import { ITEM_CONFIG } from '../../../rules/fish/items.ts';

/** An item in the player's bag. */
export type ItemRecord = Read<typeof webReplies.ItemUserGetInfo>[number];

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
