import { expect, test } from 'vitest';
import { Random } from '../../../Random.ts';
import { chestRound, COIN_RATIOS, coinRound, shellRound } from './collectRounds.ts';
import type { Answer, CollectRound } from './collectRounds.ts';

/** Opens one item after the other, each twice, from the first again on every floor. */
function play(round: CollectRound): Answer[] {
  const answers: Answer[] = [];
  for (let item = 0; ; item++) {
    const answer = round.pick(item)!;
    answers.push(answer);
    if (answer.state === 1) return answers;
    if (answer.state === 2) item = -1;
    else expect(round.pick(item)).toBeUndefined();
  }
}

test('every collect game ends with what its open items are worth', () => {
  for (let seed = 1; seed < 200; seed++) {
    const random = new Random(seed);
    const coins = play(coinRound(random));
    const last = coins.at(-1)!;
    expect([coins.filter(({ value }) => value === last.value).length, last.factor]).toEqual([
      3,
      COIN_RATIOS[last.value - 1],
    ]);

    const chests = play(chestRound(random));
    expect([chests.length, chests.at(-1)!.factor]).toEqual([3, chests.reduce((sum, { value }) => sum + value, 0)]);

    const shells = play(shellRound(random));
    const top = shells.slice(shells.findLastIndex(({ state }) => state === 2) + 1);
    const { value, factor, values } = top.at(-1)!;
    expect([top.filter((shell) => shell.value === value).length, factor, values.length]).toEqual([2, value, 14]);
    expect(values.join(',').length).toBeLessThanOrEqual(50);
  }
});
