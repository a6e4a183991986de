import { expect, test } from 'vitest';
import { prepareWidgets } from '../../../../test/loadBlankArt.ts';
import { TourRoomItem } from './TourRoomItem.ts';

test('a room of a tournament is dark while it is closed, and bright again afterwards', () => {
  prepareWidgets();
  const room = new TourRoomItem(0, 0, 0);
  const [card] = room.children;
  const looks = [false, true, false].map((isLocked) => {
    room.setEnable(isLocked);
    return [card!.tint === 0xffffff, room.btnJoin.visible];
  });
  expect(looks).toEqual([
    [true, true],
    [false, false],
    [true, true],
  ]);
});
