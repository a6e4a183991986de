import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { mergeConfig } from '../../../../sandbox/config/ConfigPart.ts';
import { fishGameConfig } from '../../../../sandbox/games/fish/config/index.ts';
import { shownTexts, silent } from '../../../../test/benchParts.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { ContextReplies } from '../../../net/protocol/fish/contextReplies.ts';
import type { Fields } from '../../../net/protocol/fields.ts';
import { BYTE_OFFSET_BEGIN } from '../../../net/protocol/Message.ts';
import type { Message } from '../../../net/protocol/Message.ts';
import type { BanCa } from '../room/BanCa.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import { filledWith, fishReplies } from '../../../../test/fishRoom/replies.ts';

vi.mock('../../../net/resources/loadTexture.ts', () => ({ loadTexture: () => Promise.resolve(undefined) }));

/** A huge number, -1 and 0; as floats the first two are NaN. */
const BROKEN_WORDS = [0x7fffffff, -1, 0];
/** So many words of a message are damaged in turn. */
const DAMAGED_WORDS = 12;

function damagedCopies(reply: Message<Fields>): DataView[] {
  const copies = [0, 1, 3].map((words) => filledWith(1, reply, words));
  for (let word = 0; word < DAMAGED_WORDS; word++) {
    for (const value of BROKEN_WORDS) {
      copies.push(filledWith(1, reply));
      copies.at(-1)!.setInt32(BYTE_OFFSET_BEGIN + word * 4, value, true);
    }
  }
  return copies;
}

function openRoom(): BanCa {
  const { room } = createTestRoom({ players: 4, config: mergeConfig([fishGameConfig], silent()) });
  Object.assign(AppInfo, { outGameFishing() {}, onOtherLoginSession() {} }).preLoader.reconnectGameHTML = () => {};
  onTestFinished(() => room.dispose());
  return room;
}

beforeEach(() => {
  // Missing pictures and dropped messages are logged.
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

test.each(fishReplies)('a damaged %s leaves the room running and readable', (_name, reply) => {
  const room = openRoom();
  for (const message of damagedCopies(reply)) {
    const path = [0, 1, 2].map((step) => ({ x: 200 + step * 400, y: 300 }));
    room.displayController.arrivals.addGroupFish({ id: 1, type: 3, path });
    room.receiveController.handleMessage(message);
    passTime(0.1);
  }
  passTime(10);
  expect(shownTexts(room).join(' ')).not.toMatch(/NaN|undefined/);
});

test('a huge count in a timetable brings no more fish than a formation has', () => {
  const room = openRoom();
  const added = vi.spyOn(room.displayController.arrivals, 'addGroupFish').mockImplementation(() => {});
  const group = { fishType: 3, quantity: 1_000_000, time: 0, x0: 0, y0: 300, x1: 600, y1: 300, x2: 1300, y2: 300 };
  room.receiveController.handleMessage(ContextReplies.setUp.encode({ contexts: [{ id: '1', groups: [group] }] }));
  room.receiveController.handleMessage(ContextReplies.start.encode({ contextId: 1, highestId: 0, elapsed: 0 }));
  passTime(1);
  expect(added).toHaveBeenCalledTimes(245);
});
