/*
 * Follows runs of free spins from the winning spin to their result, with the sandbox server giving
 * the ordered outcomes. The tests count the spin requests and watch the board, the button and the
 * flying scatters, also across a lost connection and a return to the game. Each test starts on a
 * new bench that has already been taken past the play button.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { luckyDragonsConfig } from '../../../../../sandbox/games/luckydragons/config.ts';
import { luckyDragons } from '../../../../../sandbox/games/luckydragons/server.ts';
import { isShown, shownTexts } from '../../../../../test/benchParts.ts';
import { SlotBench } from '../../../../../test/slotBench.ts';
import { SlotCommand } from '../../../../net/protocol/slots.ts';
import * as game from '../index.ts';
import type { LuckyDragonGameMovie } from '../LuckyDragonGameMovie.ts';
import { ItemScatter } from './ItemScatter.ts';

let bench: SlotBench<LuckyDragonGameMovie>;
beforeEach(() => {
  bench = new SlotBench(luckyDragons, game, luckyDragonsConfig);
  // `play` is declared further down, which works because the hook runs only after the whole module
  // has been evaluated.
  play();
});
afterEach(() => bench.leave());

const play = (): void => {
  bench.tap('btnPlay');
  bench.pass(0.5);
};
const spins = (): number => bench.sent.filter(({ cmd }) => cmd === SlotCommand.TURNING).length;
const spinButton = () => bench.scene.componentController.compoButton.btnSpin;
const isOver = (): boolean => bench.scene.displayController.step === 'endFreeSpins';
/**
 * During a run this result adds two free spins.
 */
const twoScatters = ['9,10,11,12', '2,11,12,9', '10,2,9,11', '12,12,11,10', '9,10,11,12'];
const beasts = ['4,9,9,10', '4,10,10,9', '4,9,10,11', '9,10,11,12', '9,10,11,12'];

test('each free spin is asked for once, those too that scatters add', () => {
  bench.order('free spins', 'no win', twoScatters, ...Array<string>(10).fill('no win'));
  spinButton().onClick();
  bench.passUntil(isOver);
  // One paid spin, the ten free ones it wins and the two that `twoScatters` adds.
  expect(spins()).toBe(1 + 12);
});

test('spins that scatters add are counted on the spin button when the scatters have been seen', () => {
  bench.order('free spins', 'no win', twoScatters);
  spinButton().onClick();
  const { gameBoard, componentController } = bench.scene;
  bench.passUntil(() => gameBoard.currentFreeSpin === 2);
  const counts = (): string[] => shownTexts(componentController.compoButton);
  // The board already has 10 - 2 + 2 = 10 spins left, while the button still shows the 8 from
  // before the scatters.
  expect([gameBoard.totalFreeSpin, counts().includes('8'), counts().includes('10')]).toEqual([10, true, false]);
  bench.passUntil(() => gameBoard.currentFreeSpin === 3);
  expect(counts()).toContain('9');
});

test('free spins are announced when the last scatter has flared up and gone', () => {
  bench.order('free spins');
  spinButton().onClick();
  const flying = (): unknown[] =>
    bench.scene.getChildrenByLabel(/./, true).filter((node) => node instanceof ItemScatter && isShown(node));
  // Without this wait the empty list at the end would prove nothing, as no scatter might have
  // flown yet.
  bench.passUntil(() => flying().length > 0);
  bench.passUntil(() => isShown(bench.scene.getChildByLabel('txtFooter', true)!));
  expect(flying()).toEqual([]);
});

test.each([1, 4, 6, 9, 12])('a connection lost %i s after the winning spin changes nothing', (seconds) => {
  bench.order('free spins', ...Array<string>(10).fill('no win'));
  spinButton().onClick();
  bench.pass(seconds);
  bench.whileCutOff(() => bench.pass(0.5));
  bench.passUntil(isOver);
  // A spin asked for again after the break would raise this count, and a lost one would lower it.
  expect(spins()).toBe(1 + 10);
  expect(bench.scene.gameBoard.totalFreeSpin).toBe(0);
});

test('a run that was left in the middle goes on with its stake when the player comes back and plays', () => {
  bench.order('free spins', ...Array<string>(10).fill('no win'));
  spinButton().onClick();
  bench.passUntil(() => bench.scene.gameBoard.totalFreeSpin === 6);
  bench.comeBack();
  bench.pass(10);
  // Counted after the return and the ten seconds of waiting, so that the comparison covers just
  // the requests that follow `play`.
  const before = spins();
  expect(bench.scene.gameBoard).toMatchObject({ totalFreeSpin: 6, betMoney: 500 });
  play();
  bench.passUntil(isOver);
  expect(spins()).toBe(before + 6);
});

test('a bonus game that the last free spin opens comes before the result of the run', () => {
  bench.order('free spins', ...Array<string>(9).fill('no win'));
  spinButton().onClick();
  // Nine of the ten spins are over and the reels stand still, so the outcome ordered next falls to
  // the last one.
  bench.passUntil(() => bench.scene.gameBoard.totalFreeSpin === 1 && !bench.scene.gameBoard.isInScroll);
  bench.portal.outcomes.order('416 meter', [99, 1000]);
  bench.portal.outcomes.order('416 coins', [1, 1, 1]);
  bench.order(beasts);
  const { compoBonusGame } = bench.scene.componentController;
  bench.passUntil(() => compoBonusGame!.visible);
  // Three coins are picked, matching the three values ordered for them above.
  for (const coin of [0, 1, 2]) bench.tap(`coin${coin}`);
  bench.pass(5);
  bench.tap('btnCloseMiniGame');
  bench.passUntil(isOver);
  expect(bench.scene.getChildByLabel('txtTitle', true)).toMatchObject({ visible: true });
});
