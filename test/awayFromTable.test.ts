import { expect, test } from 'vitest';
import { openRoom, roomCells, roomNames, winningResults } from './everyGame.ts';
import { without } from './recorded/without.ts';
import { playerOf } from './seeds.ts';
import { sights } from './sights.ts';

/** Seconds in which I bet, betting ends, and the next round begins. */
const [BET, CLOSED, NEXT] = [6, 10, 32];
/** Seconds in which the connection is lost, and in which it is back. */
const ABSENCES = [
  [8, 14],
  [8, 20],
  [8, 34],
  [14, 20],
  [14, 34],
  [20, 34],
] as const;
const SETTLED = 4;
/** What stays: the chip in my hand, bets to place again, the clock's face, and results that I have seen. */
const KEPT = /BetCoin\d|btnReBet|bead|timeBetMC|boardInfo|txtMd5|compoHistory/;

test.each(roomNames)('%s: who comes back sees what somebody sees who enters anew', async (name) => {
  const play = async (entersAnew: boolean, lost: number, back: number): Promise<string[]> => {
    const bench = await openRoom(name, { overrides: { ShowPopupBetRate: false }, balance: 50_000_000 });
    playerOf(1);
    bench.portal.random.reseed(1);
    if (name === 'baucua') bench.tap('betRange1');
    bench.tap('BetCoin2');
    bench.order('next');
    let second = 0;
    const live = (until: number): void => {
      for (; second < until; second++) {
        if (second === BET) bench.tap(roomCells[name]);
        if (second === CLOSED) {
          bench.outcome(winningResults[name]);
          bench.order('close');
        }
        if (second === NEXT) bench.order('next');
        bench.pass(1);
      }
    };
    live(lost);
    if (entersAnew) {
      bench.leave();
      bench.whileSilent(() => live(back));
      bench.enter();
      if (name === 'baucua') bench.tap('betRange1');
    } else bench.whileCutOff(() => live(back));
    live(back + SETTLED);
    const seen = sights(bench.scene, true).filter((sight) => !KEPT.test(sight));
    bench.leave();
    return seen;
  };
  for (const [lost, back] of ABSENCES) {
    const now = await play(false, lost, back);
    const then = await play(true, lost, back);
    const changes = { left: without(now, then), missing: without(then, now) };
    expect.soft(changes, `back in second ${back}`).toEqual({ left: [], missing: [] });
  }
});
