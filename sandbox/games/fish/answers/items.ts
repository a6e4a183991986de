import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { itemsOf } from '../items/ItemBelt.ts';
import type { Answers } from './Answers.ts';

export const itemAnswers: Answers = (peer, table, player) => {
  const items = itemsOf(table, player);
  peer.on(FishRequests.userUseItem, ({ itemId }) => items.use(itemId));
  peer.on(FishRequests.userUseItemSkill, ({ itemId, targetUserId }) => {
    const target = table.seated.find(({ id }) => id === targetUserId);
    if (target && target !== player) items.use(itemId, target);
  });
};
