import { Sprite, Text, Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { SimulatedClock } from '../../../../../test/SimulatedClock.ts';
import { NodeJP } from './NodeJP.ts';

vi.mock('../../../../net/resources/loadTexture.ts', () => ({
  loadTexture: (label: string) => Promise.resolve(new Texture({ label })),
}));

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

test('each winner is shown with their own picture and win', async () => {
  const clock = new SimulatedClock();
  const ticker = new NodeJP('AtlasTop', { x: 0, y: 0, style: {}, showsPictures: true });
  ticker.init();
  ticker.updateData(
    [1, 2, 3].map((n) => ({ NickName: `P${n}`, WinCoin: 5 * n, JackpotType: 1, Image: `http://${n}` })),
  );
  const shown: string[][] = [];
  for (let turn = 0; turn < 4; turn++) {
    await Promise.resolve();
    const pictures = ticker.getChildrenByLabel(/./, true).filter((part) => part instanceof Sprite);
    const address = pictures.map(({ texture }) => texture.label).find((label) => label?.startsWith('http'));
    shown.push([...shownTexts(ticker), address!]);
    for (let frame = 0; frame < 120; frame++) clock.advance(1 / 30);
  }
  const winnerOf = (n: number): string[] => [`P${n}`, String(5 * n), `http://${n}`];
  expect(shown).toEqual([2, 3, 1, 2].map(winnerOf));
});
