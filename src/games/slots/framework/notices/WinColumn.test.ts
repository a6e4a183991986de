import { gsap } from 'gsap';
import { expect, test } from 'vitest';
import { passTweens } from '../../../../../test/passTweens.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import type { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { WinColumn } from './WinColumn.ts';

test('a full list shows its newest line and cuts none at the top, after a drag too', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const column = new WinColumn({ x: 0, y: 0, width: 100, height: 50 });
  const area = column.children[0] as ScrollArea;
  const lines = [18, 30, 18, 18].map((height) => Graphics.Rectangle(0, 0, 100, height, 0));
  for (const line of lines) column.addLine(line, 10);
  passTweens(1);
  const tops = () => lines.map((line) => line.y + area.content.y);
  expect(tops()).toEqual([-48, -30, 0, 18]);

  area.scrollTo(0, -10);
  area.onScrollStop?.(0, area.content.y);
  passTweens(1);
  expect(tops()).toEqual([-18, 0, 30, 48]);
});
