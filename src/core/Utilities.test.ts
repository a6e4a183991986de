import { gsap } from 'gsap';
import { afterEach, expect, test, vi } from 'vitest';
import { setCookie } from './utilities/cookies.ts';
import { EnterFrameUtils } from './utilities/EnterFrameUtils.ts';
import { tweenText } from './utilities/textEffects.ts';
import { TimerNew } from './utilities/TimerNew.ts';
import { Utilities } from './Utilities.ts';

const { String: Text, Number: Numbers, Base64 } = Utilities;

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['amounts have separators and no decimals', Utilities.Coin(1234567), '1.234.567'],
  ['amounts have separators and no decimals', Utilities.Coin(-123456.5), '-123.457'],
  ['amounts have separators and no decimals', Utilities.Coin('12.345'), '12.345'],
  ['amounts have separators and no decimals', Utilities.Coin(1234567, ','), '1,234,567'],
  ['large amounts are short', Utilities.FormatNumber(999), '999'],
  ['large amounts are short', Utilities.FormatNumber(1000), '1K'],
  ['large amounts are short', Utilities.FormatNumber(999999), '999K9'],
  ['large amounts are short', Utilities.FormatNumber(2000000000), '2B'],
  ['large amounts are short', Utilities.FormatNumber(1250.5), '1K2'],
  ['large amounts are short', Numbers.FormatNumber(1050000, 2), '1M5'],
  ['large amounts are short', Numbers.FormatNumber(1250000, -1), '1M'],
  ['large amounts are short', Numbers.FormatNumber(-5000), '-5000'],
  ['large amounts have their word', Text.getTextFromCoin(1500), '1.5 nghìn'],
  ['large amounts have their word', Text.getTextFromCoin(1000000000), '1000 triệu'],
  ['large amounts have their letter', Text.getCharFromCoin(1500), '1k'],
  ['values take their places in a text', Text.formatString('{0} {0} {1}', 'x'), 'x x {1}'],
  ['values take their places in a text', Text.formatString('{0} {0} {1}', ['$&', 'y']), '$& {0} y'],
  ['a text after a mark', Text.getStringAfter('a/b/c', '/'), 'c'],
  ['a text after a mark', Text.getStringAfter('a/b/c', '/', false), 'b/c'],
  ['a text before a mark', Text.getStringBefore('a/b/c', '/'), 'a/b'],
  ['a text before a mark', Text.getStringBefore('abc', '/'), ''],
  ['addresses are taken out of chats', Text.removeLinkInString('see example.com/a now'), 'see xxx now'],
  ['line breaks of pages are read', Text.replaceTagBR('a<BR/>b<br />c &lt;d'), 'a\nb\nc  < d'],
  ['long words are broken', Text.breakString('ab abcdef', 3), 'ab abc\ndef\n'],
  ['long names are cut between letters', Text.splitTextLong(12345, 3), '123...'],
  ['long names are cut between letters', Text.splitTextLong('Dara🐉🐉', 7), 'Dara🐉...'],
  ['long names are cut between letters', Text.splitTextLong('សុភ័ក្ត្រា', 6), 'សុភ័...'],
  ['long names are cut between letters', Text.splitTextLong('Dara🐉', 6), 'Dara🐉'],
])('%s, as in %j', (_, actual, expected) => {
  expect(actual).toBe(expected);
});

test('cuts between letters also in a browser that cannot find them', () => {
  vi.stubGlobal('Intl', Object.create(Intl, { Segmenter: { value: undefined } }));
  expect(Text.splitTextLong('Dara🐉🐉', 7)).toBe('Dara🐉...');
});

test('takes a path apart', () => {
  const parts = {};
  expect(Text.getExtension('a/b/c.d.png?v=1', parts)).toBe('png');
  expect(parts).toEqual({
    parentPath: 'a/b/',
    fileName: 'c.d',
    extension: 'png',
    queryString: 'v=1',
  });
  expect(Text.getExtension('a.b/readme')).toBe('');
});

test('reads flags as the portal writes them', () => {
  expect(['TRUE', 'yes', '2', 1, '0', '0.9', null].map((value) => Text.parseToBool(value))).toEqual([
    true,
    false,
    true,
    true,
    false,
    false,
    false,
  ]);
});

test('Base64 holds any text, and a cut one still gives its beginning', () => {
  expect(Base64.encode('é')).toBe('w6k=');
  const line = 'សួស្តី rn 😀';
  expect(Base64.decode(Base64.encode(line))).toBe(line);
  expect(Base64.decode(Base64.encode('abcdef').slice(0, 5))).toBe('abc');
});

test('a ray leaves the stage at its border', () => {
  const stage = { left: 0, top: 0, width: 100, height: 50 };
  const exit = (angle: number) => Numbers.coordinateIntersectionPointBorder(stage, { x: 50, y: 25 }, angle);
  expect(exit(0)).toEqual({ x: 100, y: 25 });
  expect(exit(-Math.PI / 2)).toEqual({ x: expect.closeTo(50), y: 0 });
  expect(exit(Math.PI * 0.75)).toEqual({ x: expect.closeTo(25), y: 50 });
  expect(Numbers.coordinateIntersectionPointBorder(stage, { x: 101, y: 25 }, 0)).toBeNull();
});

test('one broken cookie does not hide the others', () => {
  vi.stubGlobal('document', { cookie: 'rate=100%; lang=km; name=%C3%A9' });
  expect(['rate', 'lang', 'name', 'ang'].map(Utilities.getCookie)).toEqual(['100%', 'km', 'é', '']);
});

test('where a page has no cookies, its own ones last until it is loaded anew', () => {
  vi.stubGlobal('document', {
    get cookie() {
      return '';
    },
    set cookie(_refused) {},
  });
  setCookie('lang', 'th');
  expect(Utilities.getCookie('lang')).toBe('th');
});

test('a merged configuration leaves the lists of its source alone', () => {
  const record = { id: 1 };
  const source = { list: [record, record], numbers: [1, 1], nested: record };
  const target: Record<string, unknown> = { kept: true, nested: { old: true } };
  Utilities.deepCopy(source, target);
  expect(target).toEqual({ kept: true, list: [record], numbers: [1, 1], nested: record });
  (target['numbers'] as number[]).push(2);
  expect(source.numbers).toEqual([1, 1]);
});

test('an amount counts from what is shown, and a newer one takes over', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const now = gsap.ticker.time + 1000;
  gsap.updateRoot(now);
  const label = { text: '1.000' };
  const first = vi.fn();
  Utilities.tweenCoin(label, 0, 1, first);
  gsap.updateRoot(now + 0.5);
  expect(label.text).toBe('500');
  Utilities.tweenCoin(label, 2500, 1);
  gsap.updateRoot(now + 1);
  expect(label.text).toBe('1.500');
  gsap.updateRoot(now + 2);
  expect(label.text).toBe('2.500');
  expect(first).not.toHaveBeenCalled();
});

test('the seconds timer reports the time before each tick and loses no tick in a long frame', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const now = gsap.ticker.time + 2000;
  gsap.updateRoot(now);
  const log: unknown[] = [];
  const timer = new Utilities.TimerNew(
    1,
    1,
    (seconds) => log.push(seconds),
    () => log.push('done'),
  );
  timer.repeat = 4;
  timer.Start();
  for (const at of [1.1, 2.1, 4.1, 5.1]) gsap.updateRoot(now + at);
  expect(log).toEqual([0, 1, 3, 'done']);
  expect(timer.running).toBe(false);
});

test('a fish template is read nine fields at a time, and a short last group has fewer points', () => {
  const [template] = Utilities.parseTemplatesFish({ a: { data: '7|30|1|5|0|10|20|30|40|50|60|2|1||8|9' } });
  expect(template).toMatchObject({ contextID: 7, runningTime: 30 });
  expect(template?.fishes.map(({ path }) => path.length)).toEqual([3, 1]);
  expect(template?.fishes[1]).toEqual({ fishType: 2, quantity: 1, time: 0, path: [{ x: 8, y: 9 }] });
});

test('a timer goes on at a new pace or for a new count, and a stopped one stays silent', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const pass = (seconds: number): void => {
    for (let step = 0; step < seconds * 10; step++) gsap.updateRoot(gsap.globalTimeline.time() + 0.1);
  };
  const ticks: number[] = [];
  const onEnd = vi.fn();
  const timer = new TimerNew(1, -1, (seconds) => ticks.push(seconds), onEnd);
  timer.Start();
  pass(2.2);
  timer.delay = 2;
  pass(2.2);
  expect(ticks).toEqual([0, 1, 2]);
  timer.repeat = 1;
  pass(4.3);
  expect([ticks.length, onEnd.mock.calls.length, timer.running]).toEqual([4, 1, false]);
  timer.reset();
  timer.Stop();
  pass(9);
  expect([ticks.length, onEnd.mock.calls.length]).toEqual([4, 1]);
});

test('a new text appears letter by letter over the old one, and stands there in the end', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const label = { text: 'Hello' };
  const onEnd = vi.fn();
  tweenText(label, 'Goodbye', 1, onEnd);
  const seen = [0.01, 0.5, 0.6].map((seconds) => {
    gsap.updateRoot(gsap.globalTimeline.time() + seconds);
    return label.text;
  });
  expect([seen[1]!.slice(0, 3), seen[2], onEnd.mock.calls.length]).toEqual(['Goo', 'Goodbye', 1]);
});

test('whoever asks for each frame is called until he no longer asks, and for one frame once', () => {
  const calls: string[] = [];
  const item = { each: () => calls.push('each'), once: () => calls.push('once') };
  EnterFrameUtils.addEnterFrame(item, 'each');
  EnterFrameUtils.addEnterFrameOnce(item, 'once');
  for (let frame = 0; frame < 2; frame++) EnterFrameUtils.processEnterFrame();
  EnterFrameUtils.removeEnterFrame(item, 'each');
  EnterFrameUtils.addEnterFrameOnce(item, 'once');
  EnterFrameUtils.removeEnterFrameOnce(item, 'once');
  EnterFrameUtils.processEnterFrame();
  expect(calls).toEqual(['each', 'once', 'each']);
});
