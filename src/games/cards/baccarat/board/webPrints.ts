import { Container, Rectangle } from 'pixi.js';
import type { Text, TextOptions } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import type { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { makeText, WHITE } from '../parts.ts';
import { makeBand, PRINT_FONT, printAlong, SMALLEST_PRINT } from './band.ts';

const { PI } = Math;
const YELLOW = 0xffff00;
const RED = 0xe40025;

/** From left to right. No seat has the number 4. */
const SEAT_NUMBERS = ['8', '7', '6', '5', '3', '2', '1'];

/** The three far areas, each with its title and a number for each seat. */
const TOP_AREAS = [
  {
    name: 'key_player_pair',
    odds: 'key_number_title_pair',
    fill: WHITE,
    x: 360,
    numberX: [130, 210, 285, 365, 435, 505, 570],
    numberY: [60, 59, 57, 55, 54, 50, 50],
    numberAngle: [0, 0, 0, 0, 0, -PI / 90],
  },
  {
    name: 'key_tei',
    odds: 'key_number_title_tie',
    fill: WHITE,
    x: 830,
    numberX: [645, 705, 770, 835, 898, 965, 1030],
    numberY: [50, 50, 50, 50, 50, 48, 48],
  },
  {
    name: 'key_banker_pair',
    odds: 'key_number_title_pair',
    fill: YELLOW,
    x: 1300,
    numberX: [1100, 1165, 1235, 1313, 1390, 1470, 1550],
    numberY: [48, 50, 52, 55, 59, 60, 60],
  },
];

/** A label in seat column e stands at x = e * step + 200. */
type Spot = [step: number, y: number, rotation?: number];

const SEAT_COLUMNS: { banker: Spot; player: Spot; number: Spot }[] = [
  { banker: [212, 120], player: [212, 185], number: [210, 260] },
  { banker: [225, 112, -PI / 150], player: [212, 180, -PI / 150], number: [210, 250] },
  { banker: [217, 110], player: [212, 175, -PI / 180], number: [210, 240] },
  { banker: [212, 108], player: [212, 168], number: [210, 235] },
  { banker: [210, 108], player: [210, 168, PI / 180], number: [210, 240] },
  { banker: [210, 112, PI / 150], player: [212, 175, PI / 150], number: [210, 250] },
  { banker: [212, 122, PI / 60], player: [212, 185, PI / 60], number: [210, 260] },
];

const capitals = (key: string): string => stringText(key).toUpperCase();

function print(words: string, fill: number, fontSize: number, maxWidth: number, options?: TextOptions): Text {
  const text = makeText(words, { ...PRINT_FONT, fill, fontSize }, options);
  fitFontSize(text, maxWidth, SMALLEST_PRINT);
  return text;
}

/** Such as "TIE 8 TO 1", centred on x. */
function areaTitle({ name, odds, fill, x }: (typeof TOP_AREAS)[number]): Container {
  const first = print(`${capitals(name)} `, fill, 30, 400);
  const rest = (words: string, colour: number): Text => print(words, colour, first.style.fontSize, Infinity);
  const children = [
    first,
    rest(stringText(`${odds}_1`), RED),
    rest(` ${capitals('key_to')} `, fill),
    rest(stringText(`${odds}_2`), RED),
  ];
  let width = 0;
  for (const text of children) {
    text.x = width + text.width / 2;
    width += text.width;
  }
  return new Container({ x: x - width / 2, children });
}

function areaNumbers({ fill, numberX, numberY, numberAngle }: (typeof TOP_AREAS)[number]): Text[] {
  return SEAT_NUMBERS.map((number, i) =>
    print(number, fill, 45, 130, { x: numberX[i], y: numberY[i], rotation: numberAngle?.[i] ?? 0 }),
  );
}

function seatLabels({ banker, player, number }: (typeof SEAT_COLUMNS)[number], column: number): Text[] {
  const at = ([step, y, rotation = 0]: Spot): TextOptions => ({ x: column * step + 200, y, rotation });
  return [
    print(stringText('key_banker'), YELLOW, 40, 200, at(banker)),
    print(stringText('key_player'), WHITE, 40, 200, at(player)),
    print(SEAT_NUMBERS[column]!, WHITE, 50, 200, at(number)),
  ];
}

export function makeWebBand(): CurvedStrip {
  const texts = [...TOP_AREAS.map(areaTitle), ...TOP_AREAS.flatMap(areaNumbers), ...SEAT_COLUMNS.flatMap(seatLabels)];
  return makeBand(texts, { sag: 1200, y: 540, top: -24, bottom: 384 });
}

/** The large letters and names under the two hands. */
export function makeWebTitle(): CurvedStrip {
  const texts = [
    print(capitals('key_p'), WHITE, 120, 180, { x: 100, y: 30, rotation: -PI / 22.5, scale: { x: 1, y: 0.8 } }),
    print(capitals('key_b'), YELLOW, 120, 180, { x: 300, y: 30, rotation: PI / 45, scale: { x: 1, y: 0.8 } }),
    print(capitals('key_player'), WHITE, 25, 180, { x: 100, y: 95 }),
    print(capitals('key_banker'), YELLOW, 25, 180, { x: 300, y: 95 }),
  ];
  const path = [
    { x: 0, y: 0 },
    { x: 200, y: 15 },
    { x: 400, y: 0 },
  ];
  const title = printAlong(texts, new Rectangle(0, -30, 400, 260), path, -1);
  title.position.set(440, 380);
  return title;
}
