import type { BossRecord } from '../BossRecord.ts';
import { swimThrough } from '../steps.ts';
import { Festivity } from './Festivity.ts';
import { blossoms } from './trails.ts';
import { points, spiral } from './ways.ts';

const TOUR = points(
  [-100, 168],
  [402, 140],
  [773, 140],
  [1114, 311],
  [772, 480],
  [517, 247],
  [167, 424],
  [440, 422],
  [39, 326],
  [548, 313],
  [888, 300],
  [1181, 366],
  [1340, 562],
);

/** Strolls all over the sea and the same way back. */
export const LuckyGiftBoxBoss: BossRecord = {
  atlas: 'AtlasBoss58',
  swim: 'fish58Swim',
  die: 'fish58Die',
  speed: 0.5,
  heading: 'fixed',
  isBossMap: true,
  play(boss) {
    const festivity = new Festivity(boss, { way: spiral(), seconds: 10, trail: blossoms });
    return {
      route() {
        festivity.begin();
        return [swimThrough(TOUR, 40), swimThrough(TOUR.toReversed(), 40)];
      },
      onHit: () => festivity.onHit(),
      end: () => festivity.end(),
    };
  },
};
