import { Text, Texture } from 'pixi.js';
import type { Container, Ticker } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { isShown, shownTexts } from '../../../test/benchParts.ts';
import { DropDownList } from './DropDownList.ts';
import { MovieClip } from './MovieClip.ts';
import { MultiStyleText } from './MultiStyleText.ts';

const frames = Array.from({ length: 5 }, () => new Texture({ source: Texture.WHITE.source }));
const tick = (frameCount: number) => ({ deltaTime: frameCount, deltaMS: (frameCount * 1000) / 60 }) as Ticker;

test('a movie that plays back and forth shows its turning frames twice and loops once a round trip', () => {
  const movie = new MovieClip(frames);
  const onLoop = vi.fn();
  Object.assign(movie, { pingPong: true, onLoop });
  movie.gotoAndPlay(0);
  const seen = [0];
  for (let i = 0; i < 11; i++) {
    movie.update(tick(1));
    seen.push(movie.currentFrame);
  }
  expect(seen).toEqual([0, 1, 2, 3, 4, 4, 3, 2, 1, 0, 0, 1]);
  expect(onLoop).toHaveBeenCalledTimes(1);
});

test('back and forth once ends at the first frame, also with times of their own', () => {
  const movie = new MovieClip();
  const onComplete = vi.fn();
  Object.assign(movie, { pingPong: true, loop: false, onComplete });
  movie.textures = frames.map((texture) => ({ texture, time: 100 }));
  expect(movie.playing).toBe(true);
  for (let i = 0; i < 59; i++) movie.update(tick(1));
  expect([movie.currentFrame, onComplete.mock.calls.length]).toEqual([0, 0]);
  for (let i = 0; i < 3; i++) movie.update(tick(1));
  expect([movie.playing, onComplete.mock.calls.length]).toEqual([false, 1]);
});

test('no frames and frames that are missing do no harm', () => {
  const movie = new MovieClip();
  expect(() => movie.gotoAndStop(7)).not.toThrow();
  expect(movie.currentFrame).toBe(0);
});

test('own line breaks keep tags together with their text', () => {
  const text = new MultiStyleText('', { default: { fontSize: 20, wordWrap: true, wordWrapWidth: 100 } });
  expect(text.wordWrap('aaaaaa bbbbbb cccccc').split('\n')).toHaveLength(3);
  expect(text.wordWrap('a  b')).toBe('a  b');
  expect(text.wordWrap('a <b>bb</b> c').startsWith('a<b>bb</b>')).toBe(true);
});

test('a drop-down list takes entries in three forms and falls back to the first', () => {
  const list = new DropDownList();
  list.addItems(['1K', { name: 'Two', value: 2 }, { value: 3 }], 2);
  expect(list.valueSelected()).toBe(3);
  list.selectItem(7);
  expect(list.valueSelected()).toBe('1K');
});

const textsIn = (node: Container): Text[] =>
  node.children.flatMap((child) => (child instanceof Text ? [child] : textsIn(child)));

test('a drop-down list opens at a tap, lights the entry under the mouse, and closes with the chosen one', () => {
  const list = new DropDownList();
  list.addItems(['One', 'Two', 'Three']);
  const [box] = list.children;
  const entries = textsIn(list).flatMap(({ parent }) => (parent && parent !== list ? [parent] : []));
  const lit = (): boolean[] => entries.map((entry) => entry.children[1]!.visible);
  const isOpen = (): boolean => isShown(entries[0]!);
  expect(isOpen()).toBe(false);
  box!.emit('pointertap', {} as never);
  entries[1]!.emit('pointerover', {} as never);
  expect([isOpen(), lit()]).toEqual([true, [false, true, false]]);
  entries[2]!.emit('pointerover', {} as never);
  expect(lit()).toEqual([false, false, true]);
  entries[2]!.emit('pointertap', {} as never);
  expect([isOpen(), list.valueSelected(), shownTexts(list)]).toEqual([false, 'Three', ['Three']]);
});
