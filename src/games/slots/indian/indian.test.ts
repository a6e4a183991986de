import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { indianConfig } from '../../../../sandbox/games/indian/config.ts';
import { indian } from '../../../../sandbox/games/indian/server.ts';
import { indianTexts } from '../../../../sandbox/games/indian/texts.ts';
import { textsIn } from '../../../../sandbox/lang/Texts.ts';
import { fingerOn, middleOf } from '../../../../test/benchParts.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import { ResourceManager } from '../../../net/resources/ResourceManager.ts';
import { Arrow } from '../../../rules/slots/boardWalk.ts';
import * as game from './index.ts';
import { IndianBonusResultItem } from './bonus/IndianBonusResultItem.ts';
import type { IndianGameMovie } from './IndianGameMovie.ts';

const START = 100_000;
const STAKE = 500;
const { up, down, left, right } = Arrow;
/** On the board of an ordered walk. The first of them finds the symbol that pays three times. */
const WALKS = { coins: [up, down, down], both: [up, left, down, down], nothing: [right, down] };
const TO_SCATTER_ALONE = [left, down];

let bench: SlotBench<IndianGameMovie>;
beforeEach(() => {
  // No atlas is loaded here, and each missing picture is logged.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(ResourceManager, 'loadAtlas').mockResolvedValue();
  Object.assign(PreLoaderConfig, { MessagesConfig: textsIn('en', [indianTexts]) });
  bench = new SlotBench(indian, game, indianConfig, START);
});
afterEach(() => bench.leave());

const board = () => bench.scene.gameBoard;
const parts = () => bench.scene.componentController;
const find = (label: string) => bench.scene.getChildByLabel(label, true);
const times = (count: number, outcome: string): string[] => Array<string>(count).fill(outcome);
const picks = () => bench.count(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX);

function startWalk(arrows: number[], ...spins: string[]): void {
  bench.portal.outcomes.order(`${indian.id} walk`, arrows);
  bench.spin(...(spins.length > 0 ? spins : ['bonus']));
}

function pick(count = 1): void {
  for (let done = 0; done < count; done++) {
    bench.passUntil(() => find('card1')!.interactive === true);
    bench.tap('card1');
  }
}

/** Closes the result of a run if one comes, and checks that the player has the game back with the right balance. */
function expectRest(): void {
  bench.passUntil(() => {
    if (bench.scene.displayController.step === 'endFreeSpins') parts().compoFreeSpin!.closeFreeSpin();
    return parts().compoButton.btnSpin.enabled;
  });
  bench.pass(4);
  expect(parts().compoButton.btnBetAll.enabled).toBe(true);
  expect(bench.amount()).toBe(bench.balance);
}

describe('the choice of columns', () => {
  test('it sets the stake, the request and the shades', () => {
    expect(find('maskLineChoice')!.x).toBe(648);
    bench.tap('btnGiamDongCuoc');
    bench.tap('btnGiamDongCuoc');
    bench.spin('no win');
    expectRest();
    expect(find('maskLineChoice')!.x).toBe(356);
    expect(bench.sent).toEqual([{ cmd: 2, bm: 180, ddc: 3, ias: false }]);
    expect(bench.balance).toBe(START - 180);
  });

  test('scatters in shaded cells start no run', () => {
    bench.tap('btnTangDongCuoc');
    bench.spin(['4,9,10', '4,11,12', '13,14,4', '4,9,10', '11,4,12']);
    expectRest();
    expect(bench.count()).toBe(1);
  });

  test('bet-all takes the most columns that can be paid', () => {
    bench.fillWallet(299);
    bench.comeBack();
    bench.tap('btnBetAll');
    expect([board().totalRowBet, board().betMoney]).toEqual([3, 180]);
  });
});

test('wins are shown one by one, and the player need not wait for them', () => {
  bench.spin('two wins');
  bench.passUntil(() => parts().compoButton.btnSpin.enabled);
  expect(find('itemResult')!.visible).toBe(false);
  bench.pass(0.1);
  for (const { wcoin } of board().resultData) {
    bench.pass(1);
    expect(bench.amount('txtLineWin')).toBe(wcoin);
  }
  expectRest();
});

test.each(['collect', 'jackpot', 'refused'])('the controls come back after "%s"', (outcome) => {
  bench.spin(outcome);
  expectRest();
  expect([bench.count(), bench.count(SlotCommand.START_MINI_GAME)]).toEqual([1, 0]);
});

test('it plays without the lists and the notices', () => {
  bench.leave();
  Object.assign(PreLoaderConfig, {
    IsShowListBetCoin: false,
    CompoNotify: { visible: false },
    CompoListNumRowBet: { ...PreLoaderConfig.CompoListNumRowBet, isShow: false },
  });
  bench.enter();
  bench.tap('btnTangTienCuoc');
  bench.spin('small win');
  expectRest();
  expect(() => bench.tap('btnGiamDongCuoc')).toThrow("can't be tapped");
});

test('automatic play goes on after a big win, and stops with a notice when the coins run out', () => {
  bench.tap('btnAutoSpin');
  bench.spin('big win', 'no win');
  bench.passUntil(() => bench.count() === 2);
  bench.setBalance(STAKE - 1);
  expectRest();
  expect([bench.count(), bench.notices.length]).toEqual([2, 1]);
});

test('scatters in a run add spins, and only the first spin is paid', () => {
  bench.spin('free spins', 'extra spins', ...times(9, 'no win'));
  bench.passUntil(() => board().currentFreeSpin === 1);
  expect(bench.text('txtBtnQuay')).toBe('7');
  expectRest();
  expect(bench.count()).toBe(11);
  expect(bench.balance).toBeGreaterThanOrEqual(START - STAKE);
});

describe('the bonus game', () => {
  test.each([
    { name: 'coins', arrows: WALKS.coins, rate: 3, freeSpins: 0 },
    { name: 'coins and free spins', arrows: WALKS.both, rate: 4, freeSpins: 2 },
    { name: 'free spins alone', arrows: TO_SCATTER_ALONE, rate: 0, freeSpins: 2 },
    { name: 'nothing', arrows: WALKS.nothing, rate: 0, freeSpins: 0 },
  ])('a walk that wins $name is paid and empties the meter', ({ arrows, rate, freeSpins }) => {
    startWalk(arrows, 'bonus', ...times(freeSpins, 'no win'));
    const expected = bench.balance + rate * board().bonusCoin;
    pick(arrows.length);
    expectRest();
    expect([bench.balance, bench.count()]).toEqual([expected, 1 + freeSpins]);
    expect([bench.text('txtBonusInfo'), bench.count(SlotCommand.START_MINI_GAME)]).toEqual(['0/99', 1]);
  });

  test('its free spins follow also when the server tells only their number', () => {
    bench.rewrite((message) => {
      const { cmd, rd, itx, iid, wcoin, fs, ied } = message;
      if (cmd === SlotCommand.START_MINI_GAME) return { cmd, rd };
      return cmd === SlotCommand.CHOOSE_BONUS_ITEMS_INDEX ? { cmd, rd, itx, iid, wcoin, fs, ied } : message;
    });
    startWalk(WALKS.both, 'bonus', 'no win', 'no win');
    pick(WALKS.both.length);
    expectRest();
    expect(bench.count()).toBe(3);
  });

  test('free spins won after the last free spin continue that run', () => {
    startWalk(TO_SCATTER_ALONE, 'free spins', 'last free spin', 'bonus', 'no win', 'no win');
    pick(2);
    bench.passUntil(() => bench.scene.displayController.step === 'endFreeSpins');
    expect(board().currentFreeSpin).toBe(3);
    expectRest();
  });

  test('the lines beside the board count the coins and the free spins that were won', () => {
    startWalk(TO_SCATTER_ALONE, 'bonus', ...times(30, 'no win'));
    const lines = (): string[] =>
      bench.scene
        .getChildrenByLabel(/./, true)
        .flatMap((node) => (node instanceof IndianBonusResultItem ? node.txtResult.text : []));
    pick(2);
    bench.passUntil(() => board().totalFreeInBonus > 0);
    const { totalFreeInBonus, totalCoinInBonus } = board();
    const isTold = (): boolean => lines()[1] === String(totalFreeInBonus);
    bench.passUntil(() => isTold() || lines().length === 0);
    expect(lines()).toEqual([Coin(board().setBetRate(totalCoinInBonus)), String(totalFreeInBonus)]);
  });

  test('a spin that also starts a run plays the bonus game first', () => {
    startWalk(TO_SCATTER_ALONE, 'bonus and free spins', ...times(10, 'no win'));
    pick(2);
    expectRest();
    expect(bench.count()).toBe(11);
  });

  test('in automatic play the cards pick themselves and take no taps, until the end', () => {
    bench.tap('btnAutoSpin');
    startWalk(WALKS.coins, 'bonus', 'no win');
    bench.passUntil(() => picks() === 1);
    bench.pass(3);
    expect(find('card1')!.interactive).toBe(false);
    bench.passUntil(() => bench.count() === 2);
    expect(picks()).toBe(WALKS.coins.length);
  });

  test('a second tap before the answer sends nothing, and a refused pick can be made again', () => {
    startWalk(WALKS.coins, 'bonus', 'refused pick');
    pick();
    expect(bench.notices).toHaveLength(1);
    bench.whileCutOff(() => pick(2));
    expect(picks()).toBe(2);
    pick(2);
    expectRest();
  });

  test('a card that is tapped while the connection is away turns when it is back, and no other', () => {
    startWalk(WALKS.coins);
    const expected = bench.balance + 3 * board().bonusCoin;
    pick();
    bench.passUntil(() => find('card1')!.interactive === true);
    bench.cut();
    pick(2);
    bench.pass(20);
    bench.connect();
    bench.pass(10);
    bench.whileCutOff(() => {});
    bench.pass(10);
    expect(picks()).toBe(3);
    pick();
    expectRest();
    expect(bench.balance).toBe(expected);
  });

  test.each<[string, () => void]>([
    ['the last answer is lost', () => bench.whileCutOff(() => pick())],
    ['the player leaves before the last pick', () => (bench.comeBack(), pick())],
    ['the connection is lost under the end popup', () => (pick(), bench.pass(4), bench.whileCutOff(() => {}))],
  ])('it is paid once when %s', (_, interrupt) => {
    startWalk(WALKS.coins);
    const expected = bench.balance + 3 * board().bonusCoin;
    pick(2);
    interrupt();
    expectRest();
    expect(bench.balance).toBe(expected);
  });

  test('the result of a run has its prize, also when the last answer is lost', () => {
    startWalk(WALKS.coins, 'free spins', 'last free spin', 'bonus');
    pick(2);
    const prize = 3 * board().bonusCoin;
    bench.whileCutOff(() => pick());
    bench.passUntil(() => bench.scene.displayController.step === 'endFreeSpins');
    bench.pass(4);
    expect(bench.amount('txtNumber')).toBe(board().coinWin + prize);
  });

  test('no button takes a tap before the backdrop has gone', () => {
    startWalk(WALKS.coins);
    pick(WALKS.coins.length);
    bench.passUntil(() => find('popupEndBonus') !== null);
    bench.passUntil(() => find('popupEndBonus') === null);
    bench.pass(0.5);
    const auto = find('btnAutoSpin')!;
    const { x, y } = middleOf(auto);
    const hit = (): Container | null => fingerOn(bench.scene)(x, y);
    expect(hit()).not.toBe(auto);
    bench.pass(1);
    expect(hit()).toBe(auto);
  });

  test('leaving in the middle leaves no animation behind', () => {
    startWalk(WALKS.both);
    pick();
    bench.pass(1.2);
    bench.leave();
    bench.pass(0.1);
    expect(gsap.globalTimeline.getChildren()).toHaveLength(0);
  });
});
