import { afterEach, beforeEach, expect, test } from 'vitest';
import { thanTaiConfig } from '../../../../sandbox/games/thantai/config.ts';
import { thanTai } from '../../../../sandbox/games/thantai/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import * as game from './index.ts';
import type { ThanTaiGameMovie } from './ThanTaiGameMovie.ts';

let bench: SlotBench<ThanTaiGameMovie>;
beforeEach(() => {
  bench = new SlotBench(thanTai, game, thanTaiConfig);
});
afterEach(() => bench.leave());

const winner = ['4,9,10', '4,10,11', '4,11,12', '9,12,10', '10,9,11'];
/** Thirty lines have cost 10 each, and four of them have won 40 times that. */
const afterwards = 1_000_000 - 300 + 4 * 400;
const moved = ['6,7,8', ...winner.slice(0, 4)];

const button = () => bench.scene.componentController.compoButton.btnSpin;
const shownBoard = (): string[] =>
  bench.scene.componentController.compoGroupScrollLine.listLineScroll.map(({ visibleCells }) =>
    visibleCells.map(({ type }) => type).join(),
  );
const balance = (): string =>
  (bench.scene.getChildByLabel('txtCoin', true) as unknown as { text: string }).text.replaceAll('.', '');

test('after a win the reels move on and one new reel turns for nothing, until nothing is won', () => {
  bench.order(winner, moved);
  button().onClick();
  bench.passUntil(() => bench.sent.length === 2);
  expect(shownBoard().slice(1)).toEqual(moved.slice(1));
  expect(button().enabled).toBe(false);

  bench.passUntil(() => button().enabled);
  bench.pass(5);
  expect(shownBoard()).toEqual(moved);
  expect(bench.sent).toHaveLength(2);
  expect(bench.balance).toBe(afterwards);
  expect(balance()).toBe(String(bench.balance));
});

test('a connection that is lost between the two goes on with the same reels', () => {
  bench.order(winner);
  button().onClick();
  bench.pass(1);
  bench.leave();
  bench.enter();
  bench.order(moved);
  bench.passUntil(() => shownBoard().join() === moved.join());
  bench.passUntil(() => button().enabled);
  expect(bench.balance).toBe(afterwards);
});
