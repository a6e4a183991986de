import { is3D, method } from '../web/method.ts';

/** The player's bag. */
export const ItemUserClientWebHelper = {
  GetInfo: method('ItemUserGetInfo', is3D),
  UserActiveItem: method('ItemUserActiveItem', (ItemID: number) => ({ ItemID }), { once: true }),
};
