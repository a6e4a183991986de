import { expect, test } from 'vitest';
import { TextView } from './TextView.ts';

const style = { fontFamily: 'Arial', fontSize: 20, fill: 0xffffff };

test.each([
  ['one line', 'Hello Dara', undefined],
  ['lines that the player has begun', 'Hello\n\nDara', undefined],
  ['lines that were too long', 'Hello Dara, good luck to all', 90],
])('in %s, a tap beside a letter puts the caret there', (_, text, wrapWidth) => {
  const view = new TextView({ style, lineHeight: 30, ...(wrapWidth && { wrapWidth }) });
  view.setText(text);
  for (let index = 0; index <= text.length; index++) {
    const { x, y } = view.placeOf(index);
    // The end of a wrapped line and the beginning of the next one are the same place in the text.
    const found = view.placeOf(view.indexAt({ x: x + 1, y: y + 5 }));
    expect([found.x, found.y], `at ${index}`).toEqual([x, y]);
  }
  expect([view.indexAt({ x: -50, y: -50 }), view.indexAt({ x: 999, y: 999 })]).toEqual([0, text.length]);
});

test('a selection covers the letters that it has on each line, and hides the caret', () => {
  const view = new TextView({ style, lineHeight: 30 });
  view.setText('Hello\nDara');
  view.showCaret(2);
  view.showSelection(2, 8);
  const [highlight] = view.children;
  const { x, y, right, bottom } = highlight!.getLocalBounds();
  const [start, end] = [view.placeOf(2), view.placeOf(5)];
  // From the middle of the first line to its end, and from the beginning of the second one.
  expect([x, y, right, bottom]).toEqual([0, start.y, end.x, view.placeOf(8).y + view.textHeight]);
  expect([view.caret.visible, highlight!.visible]).toEqual([false, true]);
  view.showCaret(8);
  expect([view.caret.x, highlight!.visible]).toEqual([view.placeOf(8).x, false]);
});
