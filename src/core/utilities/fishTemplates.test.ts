import { expect, test } from 'vitest';
import { readTemplate } from './fishTemplates.ts';

test("a fish room's timetable is read from numbers between bars as from JSON", () => {
  const fishes = [{ fishType: 1, quantity: 5, time: 0, path: [10, 30, 50].map((x) => ({ x, y: x + 10 })) }];
  const template = { contextID: 7, runningTime: 30_000, fishes };
  expect(readTemplate('7|30000|1|5|0|10|20|30|40|50|60\n')).toEqual(template);
  expect(readTemplate(JSON.stringify(template, undefined, 2))).toEqual(template);
});
