import { expect, test, vi } from 'vitest';
import { BetChipSelector } from './BetChipSelector.ts';

test('a room with fewer bets shows only chips that have a value', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const chips = new BetChipSelector();
  const shown = (): string[] => chips.children.filter(({ visible }) => visible).map(({ label }) => label);
  chips.processListDefine(1000, undefined, [1, 10]);
  expect(shown()).toEqual(['BetCoin1', 'BetCoin2']);
  chips.reset();
  expect(shown()).toEqual(['BetCoin1', 'BetCoin2']);
});
