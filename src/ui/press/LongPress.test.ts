import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { LongPress } from './LongPress.ts';

const finger = (x: number, pointerId = 1) => ({ pointerId, global: { x, y: 0 } }) as never;

/** A button that counts how often it was held. */
function heldButton(): { clock: SimulatedClock; button: Container; holds: () => number } {
  const clock = new SimulatedClock();
  const button = new Container({ eventMode: 'static' });
  const onHold = vi.fn();
  new LongPress(button, { seconds: 1.5, onHold, onTap() {} });
  return { clock, button, holds: () => onHold.mock.calls.length };
}

test('a press after a stall of the phone counts only from then on', () => {
  const { clock, button, holds } = heldButton();
  clock.stall(2);
  button.emit('pointerdown', finger(0));
  clock.advance(0.1);
  expect(holds()).toBe(0);
  clock.advance(1.5);
  expect(holds()).toBe(1);
});

test('a press ends when its button is switched off, which then does not hear of the release', () => {
  const { clock, button, holds } = heldButton();
  button.emit('pointerdown', finger(0));
  clock.advance(0.1);
  button.eventMode = 'none';
  clock.advance(0.1);
  button.eventMode = 'static';
  clock.advance(2);
  expect(holds()).toBe(0);
});

test('the release after a long press is no tap, the next short press is one', () => {
  const clock = new SimulatedClock();
  const button = new Container({ eventMode: 'static' });
  const done: string[] = [];
  new LongPress(button, { seconds: 1.5, onHold: () => done.push('held'), onTap: () => done.push('tapped') });
  for (const seconds of [2, 0.1]) {
    button.emit('pointerdown', finger(0));
    clock.advance(seconds);
    button.emit('pointerup', finger(0));
    button.mouseclick!(finger(0));
  }
  expect(done).toEqual(['held', 'tapped']);
});

test('a finger that slips over the edge of its button still holds it', () => {
  const { clock, button, holds } = heldButton();
  button.emit('pointerdown', finger(100));
  button.emit('globalpointermove', finger(110));
  button.emit('pointerleave', finger(110));
  clock.advance(2);
  expect(holds()).toBe(1);
});

test.each([
  ['trembles', 10, 1, 1],
  ['scrolls the list', 60, 1, 0],
  ['is not the one that holds', 60, 2, 1],
])('a finger that %s', (_what, way, pointerId, held) => {
  const { clock, button, holds } = heldButton();
  button.emit('pointerdown', finger(100));
  button.emit('globalpointermove', finger(100 + way, pointerId));
  clock.advance(2);
  expect(holds()).toBe(held);
});
