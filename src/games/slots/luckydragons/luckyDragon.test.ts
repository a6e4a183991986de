/*
 * Plays whole rounds of the game against the sandbox server and checks what a player would notice:
 * the balance, the symbols, the notices and the requests sent. A test orders its outcomes first,
 * clicks the spin button, then moves time on with `pass` or `passUntil` before it looks at the
 * scene. The `bench` variable is shared by the helpers and replaced for each test, so nothing read
 * from an earlier bench may be kept.
 */
import { gsap } from 'gsap';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { luckyDragonsConfig } from '../../../../sandbox/games/luckydragons/config.ts';
import { luckyDragons } from '../../../../sandbox/games/luckydragons/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import * as game from './index.ts';
import type { LuckyDragonGameMovie } from './LuckyDragonGameMovie.ts';

let bench: SlotBench<LuckyDragonGameMovie>;
/**
 * A test that needs another balance calls this again, and must leave the first bench itself,
 * because `afterEach` leaves only the latest one.
 */
const start = (balance?: number): void => {
  bench = new SlotBench(luckyDragons, game, luckyDragonsConfig, balance);
  bench.tap('btnPlay');
  bench.pass(0.5);
};

beforeEach(() => start());
afterEach(() => bench.leave());

const shown = (): number => bench.amount();
const spinButton = () => bench.scene.componentController.compoButton.btnSpin;
const spin = (outcome: unknown): void => {
  bench.order(outcome);
  spinButton().onClick();
};
/** Closes popups as a player would. */
const isIdle = (): boolean => {
  // Asking has a side effect: `passUntil` repeats this check, so popups that open later are closed
  // as well.
  bench.scene.displayController.effectWin?.hide();
  bench.scene.displayController.closeFreeSpin();
  return spinButton().enabled;
};

test.each(['no win', 'small win', 'big win', 'jackpot'])(
  'after a spin with %s the screen shows the balance',
  (outcome) => {
    const before = bench.balance;
    spin(outcome);
    // The stake of 500 is added back to get the win alone: a loss takes 10000 to 9500, and 9500 -
    // 10000 + 500 is 0.
    const won = bench.balance - before + 500;
    expect(shown(), 'the stake is gone, the win still to come').toBe(before - 500);
    bench.passUntil(isIdle);
    bench.pass(10);
    expect(shown()).toBe(bench.balance);
    expect(won > 0).toBe(outcome !== 'no win');
  },
);

test('the symbols of a jackpot stand out until the next spin', () => {
  spin('jackpot');
  bench.passUntil(isIdle);
  bench.pass(5);
  const { visibleCells } = bench.scene.componentController.compoGroupScrollLine;
  // White is no tint at all, so the filter keeps just the cells that aren't darkened.
  expect(visibleCells.filter(({ tint }) => tint === 0xffffff).map(({ type }) => type)).toEqual([100, 100, 100]);
});

test('the reels stop on the result', () => {
  // Each string is one reel. The same strings are expected back from the columns, which checks the
  // order of reels and of rows.
  spin(['9,10,11,12', '1,9,9,9', '2,3,4,5', '6,7,8,100', '12,11,10,9']);
  bench.passUntil(isIdle);
  const { listLineScroll } = bench.scene.componentController.compoGroupScrollLine;
  expect(listLineScroll.map(({ visibleCells }) => visibleCells.map(({ type }) => type).join())).toEqual([
    '9,10,11,12',
    '1,9,9,9',
    '2,3,4,5',
    '6,7,8,100',
    '12,11,10,9',
  ]);
});

test('free spins go on by themselves to their end and cost nothing', () => {
  const before = bench.balance;
  bench.order('free spins', ...Array<string>(10).fill('no win'));
  spinButton().onClick();
  bench.passUntil(isIdle);
  const { gameBoard } = bench.scene;
  expect(gameBoard).toMatchObject({ totalFreeSpin: 0, isFreeSpin: false });
  expect(bench.sent.length).toBeGreaterThan(10);
  expect(bench.balance).toBeGreaterThanOrEqual(before - 500);
  expect(shown()).toBe(bench.balance);

  // With no money in the wallet or on the screen, a click could send a request only if the game
  // still took the spin for a free one.
  bench.portal.wallet.set(1001, 0);
  gameBoard.takeBalance(0);
  const { length } = bench.sent;
  spinButton().onClick();
  expect(bench.sent, 'the spin after them is no free one').toHaveLength(length);
});

test("the coins that fall for a run's result don't hide its amount", () => {
  bench.order('free spins', ...Array<string>(10).fill('no win'));
  spinButton().onClick();
  bench.passUntil(() => bench.scene.displayController.step === 'endFreeSpins');
  // Later children are drawn on top, so the coins must come before the three texts.
  const fromBack = bench.scene.getChildByLabel('txtNumber', true)!.parent!.children.map(({ label }) => label);
  expect(fromBack.slice(-4)).toEqual(['EffectCoinWin', 'txtTitle', 'txtNumber', 'txtFooter']);
});

test('automatic spins end when the coins do, and a refused spin gives the button back', () => {
  bench.leave();
  // Enough for three spins of 500 with 200 left over. The refused spin costs nothing but is sent
  // too, which makes four requests.
  start(1700);
  bench.order('refused', 'no win', 'no win', 'no win');
  spinButton().onClick();
  expect(bench.notices).toHaveLength(1);
  expect(isIdle()).toBe(true);

  bench.scene.gameBoard.autoSpinSelected = true;
  spinButton().onClick();
  bench.passUntil(() => bench.notices.length === 2);
  expect(bench.balance).toBe(200);
  expect(bench.sent.filter(({ cmd }) => cmd === SlotCommand.TURNING)).toHaveLength(4);
});

const beasts = ['4,9,9,10', '4,10,10,9', '4,9,10,11', '9,10,11,12', '9,10,11,12'];

test.each([
  ['the reels turn', 'big win', 1],
  ['a win is counted up', 'big win', 4],
  ['scatters fly', 'free spins', 7],
  ['free spins are announced', 'free spins', 11],
  ['the first one begins', 'free spins', 15],
  ['points fly to the meter', beasts, 4],
  ['the doors close', beasts, 6],
  ['coins can be picked', beasts, 12],
])('nothing of the game happens after it has been left while %s', (_what, outcome, seconds) => {
  // Compared by identity, so only the rows that pass this very array order a meter result.
  if (outcome === beasts) bench.portal.outcomes.order('416 meter', [99, 1000]);
  spin(outcome);
  bench.pass(seconds);
  const { length } = bench.sent;
  bench.leave();
  // Timers left behind get 30 seconds to fire and betray themselves by a request, a tween or a
  // frame listener.
  bench.pass(30);
  expect(bench.sent).toHaveLength(length);
  expect(gsap.globalTimeline.getChildren().map((left) => left.vars)).toEqual([]);
  expect(EnterFrameInfo.listEnterFrameFunc).toEqual([]);
});
