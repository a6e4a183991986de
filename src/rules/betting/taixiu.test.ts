/*
 * Checks that bet ids give the right names, that faces can be read back from those names, and how
 * throws are counted.
 */
import { expect, test } from 'vitest';
import { getTenCuocById, readBetName, statisticsOf } from './taixiu.ts';

test.each([
  [3, 'Đơn 3', [3]],
  [7, 'Đôi 1-2', [1, 2]],
  [21, 'Đôi 5-6', [5, 6]],
  [22, 'Tổng 4', []],
  [35, 'Tổng 17', []],
  [37, 'Đôi 2-2', [2, 2]],
  [47, 'Tam 6-6-6', [6, 6, 6]],
  [48, 'Xỉu', []],
  [50, 'Tam bất kỳ', []],
  [665, 'Tam 6-6-5', [6, 6, 5]],
  [555, '', []],
])('the bet %i is named "%s"', (id, name, faces) => {
  expect(getTenCuocById(id)).toBe(name);
  expect(readBetName(name).faces).toEqual(faces);
});

test('the statistics count a triple once, and as neither odd, even, big nor small', () => {
  // The totals 10 and 11 lie on either side of the limit between small and big; the triple adds
  // only to bao and n3.
  const counts = statisticsOf([
    [3, 3, 3],
    [1, 4, 5],
    [4, 4, 3],
  ]);
  expect(counts).toEqual({ bao: 1, chan: 1, le: 1, xiu: 1, tai: 1, n1: 1, n2: 0, n3: 4, n4: 3, n5: 1, n6: 0 });
});
