import { afterEach, beforeEach, expect, test } from 'vitest';
import { goldenFangConfig } from '../../../../sandbox/games/goldenfang/config.ts';
import { goldenFang } from '../../../../sandbox/games/goldenfang/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { dragon } from '../lineb/symbolKind.ts';
import * as game from './index.ts';
import type { GoldenFangGameMovie } from './GoldenFangGameMovie.ts';

let bench: SlotBench<GoldenFangGameMovie>;
beforeEach(() => {
  bench = new SlotBench(goldenFang, game, goldenFangConfig);
});
afterEach(() => bench.leave());

const bar = () => bench.scene.componentController.compoButton;
const dragonsShown = (): number =>
  bench.scene.componentController.compoGroupScrollLine.visibleCells.filter(({ type }) => type === dragon).length;

test('the dragons of free spins come back in a last spin, and then the player has his win', () => {
  const withDragon = ['13,14,15', '1,16,17', '13,13,13', '14,14,14', '15,1,15'];
  bench.order('free spins', ...Array<string[]>(8).fill(withDragon));
  bar().btnSpin.onClick();
  bench.passUntil(() => bench.sent.length === 10);
  expect(bench.scene.gameBoard.totalDragon, 'no more than there are places').toBe(15);
  bench.passUntil(() => bar().btnSpin.enabled);
  expect(dragonsShown()).toBe(15);
  const shown = bench.scene.getChildByLabel('txtCoin', true) as unknown as { text: string };
  bench.pass(10);
  expect(Number(shown.text.replaceAll('.', ''))).toBe(bench.balance);
  expect(bench.sent).toHaveLength(10);
});
