import { expect, test, vi } from 'vitest';
import { gsap } from 'gsap';
import { EnterFrameInfo } from './frames.ts';

test('what another callback has taken out of the frame no longer runs in it', () => {
  let runFrame = (): void => {};
  vi.spyOn(gsap.ticker, 'add').mockImplementation((callback) => (runFrame = callback as () => void));
  const second = vi.fn();
  const first = vi.fn(() => EnterFrameInfo.removeEventEnterFrame(second));
  EnterFrameInfo.addEventEnterFrame(first);
  EnterFrameInfo.addEventEnterFrame(second);
  EnterFrameInfo.stopped = true;
  EnterFrameInfo.startEventEnterFrame();
  runFrame();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
});
