import { expect, test } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { timeLeft } from './countDown.ts';
import { ConvertToCurrency, ConvertToNumber, FormatMoney } from './numbers.ts';
import { CreatePaging, CreatePaging1, listLook, windowBar } from './paging.ts';

/** What a player reads, with a star before the current page. */
const read = (bar: unknown): string =>
  String(bar)
    .replace(/<li[^>]*class="active"[^>]*>/g, ' *')
    .replace(/<[^>]+>/g, ' ')
    .replace(/(\*)?\s+/g, '$1 ')
    .replaceAll('* ', '*')
    .trim();

test.each([
  [1, 10, 10, 5, ''],
  [1, 30, 1, 5, ''],
  [1, 11, 10, undefined, '*1 2 ›'],
  [3, 100, 10, 5, '‹ 1 2 *3 4 5 ›'],
  [10, 100, 10, 5, '‹ 8 9 *10'],
])('page %i of %i records, %i to a page, span %s reads "%s"', (page, total, size, span, bar) => {
  expect(read(CreatePaging(page, total, size, span, 'Inbox'))).toBe(bar);
});

test.each([
  [1, 100, '*1 2 3 4 5 ... 10 &#62;'],
  [3, 100, '&#60; 2 *3 4 5 6 7 ... 10 &#62;'],
  [6, 100, '&#60; 1 ... 5 *6 7 8 9 10'],
  [8, 100, '&#60; 1 ... 5 6 7 *8 9 10'],
  [2, 30, '1 *2 3'],
])('the window around page %i of %i records reads "%s"', (page, total, bar) => {
  expect(read(windowBar(listLook, page, 10, total, 5, 'Inbox'))).toBe(bar);
});

test('lists that count records ask for the record that a page begins with', () => {
  const calls = [...CreatePaging1(3, 100, 10, 1, 'More').matchAll(/onclick="(.*?)"/g)].map(([, call]) => call);
  expect(calls).toEqual(['More(5)', 'More(10)']);
});

test('amounts and times are written as the portal writes them', () => {
  expect(FormatMoney('Win 1234567 of 999')).toBe('Win 1.234.567 of 999');
  expect([1234567.891, '-1,234.56', 'none'].map(ConvertToCurrency)).toEqual(['1,234,567', '1,234', '0']);
  expect(ConvertToNumber('1,234 VNĐ')).toBe(1234);
  AppInfo.GameInfo.locale = 'vn';
  expect([5_000, 3_605_000, 90_000_000].map(timeLeft)).toEqual([
    '5 giây ',
    '1 giờ 0 phút 5 giây ',
    '1 ngày 1 giờ 0 phút 0 giây ',
  ]);
});
