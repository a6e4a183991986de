/*
 * Sets up a map boss that swims a fixed tour and back, 40 s each way, with a light of 10 s as its
 * herald.
 */
import { LUCKY_GIFBOX } from '../../../../../rules/fish/fishTypes.ts';
import { swimThrough } from '../steps.ts';
import { MapBoss } from './MapBoss.ts';
import { blossoms } from './trails.ts';
import { points, spiral } from './ways.ts';

const TOUR = points(
  [-100, 168],
  [402, 86],
  [773, 87],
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
export const LuckyGiftBoxBoss = MapBoss(LUCKY_GIFBOX, {
  heading: 'fixed',
  herald: () => ({ way: spiral(), seconds: 10, trail: blossoms }),
  // toReversed makes a copy, so TOUR keeps its order for the next boss.
  route: () => [swimThrough(TOUR, 40), swimThrough(TOUR.toReversed(), 40)],
});
