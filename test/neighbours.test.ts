import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Body } from '../sandbox/gameServer/Game.ts';
import { gameToShown } from '../src/core/money.ts';
import { Coin } from '../src/core/utilities/coins.ts';
import { RequestKeys } from '../src/net/protocol/RequestKeys.ts';
import { gameCoinsIn } from './amountIn.ts';
import { openTable, tableNames } from './everyGame.ts';
import { playerOf } from './seeds.ts';
import { sights } from './sights.ts';

/** What each round changes. */
const COUNTED_ON = /md5|txtKey|txtMatch|#\d|ID: |Round: |header|containerResult|history/i;
/** Another player's chips, and what carries their win. */
const THEIR_EFFECTS =
  /(Sprite|phinhContainer|seatAmount|winBadge|otherWin|CoinTextFly|hieuUngThangThua\/coinText)(: \[.*)?$/;
/** My place and another player's, so that no row of wins brings a prize. */
const NOBODY_WINS_THRICE = [
  [0, 1],
  [1, 0],
  [undefined, 1],
  [0, 0],
  [1, 1],
  [undefined, 0],
] as const;
/** The tables at which a single player's bet can go back. */
const WITH_REFUNDS = ['xocdia', 'taixiu'];

/** What stays in sight for half a second, and what the other player has meanwhile. */
interface Round {
  seen: Set<string>;
  balances: number[];
}

const textOf = (sight: string): string => sight.split(': ').at(-1)!.replace('+', '');

test.each(tableNames)(
  '%s: what another player bets, takes back and wins changes only their own seat and the board',
  async (name) => {
    const { bench, places, deal } = await openTable(name);
    const dara = bench.seatAnother('Dara', 7_000_000);
    const bets: Body[] = [];

    /** Who bets on which place, if they do. */
    const round = (mine?: number, theirs?: number, goesBack = false): Round => {
      playerOf(1);
      bench.portal.random.reseed(1);
      const seen = new Set<string>();
      const balances = [dara.balance];
      const watch = (phase: string, seconds: number): void => {
        let before: string[] = [];
        for (let passed = 0; passed < seconds; passed += 0.5) {
          bench.pass(0.5);
          const now = sights(bench.scene as Container, true).filter((sight) => !COUNTED_ON.test(sight));
          for (const sight of now) if (before.includes(sight)) seen.add(`${phase}: ${sight}`);
          before = now;
        }
        balances.push(dara.balance);
      };
      bench.fillWallet(50_000_000);
      bench.order('next');
      bench.pass(6);
      if (mine !== undefined) bench.tap(places[mine]!);
      if (theirs !== undefined) {
        const bet = bets[theirs]!;
        const p = { ...bet, bco: 3 * Number(bet['bco']), mid: bench.room.matchId };
        bench.tellServer({ c: RequestKeys.GAME, p }, dara);
      }
      watch('bets', 2);
      if (goesBack) bench.order({ order: 'takeBack', userId: dara.id } as never);
      watch('bets stay', 3);
      deal();
      watch('result', 15);
      return { seen, balances };
    };

    for (const place of places.keys()) {
      bench.sent.length = 0;
      round(place);
      bets.push(bench.sent.find((body) => 'bco' in body)!);
    }
    const stake = Number(bets[0]!['bco']);
    const alone = new Map([0, 1, undefined].map((mine) => [mine, round(mine)]));
    const balances = [...alone.values()].flatMap((one) => one.balances);
    for (const goesBack of WITH_REFUNDS.includes(name) ? [false, true] : [false]) {
      for (const [mine, theirs] of NOBODY_WINS_THRICE) {
        const { seen } = alone.get(mine)!;
        const beside = round(mine, theirs, goesBack);
        balances.push(...beside.balances);
        const isBalance = (sight: string): boolean => balances.includes(gameCoinsIn(textOf(sight)));
        const isTheirs = (sight: string): boolean => {
          const coins = gameCoinsIn(textOf(sight));
          const changes = balances.flatMap((one) => balances.map((other) => one - other));
          return [coins, coins - stake].some((change) => changes.includes(change));
        };
        const isRaised = (sight: string): boolean => {
          const raised = Coin(gameToShown(gameCoinsIn(textOf(sight)) + 3 * stake));
          return beside.seen.has(sight.replace(/[\d.]+$/, raised));
        };
        const gone = [...seen].filter((sight) => !beside.seen.has(sight) && !isBalance(sight) && !isRaised(sight));
        const added = [...beside.seen].filter(
          (sight) => !seen.has(sight) && !THEIR_EFFECTS.test(sight) && !isBalance(sight) && !isTheirs(sight),
        );
        expect({ gone, added }, `I bet on ${mine}, another player on ${theirs}`).toEqual({ gone: [], added: [] });
        expect([...beside.seen].map(textOf)).toContain(Coin(gameToShown(dara.balance)));
      }
    }
  },
);
