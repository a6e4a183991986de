import { expect, test } from 'vitest';
import { oneLine } from './oneLine.ts';

test('a received text loses its line breaks and is cut to a length that can be drawn', () => {
  expect(oneLine(`a${'\n'.repeat(3000)}b`)).toBe('a b');
  expect(oneLine('x'.repeat(1000))).toBe(`${'x'.repeat(199)}…`);
  expect(oneLine('សុភ័ក្ត្រា', 7)).toBe('សុភ័…');
});
