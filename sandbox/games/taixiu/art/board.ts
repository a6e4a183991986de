import { FACES } from '../../../../src/rules/betting/taixiu.ts';
import { lightUp } from '../../../art/atlases/betting.ts';
import { frame, large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { light } from '../../../art/kit/color.ts';
import { layers, placed, turned } from '../../../art/kit/combine.ts';
import { dieFace } from '../../../art/kit/dice.ts';
import { filled, GOLD, innerShadow, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import { Path2D, rounded } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import type { TextLook } from '../../../art/kit/text.ts';
import { ODDS, oddsOfTotal } from '../odds.ts';

/* The app lays the board out by the sizes of these pictures. They make a top row that centres "big" at x 1128. */

type Cloth = readonly [top: string, bottom: string];

const TEAL: Cloth = ['#12707a', '#09434f'];
const NAVY: Cloth = ['#1b4f8c', '#0e2a57'];
const WINE: Cloth = ['#7a1a26', '#430b16'];
/** Under the green and the golden name of small and big. */
const PLUM: Cloth = ['#4a1638', '#220819'];

const ODDS_TEXT: TextLook = {
  fill: ['#fff3c4', '#ffd977'],
  stroke: '#06232e',
  weight: 700,
  size: 14,
  strokeWidth: 0.2,
};
const TOTAL_TEXT: TextLook = { fill: ['#ffffff', '#dcecf5'], stroke: '#06232e', weight: 900, size: 44 };
const TRIPLE_NAMES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six'];

const outline = (w: number, h: number) => rounded(1.5, 1.5, w - 3, h - 3, 7);

const cloth =
  ([top, bottom]: Cloth): Draw =>
  (ctx, w, h) => {
    filled(ctx, outline(w, h), linear(ctx, 0, 0, 0, h, [light(top, 0.06), [0.5, top], bottom]));
    ctx.fillStyle = radial(ctx, w * 0.4, 0, 0, Math.max(w, h) * 0.8, ['rgba(255,255,255,0.13)', 'rgba(255,255,255,0)']);
    ctx.fill(outline(w, h));
    innerShadow(ctx, outline(w, h), 'rgba(0,0,0,0.6)', 10, 2);
    lined(ctx, outline(w, h), linear(ctx, 0, 0, w * 0.4, h, GOLD), 2);
  };

/** A cell with the player's bet, or under the pointer. */
const marked: Draw = (ctx, w, h) => {
  innerShadow(ctx, outline(w, h), '#7dfcff', 14);
  lined(ctx, outline(w, h), '#d9ffff', 3);
};

interface CellArt {
  size: readonly [width: number, height: number];
  ground: Draw;
  /** The focus frame is shown in place of the background, so it needs one of its own. */
  isFocusWhole?: boolean;
  /** The hit frame lies over the label, which must stay legible. */
  isHitOnTop?: boolean;
}

function cell([background, focus, hit]: [string, string, string], art: CellArt): Frames {
  const { size, ground, isFocusWhole, isHitOnTop } = art;
  return {
    [background]: frame(...size, ground),
    [focus]: frame(...size, ...(isFocusWhole ? [ground] : []), marked),
    [hit]: frame(...size, (ctx, w, h) => lightUp(ctx, outline(w, h), isHitOnTop ? 8 : 15)),
  };
}

/**
 * From a little in front. White dice would swallow the white stakes, which stand above and below them in the same cell.
 */
export const ivoryDie =
  (face: number): Draw =>
  (ctx, w, h) => {
    const size = h * 0.78;
    const [x, y, depth] = [(w - size) / 2, h * 0.08, size * 0.15];
    shadowed(ctx, 'rgba(0,0,0,0.55)', h * 0.06, h * 0.03, () => {
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['#c09c58', '#8a6a30', '#644a20']);
      ctx.fill(rounded(x + 2, y + depth, size - 4, size - 4, size * 0.2));
    });
    placed(x, y, size, size, dieFace(face, '#ecd9b0'))(ctx, w, h);
  };

const odds = (toOne: number): Draw => text(`1 : ${toOne}`, ODDS_TEXT);

const band: Draw = (ctx, w, h) => filled(ctx, rounded(1.5, 0, w - 3, h, 6), 'rgba(3,14,26,0.85)');

/** A band whose top shows above a block of cells. */
const heading = (toOne: number, shown: number): Draw =>
  layers(band, (ctx, w, h) => placed(0, 0, w, shown, odds(toOne))(ctx, w, h));

const diceRow = (face: number, size: number, pitch = size): Draw =>
  layers(...[0, 1, 2].map((index) => placed(index * pitch, 0, size, size, ivoryDie(face))));

const allTriples = layers(
  ...FACES.map((face, index) => placed(index < 3 ? -2 : 105, (index % 3) * 31 - 1, 96, 34, diceRow(face, 34, 31))),
);

const totalMark = (total: number): Draw =>
  layers(placed(0, 2, 80, 50, text(String(total), TOTAL_TEXT)), placed(0, 49, 80, 18, odds(oddsOfTotal(total))));

export const boardFrames: Frames = {
  ...cell(['BGTaiXiu', 'OverTaiXiu', 'HighlightTaiXiu'], {
    size: [154, 177],
    ground: cloth(PLUM),
  }),
  BGChanLe: frame(154, 177, cloth(NAVY)),

  ...cell(['BGTripDice', 'OverTrip', 'HighlightTrip'], { size: [146, 53], ground: cloth(TEAL) }),
  BGGroupTrip: frame(146, 52, heading(ODDS.triple, 19)),
  ...Object.fromEntries(
    TRIPLE_NAMES.map((name, index) => [`TrippleDice${name}`, frame(120, 40, diceRow(index + 1, 40))]),
  ),

  ...cell(['BGTamXiNgau', 'OverTamXiNgau', 'HighlightTamXiNgau'], {
    size: [231, 112],
    ground: cloth(WINE),
    isFocusWhole: true,
  }),
  BGTamXiNgauTrip: frame(227, 44, heading(ODDS.anyTriple, 23)),
  GroupTripple: frame(199, 93, allTriples),

  ...cell(['BGMark', 'OverMark', 'HighlightMark'], {
    size: [87, 102],
    ground: cloth(NAVY),
  }),
  // Trimmed, so that the app finds the room beside the figures for chips.
  ...large(
    1,
    numbered('Mark_', 14, 80, 78, (_, index) => totalMark(index + 4)),
  ),

  ...cell(['BGDoubleDick', 'OverDoi', 'HighlightDoi'], {
    size: [83, 144],
    ground: cloth(TEAL),
    isFocusWhole: true,
  }),
  ...cell(['BGSimpleDice', 'OVerSimpleDice', 'HighlightSimpleDice'], { size: [84, 74], ground: cloth(WINE) }),

  ...cell(['BGDoubleDice', 'OverDoubleDice', 'HighlightDoubleDice'], { size: [178, 58], ground: cloth(NAVY) }),
  BGCapXiNgau: frame(516, 28, band, placed(0, 5, 516, 23, text(`1 : ${ODDS.double}`, { ...ODDS_TEXT, size: 19 }))),
};

const combination = (name: string, width: number, height: number, colors: Cloth): Frames =>
  cell([name, `${name}Cuoc`, `${name}Trung`], {
    size: [width, height],
    ground: cloth(colors),
    isFocusWhole: true,
    isHitOnTop: true,
  });

/** On a bracket to the right of a block, since the seats leave no room above. */
const oddsTag =
  (toOne: number, [top, bottom]: Cloth): Draw =>
  (ctx) => {
    const [x, y, w, h] = [505, 205, 62, 46];
    const [from, to] = [25, 431];
    ctx.lineCap = 'round';
    const bracket = new Path2D(
      `M${x - 8} ${from}Q${x + 4} ${from} ${x + 4} ${from + 12}V${to - 12}Q${x + 4} ${to} ${x - 8} ${to}`,
    );
    lined(ctx, bracket, linear(ctx, 0, from, 0, to, GOLD), 2.5);
    const tag = rounded(x, y, w, h, 8);
    filled(ctx, tag, linear(ctx, 0, y, 0, y + h, [light(top, 0.06), bottom]));
    lined(ctx, tag, linear(ctx, x, y, x + w, y + h, GOLD), 2);
    placed(x + 4, y + 10, w - 8, h - 20, text(`1 : ${toOne}`, { ...ODDS_TEXT, size: 20 }))(ctx, w, h);
  };

const fourFaceOdds = (x: number, angle: number): Draw =>
  layers(
    band,
    placed(x - 30, 20, 60, 20, turned(angle, text(`1 : ${ODDS.fourFaces}`, { ...GOLD_TEXT, ...ODDS_TEXT }))),
  );

export const combinationFrames: Frames = {
  ...combination('ItemLeft', 97, 64, NAVY),
  ...combination('ItemRight', 97, 95, TEAL),
  ...combination('ItemBottom', 96, 64, WINE),
  ...large(1, {
    bgLeft: frame(570, 440, oddsTag(ODDS.pairAndSingle, NAVY)),
    bgRight: frame(570, 440, oddsTag(ODDS.threeFaces, TEAL)),
  }),
  bgBottomLeft: frame(84, 60, fourFaceOdds(15, -Math.PI / 2)),
  bgBottomRight: frame(84, 60, fourFaceOdds(70, Math.PI / 2)),
};
