import { afterEach, beforeEach, expect, test } from 'vitest';
import { luckyDragonsConfig } from '../../../../../sandbox/games/luckydragons/config.ts';
import { luckyDragons } from '../../../../../sandbox/games/luckydragons/server.ts';
import { SlotBench } from '../../../../../test/slotBench.ts';
import { SlotCommand } from '../../../../net/protocol/slots.ts';
import * as game from '../index.ts';
import type { LuckyDragonGameMovie } from '../LuckyDragonGameMovie.ts';

let bench: SlotBench<LuckyDragonGameMovie>;
beforeEach(() => {
  bench = new SlotBench(luckyDragons, game, luckyDragonsConfig);
  play();
  // Tigers are the first, the third and the fifth coin.
  bench.portal.outcomes.order('416 coins', [2, 1, 2, 3, 2, 4, 5, 1, 1, 3, 3, 4, 4, 5, 5]);
});
afterEach(() => bench.leave());

const play = (): void => {
  bench.tap('btnPlay');
  bench.pass(0.5);
};
const beasts = ['4,9,9,10', '4,10,10,9', '4,9,10,11', '9,10,11,12', '9,10,11,12'];
const withScatters = ['4,9,9,10', '4,2,10,9', '4,2,10,11', '9,2,11,12', '9,10,11,12'];
const scene = () => bench.scene;
const sent = (command: number): number => bench.sent.filter(({ cmd }) => cmd === command).length;
const spinWithFullMeter = (reels: string[]): void => {
  bench.portal.outcomes.order('416 meter', [99, 1000]);
  bench.order(reels);
  scene().componentController.compoButton.btnSpin.onClick();
};
const isPicking = (): boolean => scene().componentController.compoBonusGame!.visible;

test('a full meter opens the bonus game, which pays three of a kind and gives the reels back', () => {
  spinWithFullMeter(beasts);
  bench.passUntil(isPicking);
  expect(sent(SlotCommand.START_MINI_GAME)).toBe(1);
  const before = bench.balance;
  for (const coin of ['coin0', 'coin1', 'coin2', 'coin4']) {
    bench.tap(coin);
    expect(() => bench.tap(coin), 'a picked coin').toThrow();
  }
  expect(() => bench.tap('coin3'), 'after the end').toThrow();
  expect(bench.balance - before).toBeGreaterThanOrEqual(20_000);
  bench.pass(5);
  bench.tap('btnCloseMiniGame');
  bench.passUntil(() => scene().componentController.compoButton.btnSpin.enabled);
  bench.pass(3);
  expect(isPicking()).toBe(false);
  expect(bench.amount()).toBe(bench.balance);
  expect(scene().componentController.compoBonusInfo).toMatchObject({ currentPoint: 0 });
});

test('a tap on the prize closes the game, but one that was meant for a coin does not', () => {
  spinWithFullMeter(beasts);
  bench.passUntil(isPicking);
  for (const coin of ['coin0', 'coin2', 'coin4']) bench.tap(coin);
  bench.passUntil(() => scene().getChildByLabel('bgNotifyWin', true)!.visible);
  for (const isOpen of [true, false]) {
    bench.pass(0.3);
    bench.tap('bgNotifyWin');
    bench.pass(2);
    expect(isPicking()).toBe(isOpen);
  }
});

test('coins that are tapped before an answer has come open one after another, also when that was a refusal', () => {
  spinWithFullMeter(beasts);
  bench.passUntil(isPicking);
  bench.latency = 0.3;
  for (const coin of ['coin1', 'coin1', 'coin5']) bench.tap(coin);
  bench.pass(2);
  scene().requestController.sendIndexItemMiniGame(99);
  bench.tap('coin3');
  bench.pass(1);
  bench.tap('coin6');
  bench.pass(2);
  expect(bench.sent.flatMap(({ itx }) => itx ?? [])).toEqual([1, 5, 99, 6, 3]);
});

test('a lost connection costs neither the start, nor a coin, nor the prize', () => {
  spinWithFullMeter(beasts);
  bench.whileCutOff(() => bench.pass(8));
  bench.passUntil(isPicking);
  bench.tap('coin0');
  bench.whileCutOff(() => {
    bench.tap('coin2');
    bench.tap('coin6');
    bench.pass(2);
  });
  bench.cut();
  bench.tap('coin7');
  bench.connect();
  bench.pass(2);
  for (const coin of ['coin2', 'coin6', 'coin7']) expect(() => bench.tap(coin), `${coin} is open`).toThrow();
  bench.whileCutOff(() => bench.tap('coin4'));
  bench.pass(5);
  bench.tap('btnCloseMiniGame');
  bench.passUntil(() => scene().componentController.compoButton.btnSpin.enabled);
  expect(sent(SlotCommand.TURNING)).toBe(1);
});

test('free spins that were won with it begin after it, and automatic spins pick by themselves', () => {
  scene().gameBoard.autoSpinSelected = true;
  spinWithFullMeter(withScatters);
  bench.passUntil(isPicking);
  bench.order('no win');
  bench.passUntil(() => scene().gameBoard.isFreeSpin);
  expect(sent(SlotCommand.TURNING)).toBe(2);
  expect(scene().gameBoard.totalFreeSpin).toBe(9);
});

test('a bonus game that was left continues with the same coins after Play', () => {
  spinWithFullMeter(beasts);
  bench.passUntil(isPicking);
  bench.tap('coin0');
  bench.comeBack();
  bench.pass(5);
  expect(isPicking()).toBe(false);
  play();
  bench.passUntil(isPicking);
  expect(() => bench.tap('coin0')).toThrow();
  for (const coin of ['coin2', 'coin4']) bench.tap(coin);
  bench.pass(5);
  bench.tap('btnCloseMiniGame');
  bench.passUntil(() => scene().componentController.compoButton.btnSpin.enabled);
});

test('a refused pick leaves its coin free, and the server refuses spins until the game is over', () => {
  spinWithFullMeter(beasts);
  bench.passUntil(isPicking);
  const { requestController } = scene();
  requestController.sendIndexItemMiniGame(99);
  const { balance } = bench;
  requestController.sendRollNormal();
  expect([bench.notices.length, bench.balance]).toEqual([2, balance]);
  bench.tap('coin0');
  expect(() => bench.tap('coin0')).toThrow();
});

test('a bonus game whose start was unreadable is asked for again when the server refuses the next spin', () => {
  spinWithFullMeter(beasts);
  bench.whileSilent(() => bench.passUntil(() => sent(SlotCommand.START_MINI_GAME) === 1));
  scene().receiveController!.onUnreadableFrame();
  bench.tap('btnSpin');
  bench.passUntil(isPicking, 5);
});

test('automatic play closes the finished game even when another count-down has replaced its toast', () => {
  scene().gameBoard.autoSpinSelected = true;
  spinWithFullMeter(beasts);
  bench.passUntil(() => bench.toast.countDown !== undefined);
  bench.toast.addToastMessageCountDown('Tournament', 100);
  bench.passUntil(() => !isPicking(), 15);
  expect(bench.toast.countDown?.text).toBe('Tournament');
});
