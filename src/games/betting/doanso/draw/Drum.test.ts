import { expect, test } from 'vitest';
import { Drum, DRUM } from './Drum.ts';

test('the balls keep tumbling inside the drum, also at a low frame rate', () => {
  const drum = new Drum(24);
  const distances: number[] = [];
  let highBalls = 0;
  for (let frame = 0; frame < 200; frame++) {
    drum.shake(100);
    for (const { position } of drum.balls) {
      distances.push(Math.hypot(position.x - DRUM.centre.x, position.y - DRUM.centre.y));
      if (frame >= 100 && position.y < DRUM.centre.y) highBalls++;
    }
  }
  expect(distances.filter((distance) => distance > 100).length / distances.length).toBeLessThan(0.05);
  expect(highBalls).toBeGreaterThan(100);
});
