import { gsap } from 'gsap';
import { beforeEach, expect, test } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { ChatFilter } from './ChatFilter.ts';

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
  AppInfo.gameSetting.ListChatContent = [];
  PreLoaderConfig.BlockChat = {
    isCanChat: true,
    MinChatConvert: 5,
    MaxCharCoincident: 3,
    ListTextRemover: ['.'],
    timeChat: 3,
    PercentTextCoincident: 70,
    MaxCoincidentContentChat: 2,
    LenListChatContent: 10,
    ListGameNotApply: [],
  };
});

test('the third repeat is refused, and from then on every repeat', () => {
  const filter = new ChatFilter();
  const lines = ['hi', 'hi', 'hi', 'hi', 'yo', 'yo'];
  expect(lines.map((line) => filter.isSpamMessage(line))).toEqual([false, false, false, true, false, true]);
});

test.each([
  ['Hellooo there', 'hell there'],
  ['Heeeeeello!!!', 'hllo'],
  ['a.b.c.d.e.f', 'abcdef'],
  ['HI', 'hi'],
])('%s is compared as %s', (text, expected) => expect(new ChatFilter().convertTextChat(text)).toBe(expected));

test('long lines need a pause', () => {
  const filter = new ChatFilter();
  filter.convertTextChat('good evening');
  expect(filter.convertTextChat('good night all')).toBeUndefined();
  gsap.updateRoot(gsap.ticker.time + 3.1);
  expect(filter.convertTextChat('good night all')).toBe('good night all');
});

test('lines that are much the same as earlier ones are counted', () => {
  const filter = new ChatFilter();
  AppInfo.gameSetting.ListChatContent = ['hello world', 'hello world!', '', 'other'];
  expect(filter.checkContentText('hello worl')).toBe(false);
  expect(filter.checkContentText('hello')).toBe(true);
  expect(filter.checkContentText('')).toBe(true);
});
