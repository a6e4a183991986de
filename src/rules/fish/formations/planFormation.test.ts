/*
 * Plans whole formations from small made-up records and compares start times, places and headings
 * with values worked out by hand. The plan helper turns counts by type into a record, and placeOf
 * runs a swimmer's swim function at a chosen moment and rounds the result. Each layout is picked
 * by the record's id, while a background number of 1 instead of 0 turns round those that can swim
 * either way.
 */
import { expect, test } from 'vitest';
import { formationSeconds, readData, planFormation } from './planFormation.ts';
import type { Swimmer } from './Swimmer.ts';

/**
 * Every type has the same picture size, so distances built from widths and heights are simple
 * multiples of 100 and 60.
 */
const setting = { time: 60, spin: 0.3, sizeOf: () => ({ width: 100, height: 60 }) };

/** So many fish of each type; ids count through all of them. */
function plan(id: number, types: Record<number, number>, idBackground = 0): Swimmer[] {
  // Integer keys are listed in ascending order, so the fish come out sorted by type however the
  // counts are written.
  const fishType = Object.entries(types).flatMap(([type, count]) => Array.from({ length: count }, () => Number(type)));
  return planFormation({ id, idBackground, fishType, fishId: fishType.map((_, i) => i + 1) }, setting);
}

/** x, y and degrees, so many seconds after the start of the formation. */
function placeOf({ swim, start }: Swimmer, seconds = start): [x: number, y: number, degrees: number] {
  const place = { x: 0, y: 0, rotation: 0 };
  // A swim counts from the moment its own fish sets off, not from the start of the formation.
  swim(seconds - start, place);
  const degrees = Math.round((place.rotation * 180) / Math.PI);
  // Adding 0 turns a rounded -0 into 0, which toEqual would tell apart.
  return [Math.round(place.x) + 0, Math.round(place.y) + 0, degrees + 0];
}

const endOf = (swimmer: Swimmer) => placeOf(swimmer, swimmer.start + swimmer.seconds);
const startsOf = (swimmers: Swimmer[], type: number) =>
  swimmers.filter((swimmer) => swimmer.type === type).map(({ start }) => start);

test('fish are grouped by type and keep their order', () => {
  const record = { id: 0, idBackground: 0, fishType: [3, 1, 3, 2, 1], fishId: [10, 11, 12, 13, 14] };
  expect(readData(record)).toEqual([
    { type: 1, ids: [11, 14] },
    { type: 2, ids: [13] },
    { type: 3, ids: [10, 12] },
  ]);
  // No layout belongs to id 9, and the plan is then empty.
  expect(planFormation({ ...record, id: 9 }, setting)).toEqual([]);
});

test('rings leave the centre one after another', () => {
  const swimmers = plan(0, { 2: 4, 7: 3, 12: 2 });
  expect(swimmers.slice(0, 4).map(endOf)).toEqual([
    [1574, 360, 0],
    [640, 1294, 90],
    [-294, 360, 180],
    [640, -574, -90],
  ]);
  // A type below 5 delays the next ring by 2.5 s, any other by 4.5 s: 0, 2.5, 7. The last ring
  // then needs 25 s, which makes 32.
  expect([2, 7, 12].map((type) => startsOf(swimmers, type)[0])).toEqual([0, 2.5, 7]);
  expect(formationSeconds(swimmers)).toBe(32);
});

test('snakes follow mirrored bends, and large fish take turns in the middle', () => {
  const swimmers = plan(1, { 1: 8, 2: 6, 15: 3, 18: 2 });
  // Exactly four groups are split: types 1 and 2 fill the four snakes, while 15 and 18 have under
  // four fish and stay whole in the middle.
  expect(startsOf(swimmers, 15)).toEqual([0, 20, 40]);
  expect(startsOf(swimmers, 18)).toEqual([10, 30]);
  expect([0, 4, 8, 11].map((i) => endOf(swimmers[i]!).slice(0, 2))).toEqual([
    [1330, 700],
    [1330, 20],
    [1445, 360],
    [1445, 360],
  ]);
  // Five groups aren't split, so the fifth is both in the middle and last, and starts half a gap
  // late.
  expect(startsOf(plan(1, { 0: 1, 1: 1, 2: 1, 3: 1, 9: 2 }), 9)).toEqual([10, 30]);
});

test('rows come in waves, single fish in front', () => {
  const swimmers = plan(2, { 1: 6, 4: 6, 9: 2, 12: 6 }, 1);
  const rows = [...new Set(swimmers.map(({ start, type }) => `${type} at ${start}`))];
  // Twenty fish make two waves. Type 9 has one fish for each, so it changes places with type 1 at
  // the front.
  expect(rows).toEqual(['9 at 0', '4 at 5', '1 at 7.5', '12 at 10', '9 at 15', '4 at 20', '1 at 22.5', '12 at 25']);
  expect(new Set(swimmers.map(({ id }) => id)).size).toBe(20);
  expect(formationSeconds(swimmers)).toBe(45);
  expect([1, 2, 3].map((i) => placeOf(swimmers[i]!))).toEqual([
    [-200, 360, 0],
    [-200, 230, 0],
    [-200, 490, 0],
  ]);
  expect(placeOf(plan(2, { 1: 10 })[0]!)).toEqual([1480, 360, 180]);
});

test('blocks march behind each other without touching', () => {
  const swimmers = plan(3, { 0: 80, 5: 24, 11: 6, 14: 4, 18: 2 });
  const block = swimmers.filter(({ start }) => start === 0);
  const second = swimmers.find(({ start }) => start > 0)!;
  expect(block).toHaveLength(58);
  // A block is 13 widths of 100 long and moves 3200 pixels in 80 s, or 40 a second, so the next
  // follows after 32.5 s.
  expect(second.start).toBeCloseTo((5 + 6 + 1 + 1) * (100 / 40));
  expect(formationSeconds(swimmers)).toBeCloseTo(80 + second.start);
  // The large one leads, the first small ones swim behind six columns and the pairs.
  expect(placeOf(block.at(-1)!)).toEqual([-50, 360, 0]);
  expect(placeOf(block[0]!)).toEqual([-850, 570, 0]);
  const places = new Set(block.map((swimmer) => placeOf(swimmer).join()));
  expect(places.size).toBe(58);
  expect(placeOf(plan(3, { 0: 40, 5: 12, 11: 3, 14: 2, 18: 1 }, 1).at(-1)!)).toEqual([1330, 360, 0]);
});

test('a school has its rings inside the large one, and swims on its back in part when it moves left', () => {
  const types = { 0: 36, 1: 8, 2: 8, 3: 8, 4: 8, 5: 8, 17: 1 };
  const toRight = plan(4, types, 1);
  expect([toRight[0]!, toRight[36]!, toRight.at(-1)!].map((one) => placeOf(one))).toEqual([
    [-2, 350, 0],
    [-288, 270, 0],
    [-320, 350, 0],
  ]);
  const toLeft = plan(4, types);
  // Group 0 is the large ring, so types 2, 4 and 5 take the second, fourth and fifth spots, which
  // are the flipped ones.
  expect([...new Set(toLeft.filter(({ isFlipped }) => isFlipped).map(({ type }) => type))]).toEqual([2, 4, 5]);
  expect(endOf(toLeft.at(-1)!)).toEqual([-250, 350, 180]);
});

test('walls wait at the edges while large fish cross', () => {
  const swimmers = plan(5, { 1: 20, 3: 16, 8: 2, 12: 2, 18: 1 });
  expect([0, 1, 9, 10].map((i) => placeOf(swimmers[i]!))).toEqual([
    [10, 0, 90],
    [138, 0, 90],
    [1162, 0, 90],
    [10, 720, -90],
  ]);
  // Wall fish take one or two seconds to come in, at random; after 30 s all stand still, so the
  // result is fixed.
  expect([0, 10].map((i) => placeOf(swimmers[i]!, 30)[1])).toEqual([150, 570]);
  // Each large type starts 34 s before the one ahead arrives: 40 - 34 = 6, then 46 - 34 = 12.
  expect([8, 12, 18].map((type) => startsOf(swimmers, type)[0])).toEqual([0, 6, 12]);
  expect(formationSeconds(swimmers)).toBe(52);
  // With more to wait for, the walls leave by themselves.
  const long = plan(5, { 1: 4, 8: 1, 12: 1, 18: 1, 19: 1, 20: 1 });
  // The last crossing ends at 72 s, but the walls wait no longer than 60 s and take 2 more to
  // leave.
  expect(formationSeconds(long)).toBeGreaterThan(62);
  expect(endOf(long[0]!)).toEqual([10, -100, -90]);
});

test('wheels slide past each other and out', () => {
  const swimmers = plan(6, { 0: 20, 1: 20, 5: 12, 6: 12, 17: 1, 18: 1 });
  const of = (type: number) => swimmers.find((swimmer) => swimmer.type === type)!;
  // Even positions in the type order start around x = 1580, odd ones around -300, with radii 198,
  // 156 and 0.
  expect([0, 5, 17, 1, 6, 18].map((type) => placeOf(of(type))[0])).toEqual([1778, 1736, 1580, -102, -144, -300]);
  expect([of(17), of(18)].map((one) => [endOf(one)[0], one.isMirrored])).toEqual([
    [-296, true],
    [1576, false],
  ]);
});

test('streams send a fish every five seconds', () => {
  const swimmers = plan(7, { 0: 3, 1: 3, 2: 3, 3: 3, 4: 3, 5: 3, 6: 3, 7: 3, 8: 1 });
  expect(startsOf(swimmers, 0)).toEqual([0, 5, 10]);
  expect(formationSeconds(swimmers)).toBe(40);
  expect(endOf(swimmers[21]!)).toEqual([1400, 960, 30]);
  // The ninth type has no stream of its own and shares the seventh.
  expect(placeOf(swimmers.at(-1)!)).toEqual([-120, -160, 30]);
});

test('wheels roll in, turn, stand still and burst ring by ring', () => {
  const swimmers = plan(8, { 0: 20, 1: 20, 2: 18, 3: 18, 4: 14, 5: 14, 6: 10, 7: 10, 18: 1, 19: 1 });
  const of = (type: number) => swimmers.find((swimmer) => swimmer.type === type)!;
  // The fifth ring on the right is released at 8.5 + 4 = 12.5 s and flies for 20 s.
  expect(formationSeconds(swimmers)).toBe(32.5);
  expect([of(18), of(19)].map((one) => [placeOf(one), placeOf(one, 8), endOf(one)])).toEqual([
    [
      [1780, 360, 180],
      [1005, 360, 180],
      [-120, 360, 180],
    ],
    [
      [-500, 360, 0],
      [275, 360, 0],
      [1400, 360, 0],
    ],
  ]);
  // The second ring on the left waits a second for the first one.
  expect(placeOf(of(3), 9)).toEqual(placeOf(of(3), 8));
  // The outermost ring on the left is released at 8 s, so it has already moved.
  expect(placeOf(of(1), 9)).not.toEqual(placeOf(of(1), 8));
  const [x, y, degrees] = placeOf(of(1), 8);
  // Rounded coordinates allow only a rough radius; 0 digits accepts a difference below 0.5.
  expect(Math.hypot(x - 275, y - 360)).toBeCloseTo(226, 0);
  // The left wheel turns backwards for 8 s, from -90 to about -227.5 degrees, which wrapping
  // brings to 132.
  expect(degrees).toBe(Math.round(-90 - (0.3 * 8 * 180) / Math.PI) + 360);
});
