import { Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { NodeJP } from './NodeJP.ts';

test("a jackpot winner's long name and large win stay on their plate", () => {
  const ticker = new NodeJP('AtlasTop', { x: 0, y: 0, style: { fontFamily: 'Arial', fontSize: 18 } });
  ticker.init();
  const texts = ticker.children[0]!.children.filter((part) => part instanceof Text);
  const edgesOf = (NickName: string, WinCoin: number): number[] => {
    ticker.updateData([{ NickName, WinCoin, JackpotType: 1 }]);
    return texts.map(({ x, width }) => Math.round(x + width));
  };
  expect(Math.max(...edgesOf('Dara', 5000))).toBeLessThan(150);
  expect(edgesOf('WWWWWWWWWWWWWWWWWWWWWWWW', 123_456_789_000_000)).toEqual([210, 210]);
});

test('each list of winners begins with its second, whoever was shown before', () => {
  const ticker = new NodeJP('AtlasTop', { x: 0, y: 0, style: {} });
  ticker.init();
  const first = (...names: string[]): string[] => {
    ticker.updateData(names.map((NickName) => ({ NickName, WinCoin: 5, JackpotType: 1 })));
    return shownTexts(ticker).slice(0, 1);
  };
  expect([first('Dara', 'Sokha', 'Bopha'), first('Rith', 'Chan', 'Mealea')]).toEqual([['Sokha'], ['Chan']]);
});
