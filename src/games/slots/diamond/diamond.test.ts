import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { diamondConfig } from '../../../../sandbox/games/diamond/config.ts';
import { diamond } from '../../../../sandbox/games/diamond/server.ts';
import { SlotBench } from '../../../../test/slotBench.ts';
import { DiamondSlot } from '../../../net/protocol/diamond.ts';
import type { DiamondGameMovie } from './DiamondGameMovie.ts';
import * as game from './index.ts';
import { heartValueText } from './reels/heartValueText.ts';

// The players' pictures need a phone's files, and the language table belongs to the app around the game.
vi.mock('../../../net/resources/loadTexture.ts', () => ({ loadTexture: () => Promise.resolve(undefined) }));
vi.mock('./speaks.ts', () => ({ speaks: () => false }));

const START = 10_000;
const STAKE = 50;
const TURN = DiamondSlot.TURNING_BONUS_GAME;

let bench: SlotBench<DiamondGameMovie>;
beforeEach(() => {
  // No atlas is loaded here, and each missing picture is logged.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  bench = new SlotBench(diamond, game, diamondConfig, START);
});
afterEach(() => bench.leave());

const board = () => bench.scene.gameBoard;
const display = () => bench.scene.displayController;
const parts = () => bench.scene.componentController;
const times = (count: number, outcome: string): string[] => Array<string>(count).fill(outcome);
const orderTurns = (...turns: string[]) =>
  turns.forEach((turn) => bench.portal.outcomes.order(`${diamond.id} turn`, turn));
const hearts = () =>
  parts()
    .compoBonusGame.getChildByLabel('hearts')!
    .children.map(({ label }) => label)
    .sort();

const untilPopup = () => bench.passUntil(() => display().effectWin.visible);

/** Closes popups as a player would, and checks the balance when the game rests. */
function playToRest(): void {
  for (let second = 0; second < 90; second++) {
    if (display().effectWin.visible) display().effectWin.hide();
    bench.pass(1);
  }
  expect(parts().compoButton.btnSpin.enabled).toBe(true);
  expect(parts().compoBonusGame.visible).toBe(false);
  expect(bench.amount()).toBe(bench.balance);
}

describe('a spin', () => {
  test.each(['no win', 'small win', 'medium win', 'big win', 'jackpot', 'wild reel', 'part wild'])(
    'with "%s" is sent once and ends with the balance of the wallet',
    (outcome) => {
      bench.spin(outcome);
      parts().compoButton.btnSpin.spin();
      playToRest();
      expect(bench.sent.filter(({ cmd }) => cmd === DiamondSlot.TURNING)).toMatchObject([{ bm: 1, ias: false }]);
    },
  );

  test('that is refused costs nothing and gives the controls back', () => {
    bench.spin('refused');
    playToRest();
    expect([bench.notices.length, bench.balance, bench.count()]).toEqual([1, START, 1]);
  });

  test('counts its ways up to the first reel without the symbol', () => {
    bench.spin(['3,3,8', '3,9,10', '3,11,9', '4,5,6', '3,3,7']);
    bench.passUntil(() => bench.text('txtWay') !== '');
    expect([bench.text('txtWay'), bench.amount('txtResultCoin')]).toEqual(['2 Lines', 150]);
  });

  test('shows the multiplier of a wild reel and its win until the next spin', () => {
    const sign = bench.scene.getChildByLabel('rateWild', true)!;
    bench.spin('wild reel');
    playToRest();
    expect([sign.visible, bench.amount('txtCoinWin')]).toEqual([true, bench.balance - START + STAKE]);
    bench.spin('no win');
    expect([sign.visible, bench.amount('txtCoinWin')]).toEqual([false, 0]);
  });

  test('drops a broken answer', () => {
    bench.push(DiamondSlot.TURNING_RESULT, { tr: ['3,3,3'], rates: 'x', rd: [], c: 0 });
    bench.push(TURN, { tr: times(5, '12,12,12'), rates: times(5, '1,1,1'), turn: 1, migp: 0, lock: [], win: 9 });
    bench.spin('small win');
    playToRest();
  });
});

describe('the bet', () => {
  test('goes to the highest level that the balance covers, and wraps from there', () => {
    bench.tap('BtnBetAll');
    expect(bench.amount('txtTotalBetCoin')).toBe(START);
    bench.tap('btnTangTienCuoc');
    expect(bench.amount('txtTotalBetCoin')).toBe(STAKE);
  });

  test('is locked during a spin and its bonus', () => {
    bench.spin('hearts');
    expect(() => bench.tap('btnTangTienCuoc')).toThrow();
    bench.passUntil(() => parts().compoBonusGame.awaitsRequest || bench.count(TURN) > 0);
    expect(() => bench.tap('BtnBetAll')).toThrow();
  });

  test('stops automatic play when the coins have run out', () => {
    bench.tap('BtnBetAll');
    bench.tap('BtnAutoSpin');
    bench.spin('no win');
    playToRest();
    expect([bench.count(), bench.notices.length]).toEqual([1, 1]);
  });
});

describe('free spins', () => {
  test('run by themselves, can win more, and cost one stake', () => {
    bench.spin('free spins', 'more free spins', 'small win', ...times(11, 'no win'));
    playToRest();
    expect(bench.count()).toBe(1 + 8 + 5);
  });

  test('are counted on the spin button from their announcement on', () => {
    bench.spin('free spins', 'no win');
    const counts = new Set<number>();
    bench.passUntil(() => counts.add(parts().compoButton.btnSpin.numFree) && bench.count() === 2);
    const [, ...shown] = counts;
    expect(shown).toEqual([8, 7]);
  });

  test('buy no spin when they end without a win', () => {
    bench.spin('free spins', ...times(8, 'no win'));
    playToRest();
    expect([bench.count(), board().isFreeSpin]).toEqual([9, false]);
  });

  test('are announced after a bonus that came with them', () => {
    orderTurns(...times(3, 'no heart'));
    bench.spin('hearts and free spins', ...times(8, 'no win'));
    playToRest();
    expect([bench.count(), bench.count(TURN)]).toEqual([9, 3]);
  });

  test('end after a bonus in their last spin, with a result that counts its prize', () => {
    bench.portal.outcomes.order(`${diamond.id} run`, 2);
    bench.spin('free spins', 'small win', 'hearts');
    const before = bench.balance;
    untilPopup();
    display().effectWin.hide();
    bench.passUntil(() => bench.amount('txtCoinWinPopup') === bench.balance - before);
    playToRest();
    expect([bench.count(), board().isFreeSpin]).toEqual([3, false]);
  });
});

describe('the heart bonus', () => {
  test('moves the hearts of the row together, and lets the others vanish', () => {
    bench.spin(['8,12,9', '4,12,12', '5,6,7', '10,13,11', '8,9,4']);
    bench.passUntil(() => bench.count(TURN) > 0);
    expect(hearts()).toEqual(['itemHeart13', 'itemHeart23', 'itemHeart33']);
  });

  test('opens also when the server tells the turns only with its start', () => {
    const tr = ['12,4,5', '12,6,7', '12,8,9', '3,4,5', '6,7,8'];
    bench.whileSilent(() => bench.spin('hearts'));
    bench.push(DiamondSlot.TURNING_RESULT, { tr, rates: Array<string>(5).fill('1,0,0'), due: true });
    bench.passUntil(() => bench.count(TURN) > 0, 30);
  });

  test('gives all turns back for a new heart, and pays the sum of the hearts', () => {
    orderTurns('no heart', 'no heart', 'new heart', ...times(3, 'no heart'));
    bench.spin('hearts');
    untilPopup();
    const total =
      board()
        .listRateBonus.flat()
        .reduce((sum, rate) => sum + rate) * STAKE;
    expect([bench.count(TURN), hearts().length]).toEqual([6, 4]);
    bench.passUntil(() => bench.amount('txtCoinWinPopup') === total);
    playToRest();
    expect(bench.balance).toBe(START - STAKE + total);
  });

  test('needs only the moves, the locks and the turns at its start, and no total at its end', () => {
    const { START_MINI_GAME, TURNING_BONUS_GAME } = DiamondSlot;
    bench.rewrite((message) => {
      const { cmd, tr, rates, swap, lock, migp } = message;
      if (cmd === START_MINI_GAME) return { cmd, swap, lock, migp };
      return cmd === TURNING_BONUS_GAME ? { cmd, tr, rates, lock, migp } : message;
    });
    orderTurns('new heart', ...times(3, 'no heart'));
    bench.spin(['8,12,9', '4,12,12', '5,6,7', '10,13,11', '8,9,4']);
    untilPopup();
    expect([bench.count(TURN), hearts().length]).toEqual([4, 4]);
    playToRest();
    expect(bench.amount('txtCoinWin')).toBe(bench.balance - START + STAKE);
  });

  test('shows each turn also when the server does not number them', () => {
    bench.reconnectWithout('turn');
    orderTurns('new heart', ...times(3, 'no heart'));
    bench.spin('hearts');
    untilPopup();
    expect([bench.count(TURN), hearts().length]).toEqual([4, 4]);
  });

  test('ends at once with a full grid', () => {
    orderTurns('full grid');
    bench.spin('hearts');
    untilPopup();
    expect([bench.count(TURN), hearts().length]).toEqual([1, 15]);
  });

  test('sends one turn for a tap and the automatic request together', () => {
    orderTurns(...times(3, 'no heart'));
    bench.spin('hearts');
    bench.passUntil(() => {
      if (parts().compoBonusGame.visible) parts().compoButton.btnSpin.spin();
      return display().effectWin.visible;
    });
    expect([bench.count(), bench.count(TURN), bench.notices]).toEqual([1, 3, []]);
  });

  test('drops the result of a spin that comes in its middle', () => {
    orderTurns(...times(3, 'no heart'));
    bench.spin('hearts');
    bench.passUntil(() => bench.count(TURN) === 1);
    bench.push(DiamondSlot.TURNING_RESULT, { tr: times(5, '3,4,5'), rates: times(5, '0,0,0'), rd: [], c: 0 });
    playToRest();
    expect(bench.count(TURN)).toBe(3);
  });

  test('takes a tap after a refused turn', () => {
    orderTurns('refused', ...times(3, 'no heart'));
    bench.spin('hearts');
    bench.passUntil(() => bench.notices.length > 0);
    bench.tap('btnSpin');
    playToRest();
    expect(bench.count(TURN)).toBe(4);
  });

  test.each([1, 4])('goes on when the answer to turn %i is lost', (turn) => {
    orderTurns('new heart', ...times(3, 'no heart'));
    bench.spin('hearts');
    bench.passUntil(() => parts().compoBonusGame.visible && bench.count(TURN) === turn - 1);
    bench.whileCutOff(() => bench.passUntil(() => bench.count(TURN) === turn));
    untilPopup();
    expect(hearts()).toHaveLength(4);
    playToRest();
    expect([bench.count(TURN), bench.notices]).toEqual([4, []]);
  });

  test.each([0, 2])('goes on at its stake when the player comes back after %i turns', (turns) => {
    orderTurns('new heart', ...times(3, 'no heart'));
    bench.tap('btnTangTienCuoc');
    bench.spin('hearts apart');
    bench.passUntil(() => bench.count(TURN) === turns);
    bench.comeBack();
    untilPopup();
    expect([hearts().length, bench.count(TURN), bench.amount('txtTotalBetCoin')]).toEqual([4, 4, 2 * STAKE]);
    playToRest();
  });

  test('takes its music along when the server has forgotten it', () => {
    const cue = vi.spyOn(bench.scene.soundController, 'cue');
    bench.spin('hearts');
    bench.passUntil(() => parts().compoBonusGame.visible);
    bench.whileCutOff(() => {
      bench.passUntil(() => bench.count(TURN) === 1);
      bench.restartServer();
    });
    playToRest();
    expect(cue.mock.calls.findLast(([name]) => /Background|BG/.test(name))).toEqual(['playSoundBackground']);
  });

  test('marks no win on symbols that have changed places with hearts', () => {
    orderTurns(...times(3, 'no heart'));
    bench.spin(['3,12,9', '4,3,8', '6,3,5', '10,12,11', '8,12,4']);
    playToRest();
    const tints = parts().compoGroupScrollLine.visibleCells.map(({ tint }) => tint);
    expect([new Set(tints), bench.text('txtWay')]).toEqual([new Set([0xffffff]), '1 Line']);
  });

  test.each([
    [0, ''],
    [9999, '9999'],
    [12_500, '12.5k'],
    [2_500_000, '2.5M'],
  ])('writes a value of %i as "%s"', (amount, text) => expect(heartValueText(amount)).toBe(text));
});
