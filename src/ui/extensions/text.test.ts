import { CanvasTextMetrics } from 'pixi.js';
import { expect, test } from 'vitest';
import { installTextExtensions } from './text.ts';

test.each([
  ['Khmer breaks between words', 'ទឹកប្រាក់ឈ្នះ', ['ទឹកប្រាក់', 'ឈ្នះ']],
  ['an amount inside a Thai line stays whole', 'ชนะ10.000เหรียญ', ['ชนะ', '10.000', 'เหรียญ']],
  ['a lone consonant stays with the syllable before it', 'กำลังโหลดด', ['กำ', 'ลัง', 'โหลดด']],
  [
    'a long row of digits behind a Thai word may break anywhere',
    `มาก${'5'.repeat(40)}`,
    ['มาก', ...Array<string>(40).fill('5')],
  ],
])('%s', (_, line, parts) => {
  installTextExtensions();
  expect(CanvasTextMetrics.wordWrapSplit(line)).toEqual(parts);
});
