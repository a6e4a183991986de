import { Random } from '../sandbox/Random.ts';

/** Of "7" or "1-50". */
export function seedsOf(range: string): number[] {
  const [first = 1, last = first] = range.split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** For the tests that play at random. */
export const seeds = seedsOf(process.env['SEEDS'] ?? '1-3');

/** From now on the app's chance is the one of this seed. */
export function seedChance(seed: number): void {
  const chance = new Random(seed);
  // A spy would keep a record of each of the many calls.
  Math.random = () => chance.next();
}

/** The player's chance. The app's own is seeded too, so that a seed always plays the same. */
export function playerOf(seed: number): Random {
  seedChance(seed);
  return new Random(seed);
}
