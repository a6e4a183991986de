import type { Ctx, Frame, Frames } from '../../../art/frames.ts';
import { polygon } from '../../../art/kit/shapes.ts';
import type { Path2D } from '../../../art/kit/shapes.ts';
import { onStage, outlines, tableFrames, tintable, winLight } from './table.ts';

/** The arcs between the rows, from the dealer outward: parts of ellipses with their lowest point at `y`. */
const ARCS = [
  { y: 420, wide: 470, deep: 163 },
  { y: 472, wide: 540, deep: 190 },
  { y: 505, wide: 605, deep: 220 },
  { y: 554, wide: 675, deep: 255 },
];
const ROW = { far: 0, banker: 1, player: 2 };

/** Places along an arc, as shares of its half width: -1 is the left end. */
const END = 0.89;
const TIE_EDGE = 0.365;
/** From the right end to the left, as the seats are numbered. */
const SEAT_EDGES = [END, 0.735, 0.48, 0.168, -0.168, -0.48, -0.735, -END];

function arc(index: number, from: number, to: number): [number, number][] {
  const { y, wide, deep } = ARCS[index]!;
  return Array.from({ length: 41 }, (_, i) => {
    const share = from + ((to - from) * i) / 40;
    return [640 + wide * share, y - deep * (1 - Math.sqrt(1 - share ** 2))];
  });
}

const box = (row: number, from: number, to: number): Path2D =>
  polygon(...arc(row, from, to), ...arc(row + 1, to, from));
const seatBox = (row: number, seat: number): Path2D => box(row, SEAT_EDGES[seat]!, SEAT_EDGES[seat + 1]!);

const PLAYER_PAIR = box(ROW.far, -END, -TIE_EDGE);
const TIE = box(ROW.far, -TIE_EDGE, TIE_EDGE);
const BANKER_PAIR = box(ROW.far, TIE_EDGE, END);
const LEFT_HALF = [
  PLAYER_PAIR,
  TIE,
  ...[3, 4, 5, 6].flatMap((seat) => [seatBox(ROW.banker, seat), seatBox(ROW.player, seat)]),
];

/** The centre at which the app puts a picture, and the picture's size. */
type Place = [x: number, y: number, w: number, h: number];

const centred = ([x, y, w, h]: Place, paint: (ctx: Ctx) => void): Frame => onStage(x - w / 2, y - h / 2, w, h, paint);

function list(name: string, paint: (index: number) => (ctx: Ctx) => void, ...places: Place[]): Frames {
  return Object.fromEntries(places.map((place, i) => [`${name}000${i + 1}`, centred(place, paint(i))]));
}

const rowLight = (row: number) => () => winLight(box(row, -END, END));

export const webBoard: Frames = {
  ...tableFrames,
  LineBoard: onStage(0, 325, 640, 236, outlines(LEFT_HALF)),

  HighLightTopPlayer: centred([313, 397, 320, 132], tintable(PLAYER_PAIR)),
  HighLightTopTei: centred([643, 445, 402, 72], tintable(TIE)),
  HighLightTopBanker: centred([968, 397, 320, 132], tintable(BANKER_PAIR)),
  ...list(
    'HighLightPlayer',
    (seat) => tintable(seatBox(ROW.player, seat)),
    [1163, 422, 160, 102],
    [1033, 478, 210, 92],
    [853, 515, 226, 72],
    [639, 529, 230, 54],
  ),
  ...list(
    'HighLightBanker',
    // The app lays the third box also on the other side, mirrored, and there a little farther from the middle.
    (seat) => tintable(box(ROW.banker, SEAT_EDGES[seat]!, SEAT_EDGES[seat + 1]! - (seat === 2 ? 0.012 : 0))),
    [1108, 397, 146, 78],
    [988, 447, 196, 72],
    [825, 477, 214, 58],
    [638, 487, 208, 38],
  ),

  HighLightGreenPlayer: onStage(145, 325, 336, 144, winLight(PLAYER_PAIR)),
  HighLightGreenTei: onStage(431, 406, 418, 76, winLight(TIE)),
  HighLightGreenBanker: onStage(798, 326, 336, 144, winLight(BANKER_PAIR)),
  // The outer and the inner quarter of a row. The app lays them edge to edge and mirrors them for the right half.
  ...list('HighLightPlayerGreen', rowLight(ROW.player), [178, 451, 309, 176], [487, 517, 309, 96]),
  ...list('HighLightBankerGreen', rowLight(ROW.banker), [230, 421, 275, 142], [505, 474, 275, 84]),
};
