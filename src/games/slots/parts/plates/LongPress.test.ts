import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { SimulatedClock } from '../../../../../test/SimulatedClock.ts';
import { LongPress } from './LongPress.ts';

test('a press after a stall of the phone counts only from then on', () => {
  const clock = new SimulatedClock();
  const button = new Container();
  let holds = 0;
  new LongPress(button, { seconds: 1.5, onHold: () => holds++, onTap() {} });
  clock.stall(2);
  button.emit('pointerdown', {} as never);
  clock.advance(0.1);
  expect(holds).toBe(0);
  clock.advance(1.5);
  expect(holds).toBe(1);
});

test('holding the right button of a mouse is no press', () => {
  const clock = new SimulatedClock();
  const button = new Container();
  let holds = 0;
  new LongPress(button, { seconds: 1.5, onHold: () => holds++, onTap() {} });
  button.emit('pointerdown', { button: 2 } as never);
  clock.advance(2);
  expect(holds).toBe(0);
});
