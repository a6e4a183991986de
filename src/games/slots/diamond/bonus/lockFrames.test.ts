import { expect, test } from 'vitest';
import { boardFromTexts } from '../../../../rules/slots/board.ts';
import { heartGroups } from '../../../../rules/slots/hearts.ts';
import { lockFrames } from './lockFrames.ts';

const framesOf = (...reels: string[]) => lockFrames(heartGroups(boardFromTexts(reels)));

test('neighbours share one outline, and hearts that touch at a corner do not', () => {
  const edges = framesOf('12,0,0', '12,0,0', '0,12,0').map(({ isFirst, pieces }) => [
    isFirst,
    ...(['left', 'right'] as const).filter((side) => pieces[side].visible),
  ]);
  expect(edges).toEqual([
    [true, 'left'],
    [false, 'right'],
    [true, 'left', 'right'],
  ]);
});

test('the left edge of an upright pair has no gap, whichever group it is', () => {
  const firstCells = framesOf('12,12,0', '0,0,0', '12,12,0').filter(({ isFirst }) => isFirst);
  expect(firstCells.map(({ pieces }) => pieces.left.frame)).toEqual(['DocDai', 'DocDai']);
});
