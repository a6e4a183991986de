import { Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { NodeJP } from './NodeJP.ts';

test("a jackpot winner's long name stays on its plate", () => {
  const ticker = new NodeJP('AtlasTop', { x: 0, y: 0, style: { fontFamily: 'Arial', fontSize: 18 } });
  ticker.init();
  const name = ticker.children[0]!.children.find((part) => part instanceof Text)!;
  const widths = ['Dara', 'WWWWWWWWWWWWWWWWWWWWWWWW'].map((NickName) => {
    ticker.updateData([{ NickName, WinCoin: 5000, JackpotType: 1 }]);
    return name.x + name.width;
  });
  expect(widths[0]).toBeLessThan(150);
  expect(widths[1]).toBeCloseTo(210);
});
