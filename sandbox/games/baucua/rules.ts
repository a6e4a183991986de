import type { Bet } from '../../../src/net/protocol/betting.ts';
import { animalsOf, BET_IDS, DICE, FACES, isThrow } from '../../../src/rules/betting/baucua.ts';
import type { Dice } from '../../../src/rules/betting/baucua.ts';
import { bettingRanges } from '../../config/bettingRoom.ts';
import type { RoundRules } from '../../gameServer/betting/RoundRules.ts';

/** What an animal on one, two and three dice wins beyond the stake, and what a pair wins. */
export const RATIOS = [1, 2, 3, 6];
/** The app opens its board only after the shake, so the first seconds of betting don't count on its clock. */
export const SHAKE_SECONDS = 4;

export const ALL_THROWS: Dice[] = FACES.flatMap((a) => FACES.flatMap((b) => FACES.map((c) => [a, b, c])));

function netOf({ betId, coin }: Bet, dice: Dice): number {
  const hits = animalsOf(betId).map((animal) => dice.filter((face) => face === animal).length);
  if (hits.includes(0)) return -coin;
  return coin * RATIOS[hits.length > 1 ? DICE : hits[0]! - 1]!;
}

const net = (bets: readonly Bet[], dice: Dice): number => bets.reduce((sum, bet) => sum + netOf(bet, dice), 0);
const worstFirst = (bets: readonly Bet[]): Dice[] => ALL_THROWS.toSorted((a, b) => net(bets, a) - net(bets, b));
const best = (bets: readonly Bet[]): Dice => worstFirst(bets).at(-1)!;

const NAMED = new Map<unknown, (bets: readonly Bet[]) => Dice>([
  ['triple', () => [3, 3, 3]],
  ['double', () => [2, 5, 2]],
  ['threeKinds', () => [6, 1, 4]],
  ['allMine', best],
  ['combo', best],
  ['lose', (bets) => worstFirst(bets)[0]!],
]);

/** An order gives the three dice or one of the names above. */
export const bauCuaRules: RoundRules<Dice> = {
  ranges: bettingRanges,
  bettingSeconds: SHAKE_SECONDS + 20,
  shakeSeconds: SHAKE_SECONDS,
  closedSeconds: 1,
  pauseSeconds: () => 11,

  draw(random, order, bets) {
    if (order === undefined) return random.pick(ALL_THROWS);
    const dice = Array.isArray(order) ? order.map(Number) : NAMED.get(order)?.(bets);
    if (!dice || !isThrow(dice)) throw new Error(`Bau Cua has no outcome ${JSON.stringify(order)}`);
    return dice;
  },
  dependsOnBets: (order) => typeof order === 'string',
  describe: (dice) => dice.join(','),

  isValid: ({ betId }) => BET_IDS.includes(betId),
  net,
  simulatedBet: (random) => ({ betId: random.pick(random.pick([FACES, BET_IDS])) }),
};
