import { expect, onTestFinished, test, vi } from 'vitest';
import { oddsOf } from '../sandbox/games/taixiu/odds.ts';
import { Random } from '../sandbox/Random.ts';
import { dealHands, DECK_SIZE, pointOf, rankOf } from '../src/rules/baccarat/hands.ts';
import type { Hands } from '../src/rules/baccarat/hands.ts';
import { isRed } from '../src/rules/betting/doanso.ts';
import { CoinTextFly } from '../src/games/betting/framework/round/CoinTextFly.ts';
import { BETS } from '../src/rules/betting/taixiu.ts';
import type { TaiXiuBet } from '../src/rules/betting/taixiu.ts';
import { BaccaratBench } from './baccaratBench.ts';
import type { BettingBench } from './bettingBench.ts';
import { openRoom, roomNames } from './everyGame.ts';
import type { RoomName } from './everyGame.ts';

/** For a longer look: RESULTS=500 npm run unit -- test/boardWins */
const RESULTS = Number(process.env['RESULTS'] ?? 30);
const timeout = 30_000 + 200 * RESULTS;
/** Longer than each room shows a result, but for its next round. */
const REVEAL_SECONDS = 10;

/** The labels to tap, and the odds that the board promises for a result; 0 for a lost bet. */
type BoardBet = [taps: string[], promise: (drawn: readonly number[]) => number];

interface Board {
  draw(random: Random): number[];
  bets(bench: BettingBench): BoardBet[];
  /** Whether wins are told with the stake in them. */
  includesStake?: boolean;
  /** The amount that the screen tells. */
  win(bench: BettingBench): number;
}

const rise = vi.spyOn(CoinTextFly.prototype, 'Run');
const digits = Array.from({ length: 10 }, (_, digit) => digit);
const animals = [1, 2, 3, 4, 5, 6];
const dice = (random: Random): number[] => [1, 2, 3].map(() => random.between(1, 6));
const count = (face: number, drawn: readonly number[]): number => drawn.filter((each) => each === face).length;

/** The number behind a sign, such as "1 : ", in the texts of an object. */
function printed(bench: BettingBench, label: string, sign: string): number {
  const text = bench.texts(label).find((each) => each.includes(sign))!;
  return Number.parseFloat(text.slice(text.indexOf(sign) + sign.length));
}

function hits({ kind, faces, total }: TaiXiuBet, drawn: readonly number[]): number {
  const sum = drawn.reduce((a, b) => a + b);
  const isTriple = new Set(drawn).size === 1;
  if (kind === 'single') return count(faces[0]!, drawn);
  if (kind === 'total') return Number(sum === total);
  if (kind === 'anyTriple') return Number(isTriple);
  if (kind === 'small' || kind === 'big') return Number(!isTriple && sum > 10 === (kind === 'big'));
  if (kind === 'odd' || kind === 'even') return Number(!isTriple && (sum % 2 === 1) === (kind === 'odd'));
  return Number(faces.every((face) => count(face, drawn) >= count(face, faces)));
}

const boards: Record<RoomName, Board> = {
  xocdia: {
    draw: (random) => [random.between(0, 4)],
    bets: (bench) =>
      [[4], [0], [3], [1], [0, 2, 4], [1, 3]].map((reds, index) => {
        const door = `boxId${index + 1}`;
        const odds = printed(bench, door, '1 : ');
        return [[door], ([red]) => (reds.includes(red!) ? odds : 0)];
      }),
    win: (bench) => bench.amount('txtWin'),
  },
  taixiu: {
    draw: dice,
    // The odds are painted on the cells. Ids of three digits belong to the board of combinations.
    bets: () =>
      [...BETS]
        .filter(([id]) => id < 100)
        .map(([id, bet]) => [[`cuoc_${id}`], (drawn) => hits(bet, drawn) * oddsOf(bet)]),
    win: (bench) => bench.amount('txtCoinWinLose'),
  },
  doanso: {
    draw: (random) => [1, 2, 3].map(() => random.between(0, 99)),
    bets(bench) {
      const cell = (id: number, isHit: (special: number) => boolean): BoardBet => {
        const odds = printed(bench, `boxMoreId${id}`, '1 : ');
        return [[`boxMoreId${id}`], (drawn) => (isHit(drawn.at(-1)!) ? odds : 0)];
      };
      const number = (kind: number, picked: number, hitsOf: (drawn: readonly number[]) => number): BoardBet => {
        const odds = printed(bench, `btnKind${kind}`, 'x ');
        return [[`btnKind${kind}`, `boxId${picked}`], (drawn) => hitsOf(drawn) * odds];
      };
      return [
        cell(8, (special) => special % 2 === 0),
        cell(9, (special) => special % 2 === 1),
        cell(10, (special) => !isRed(special)),
        cell(11, isRed),
        ...digits.map((digit) => number(5, digit, (drawn) => Number(Math.floor(drawn.at(-1)! / 10) === digit))),
        ...digits.map((digit) => number(6, digit, (drawn) => Number(drawn.at(-1)! % 10 === digit))),
        ...digits.map((digit) => number(1, 11 * digit, (drawn) => count(11 * digit, drawn))),
      ];
    },
    includesStake: true,
    win: (bench) => bench.amount('txtWin'),
  },
  baucua: {
    draw: dice,
    bets(bench) {
      const odds = ['SINGLE', 'DOUBLE', 'TRIPLE'].map((word) => printed(bench, 'compoGroupItemBet', `${word} × `));
      const pairOdds = printed(bench, 'compoGroupItemBet', 'PAIR × ');
      const pairs = animals.flatMap((a) => animals.filter((b) => b > a).map((b) => [a, b]));
      return [
        ...animals.map((animal): BoardBet => [[`itemBet${animal}`], (drawn) => odds[count(animal, drawn) - 1] ?? 0]),
        ...pairs.map((pair): BoardBet => [
          [`itemBet${pair.join('')}`],
          (drawn) => (pair.every((animal) => drawn.includes(animal)) ? pairOdds : 0),
        ]),
      ];
    },
    // Drawn with pictures.
    win: () => rise.mock.lastCall![2],
  },
};

test.each(roomNames)('%s pays and shows what the board promises', { timeout }, async (name) => {
  const board = boards[name];
  const random = new Random(7);
  const bench = await openRoom(name, { balance: 50_000_000, overrides: { ShowPopupBetRate: false } });
  if (name === 'baucua') bench.tap('betRange1');
  const bets = board.bets(bench);
  for (let i = 0; i < RESULTS; i++) {
    const drawn = board.draw(random);
    // A third win in a row would bring a prize of its own.
    const isToWin = i % 3 > 0;
    const [taps, promise] = random.pick(bets.filter(([, odds]) => odds(drawn) > 0 === isToWin));
    bench.order('next');
    bench.pass(6);
    const before = bench.balance;
    for (const label of taps) bench.tap(label);
    bench.pass(1.5);
    const stake = before - bench.balance;
    bench.outcome(drawn.length > 1 ? drawn : drawn[0]);
    bench.order('close');
    bench.pass(REVEAL_SECONDS);
    const win = Math.round(stake * promise(drawn));
    const net = win - (win === 0 || board.includesStake ? stake : 0);
    const told = Math.max(0, board.win(bench));
    expect([taps, drawn, told, bench.balance - before]).toEqual([taps, drawn, win, net]);
  }
});

/** The odds as they stand on the table. */
const BACCARAT_ODDS = { player: 1, banker: 0.95, tie: 8, playerPair: 11, bankerPair: 11 };
type Area = keyof typeof BACCARAT_ODDS;

/** The areas that win with these cards. */
function baccaratWinners({ player, banker }: Hands): Area[] {
  const [own, other] = [pointOf(player), pointOf(banker)];
  const isPair = ([a, b]: readonly number[]): boolean => rankOf(a!) === rankOf(b!);
  const winner = own === other ? 'tie' : own > other ? 'player' : 'banker';
  return [
    winner,
    ...(isPair(player) ? (['playerPair'] as const) : []),
    ...(isPair(banker) ? (['bankerPair'] as const) : []),
  ];
}

test('baccarat pays and shows what the table promises', { timeout }, () => {
  const random = new Random(7);
  const bench = new BaccaratBench({ balance: 50_000_000 });
  onTestFinished(() => bench.leave());
  for (let i = 0; i < RESULTS; i++) {
    bench.passUntil(() => bench.scene.componentManager.compoClock.isRunning);
    const hands = dealHands(() => random.between(0, DECK_SIZE - 1));
    const winners = baccaratWinners(hands);
    const area = i % 3 ? random.pick(winners) : random.pick(Object.keys(BACCARAT_ODDS) as Area[]);
    const before = bench.player.balance;
    bench.tap(area);
    bench.pass(1);
    const stake = before - bench.player.balance;
    bench.deal(hands);
    bench.pass(15);
    const isReturned = winners[0] === 'tie' && (area === 'player' || area === 'banker');
    const net = winners.includes(area) ? stake * BACCARAT_ODDS[area] : isReturned ? 0 : -stake;
    expect([area, hands, bench.player.balance - before, bench.shownCoins]).toEqual([area, hands, net, before + net]);
  }
});
