import type { Container, Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { prepareWidgets } from '../../../../../test/loadBlankArt.ts';
import { CompoLockJackpot, plateLock } from './CompoLockJackpot.ts';

test.each(['12', 'VIP 12'])('a closed jackpot shows the level %j within its banner', (level) => {
  prepareWidgets();
  const [banner, text] = new CompoLockJackpot(plateLock(0, 0), level).children[1]!.children as [Container, Text];
  expect(text.text).toBe(level);
  expect(text.width).toBeLessThan(banner.width);
});
