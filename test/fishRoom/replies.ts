import type { Fields } from '../../src/net/protocol/fields.ts';
import { BYTE_OFFSET_BEGIN, Message } from '../../src/net/protocol/Message.ts';

const tables = import.meta.glob<Record<string, object>>('../../src/net/protocol/fish/*Replies.ts', { eager: true });

/** All that a fish server tells, by name. */
export const fishReplies = Object.values(tables)
  .flatMap((module) => Object.values(module))
  .flatMap((table) => Object.entries(table))
  .filter((entry): entry is [string, Message<Fields>] => entry[1] instanceof Message);

/** A message whose words are all the same: with 1 it names a seat, a player and a fish, and makes each list one entry long. */
export function filledWith(word: number, { group, sub }: Message<Fields>, words = 300): DataView {
  const view = new DataView(new Int32Array(BYTE_OFFSET_BEGIN / 4 + words).fill(word).buffer);
  [view.byteLength, group.Main, sub, 0].forEach((value, index) => view.setInt32(index * 4, value, true));
  return view;
}
