import { expect, test } from 'vitest';
import { loadBlankArt } from '../../../../../test/loadBlankArt.ts';
import { BaccaratBetTooltip } from './BaccaratBetTooltip.ts';

test('a tooltip ends or begins at its place, however large the stakes are', () => {
  loadBlankArt();
  const tooltip = new BaccaratBetTooltip();
  for (const coin of [5, 70_000_000, 300]) {
    tooltip.show(coin, { x: 900, y: 200 }, true, 1);
    expect(tooltip.getBounds().right).toBeCloseTo(900);
    tooltip.show(coin, { x: 300, y: 200 }, false, 1);
    expect(tooltip.getBounds().left).toBeCloseTo(300);
  }
});
