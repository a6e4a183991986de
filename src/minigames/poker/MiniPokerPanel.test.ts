import { Text } from 'pixi.js';
import type { Bounds } from 'pixi.js';
import { expect, test } from 'vitest';
import { defaultSkin } from '../../../sandbox/games/minigames/config.ts';
import { MiniBench } from '../../../test/miniBench.ts';
import { GameId } from '../../net/protocol/gameIds.ts';
import type { MiniPokerGame } from './MiniPokerGame.ts';

test('the waiting line stands in the middle, and a long one takes the room of buttons that are switched off', async () => {
  const ConfigButton = { btnHistory: false, btnRank: false, btnHelp: true };
  const bench = await MiniBench.playing('iconPoker', undefined, { ...defaultSkin, MiniPokerConfig: { ConfigButton } });
  const { compoBackground, compoButton } = (bench.node('miniPoker') as MiniPokerGame).componentManager;
  const placeOf = (text: string): Bounds => {
    compoBackground.updateTextWaiting(text);
    return compoBackground.children.find((part) => part instanceof Text && part.text === text)!.getBounds();
  };
  const { x, width } = compoBackground.getBounds();
  const middle = x + width / 2;
  const lines = ['Next spin in 2', 'The next spin begins in 2 seconds'].map(placeOf);
  expect(lines.map(({ left, right }) => Math.round((left + right) / 2))).toEqual([middle, middle]);
  expect(placeOf(`Next spin in 2 seconds${' from now on'.repeat(3)}`).right).toBeLessThan(compoButton.getBounds().left);
});

test('a popup that opens while the cards turn down holds an automatic spin back, and closing it lets the spin begin', async () => {
  const bench = await MiniBench.playing('iconPoker');
  const { balance } = bench;
  bench.order(GameId.MINI_POKER, 'nothing');
  bench.tap('miniPokerAuto', 'miniPokerSpin', 'miniPoker_btnHelp');
  bench.pass(20);
  expect(bench.balance).toBe(balance);
  bench.tap('miniPopupClose');
  bench.pass(10);
  expect(bench.balance).toBeLessThan(balance);
});
