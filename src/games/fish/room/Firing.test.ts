import { expect, test, vi } from 'vitest';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';

test('the fire goes on until the last finger leaves the water', () => {
  const page = new EventTarget();
  for (const name of ['addEventListener', 'removeEventListener'] as const) vi.stubGlobal(name, page[name].bind(page));
  const { room, sent } = createTestRoom();
  passTime(0.1);
  const { firing } = room.displayController;
  const press = (pointerId: number, isPrimary = false): void =>
    firing.onMouseDownLayerFish({ pointerId, isPrimary, getLocalPosition: () => undefined } as never);
  const release = (pointerId: number): boolean =>
    page.dispatchEvent(Object.assign(new Event('pointerup'), { pointerId }));
  const firesOn = (): boolean => {
    const before = sent.length;
    passTime(1);
    return sent.length > before;
  };
  press(1, true);
  press(2);
  release(2);
  // A tap beside the water.
  release(3);
  expect(firesOn()).toBe(true);
  release(1);
  expect(firesOn()).toBe(false);
  // The release of the first finger was missed.
  press(4, true);
  press(5, true);
  release(5);
  expect(firesOn()).toBe(false);
  room.dispose();
});
