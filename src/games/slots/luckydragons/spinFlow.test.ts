import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { luckyDragonsConfig } from '../../../../sandbox/games/luckydragons/config.ts';
import { luckyDragons } from '../../../../sandbox/games/luckydragons/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { VariableKeys } from '../../../net/protocol/rooms.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import * as game from './index.ts';
import type { LuckyDragonGameMovie } from './LuckyDragonGameMovie.ts';

let bench: SlotBench<LuckyDragonGameMovie>;

function start(balance?: number): void {
  bench = new SlotBench(luckyDragons, game, luckyDragonsConfig, balance);
  bench.tap('btnPlay');
  bench.pass(0.5);
}
beforeEach(() => start());
afterEach(() => bench.leave());

const board = () => bench.scene.gameBoard;
const bar = () => bench.scene.componentController.compoButton;
const isIdle = (): boolean => bar().btnSpin.enabled;
const losses = (count: number): string[] => Array<string>(count).fill('no win');
const passUntilFreeSpinsLeft = (count: number): void =>
  bench.passUntil(() => board().totalFreeSpin === count && !board().isInScroll);

test('no second spin is sent and the bet is locked until the result has been shown', () => {
  bench.spin('no win');
  while (board().isInScroll) {
    bar().btnSpin.spin();
    expect(() => bench.tap('btnTangTienCuoc')).toThrow("can't be tapped");
    bench.pass(0.2);
  }
  expect(bench.count()).toBe(1);
  bench.tap('btnTangTienCuoc');
});

test('switching automatic play off while free spins are announced neither frees the button nor hides the reels', () => {
  bench.order('free spins', ...losses(10));
  bench.tap('btnAutoSpin');
  bench.tap('btnSpin');
  bench.pass(6);
  bench.tap('btnAutoSpin');
  while (!board().isFreeSpin) {
    expect(isIdle()).toBe(false);
    if (board().isInScroll) bar().btnSpin.spin();
    bench.pass(0.2);
  }
  expect(bench.count()).toBe(2);
  expect(bench.scene.componentController.compoGroupScrollLine.listLineScroll.every(({ visible }) => visible)).toBe(
    true,
  );
});

test('a refused free spin gives the button back, and the run continues without coins', () => {
  bench.spin('free spins', 'no win', 'refused', ...losses(9));
  bench.passUntil(() => bench.notices.length === 1);
  bench.portal.wallet.set(bench.player.id, 0);
  bench.push(SlotCommand.UPDATE_COIN, { c: 0 });
  bench.pass(10);
  expect(bench.count()).toBe(3);
  bench.tap('btnSpin');
  bench.passUntil(() => board().isEndFree);
  expect(bench.count()).toBe(12);
});

test('a lost answer to the last free spin ends the run', () => {
  bench.spin('free spins', ...losses(10));
  passUntilFreeSpinsLeft(1);
  const endLook = vi.spyOn(bench.scene.displayController, 'updateBackgroundEndFreeSpin');
  bench.whileCutOff(() => bench.passUntil(() => bench.count() === 11));
  bench.pass(10);
  expect(board()).toMatchObject({ isFreeSpin: false, totalFreeSpin: 0 });
  expect([isIdle(), bench.count(), bench.amount()]).toEqual([true, 11, bench.balance]);
  expect(endLook).toHaveBeenCalledOnce();
});

test('an order that the game cannot deal costs nothing', () => {
  bench.order('big symbols');
  expect(() => bench.tap('btnSpin')).toThrow('No result "big symbols" here, only no win');
  expect(bench.balance).toBe(1_000_000);
});

test('a restored run shows its own stake', () => {
  bench.tap('btnTangTienCuoc');
  bench.spin('free spins');
  bench.comeBack();
  expect(bench.amount('txtTotalBetCoin')).toBe(1000);
});

test('automatic play that runs out of coins gives the button back', () => {
  bench.leave();
  start(700);
  bench.order('no win');
  bench.tap('btnAutoSpin');
  bench.tap('btnSpin');
  bench.passUntil(() => bench.notices.length === 1);
  expect([isIdle(), bench.count()]).toEqual([true, 1]);
});

test.each([
  [SlotCommand.TURNING_RESULT, { tr: null, c: 0 }],
  [SlotCommand.TURNING_RESULT, { tr: ['1,x'], c: 0 }],
  [SlotCommand.TURNING, { c: 5 }],
  [SlotCommand.ERROR_MESSAGE, { msg: {} }],
])('the unreadable answer %i %j allows the next spin', (cmd, body) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  bench.whileSilent(() => bench.tap('btnSpin'));
  expect(isIdle()).toBe(false);
  bench.push(cmd, body);
  expect(isIdle()).toBe(true);
  warn.mockRestore();
});

test('a spin may be answered under the number of its request', () => {
  bench.whileSilent(() => bench.tap('btnSpin'));
  bench.push(SlotCommand.TURNING, { tr: Array<string>(5).fill('9,10,11,12'), c: 0 });
  expect(bench.scene.displayController.step).toBe('reels');
});

test('the bar follows the balance between spins, also as text, and ignores values that are no balance', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const vl = [[VariableKeys.COIN, 0, 4200] as [string, number, number]];
  bench.player.sendEvent('USER_VARIABLES', { r: 1, u: bench.player.id, vl });
  expect(bench.amount()).toBe(4200);
  bench.push(SlotCommand.UPDATE_COIN, { c: '5000' });
  for (const c of [undefined, -1, 'many', null]) {
    bench.push(SlotCommand.UPDATE_COIN, { c });
    bench.push(SlotCommand.START_GAME, { c });
  }
  expect([bench.amount(), AppInfo.userOwner?.coin]).toEqual([5000, 5000]);
  warn.mockRestore();
});

test('a jackpot that the stake does not reach is not paid', () => {
  bench.tap('btnGiamDongCuoc');
  bench.spin('jackpot');
  expect(board().isWinJackpot).toBe(false);
});

test.each([
  [330, 330, 0],
  [5, 100, 1],
])('bet-all with %i coins chooses a stake of %i', (balance, stake, notices) => {
  bench.leave();
  start(balance);
  bench.tap('btnBetAll');
  expect([board().betMoney, bench.notices.length]).toEqual([stake, notices]);
});
