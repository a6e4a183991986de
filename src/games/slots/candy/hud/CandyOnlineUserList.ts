import type { TopUser } from '../../../../net/protocol/candy.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { CandyOnlineUserNode } from './CandyOnlineUserNode.ts';

/** The richest player's place first. */
const listPositionUser = [90, 230, 970, 1110].map((x) => ({ x, y: 63 }));

/** The four richest players who are online, two on each side of the board. */
export class CandyOnlineUserList extends SlotCompo {
  listUserTop: CandyOnlineUserNode[] = [];

  protected build(): void {
    this.eventMode = 'none';
    this.listUserTop = listPositionUser.map((position, index) => {
      const node = this.addChild(new CandyOnlineUserNode());
      node.name = `userTop${index}`;
      node.position.copyFrom(position);
      node.init();
      return node;
    });
  }

  fillListUserOnline(list: readonly TopUser[]): void {
    this.clearAllUser();
    const users = list.toSorted((a, b) => b.coins - a.coins);
    users.forEach((user, index) => this.listUserTop[index]?.updateUserTop(user));
  }

  addChatByUserId(userId: number | string, text: string): void {
    for (const node of this.listUserTop) if (node.userId === Number(userId)) node.appentContentChatBox(text);
  }

  clearAllUser(): void {
    for (const node of this.listUserTop) node.clearUser();
  }
}
