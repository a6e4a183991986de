import { is3D, method } from './method.ts';

/** The player's bag. */
export const ItemUserClientWebHelper = {
  GetInfo: method<[], unknown[]>('ItemUserGetInfo', is3D),
  UserActiveItem: method('ItemUserActiveItem', (ItemID: number) => ({ ItemID }), { once: true }),
};
