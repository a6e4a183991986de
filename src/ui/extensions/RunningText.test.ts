import { expect, test } from 'vitest';
import { splitTagged } from './RunningText.ts';

test('a long notice is drawn whole, in pieces that end between words and keep their styles', () => {
  const words = 'Sokha has won <value>1.000.000 of the portal</value> today '.repeat(20);
  const pieces = splitTagged(words, ['value']);
  expect(pieces.length).toBe(5);
  expect(pieces.join('').replaceAll('</value><value>', '')).toBe(words);
  for (const piece of pieces) {
    expect(piece.replaceAll(/<.*?>/g, '').length).toBeLessThanOrEqual(200);
    expect(piece.split('<value>').length).toBe(piece.split('</value>').length);
  }
  expect(splitTagged('ក'.repeat(450), ['value']).map(({ length }) => length)).toEqual([200, 200, 50]);
});
