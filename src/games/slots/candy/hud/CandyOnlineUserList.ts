import { JSONKeys as Key } from '../../../../net/protocol/JSONKeys.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { CandyOnlineUserNode } from './CandyOnlineUserNode.ts';
import type { TopUser } from './CandyOnlineUserNode.ts';

/** The richest player's place first. */
const listPositionUser = [90, 230, 970, 1110].map((x) => ({ x, y: 63 }));

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

const readUser = (record: Record<string, unknown> | null): TopUser => ({
  id: Number(record?.[Key.USER_ID]),
  name: textOf(record?.[Key.NICK_NAME]),
  coins: Number(record?.[Key.COIN]) || 0,
  avatar: textOf(record?.[Key.IMAGE_TOP_USER]),
});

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

  /** Takes the server's list as it comes; anything but a list counts as an empty one. */
  fillListUserOnline(list: unknown): void {
    this.clearAllUser();
    const users = (Array.isArray(list) ? list : []).map(readUser).sort((a, b) => b.coins - a.coins);
    users.forEach((user, index) => this.listUserTop[index]?.updateUserTop(user));
  }

  addChatByUserId(userId: number | string, text: string): void {
    for (const node of this.listUserTop) if (node.userId === Number(userId)) node.appentContentChatBox(text);
  }

  clearAllUser(): void {
    for (const node of this.listUserTop) node.clearUser();
  }
}
