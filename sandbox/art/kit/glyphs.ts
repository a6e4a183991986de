/*
 * Draws icons from path data on a grid of 24. `cutOut` paints an icon's areas and lines on a
 * separate sheet, erases the cuts from them and hands the sheet back. `glyphShape` places that
 * sheet as it is, while `glyph` also makes a one-coloured copy and lays it underneath at small
 * offsets as an edge. Nothing is kept between calls: each drawing builds its sheets anew, at the
 * size of its box.
 */
import type { Canvas } from '@napi-rs/canvas';
import type { Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { square } from './combine.ts';
import { filled, linear } from './paint.ts';
import type { Stops } from './paint.ts';
import { Path2D, rect } from './shapes.ts';

/** Shapes on a grid of 24: filled areas and thick lines, less the areas and lines cut out of them. */
interface Shape {
  /**
   * Path data filled with the canvas default, the nonzero rule: overlapping parts stay solid if
   * they run the same way round, and opposite directions leave a hole.
   */
  fill?: string;
  line?: string;
  /**
   * Thickness in grid units, 2 if left out. Half of it lies on each side of the path, so a line
   * needs that much room to the border of the grid.
   */
  width?: number;
  /**
   * Erases from both `fill` and `line`, whichever of them painted the spot.
   */
  cut?: string;
  cutLine?: string;
  cutWidth?: number;
  /** Filled again after the cutting. */
  inner?: string;
}

/**
 * Offsets of the edge copies in units of 1/32 of the icon's size. The downward one is the largest,
 * so the edge looks heavier below, like a small drop shadow.
 */
const EDGE = [
  [-1, 0.4],
  [1, 0.4],
  [0, -0.6],
  [0, 1.8],
] as const;
/**
 * Runs from the top of the icon to its bottom.
 */
const GLYPH_FILL: Stops = ['#ffffff', '#ece6ff', '#cfc4f5'];

/**
 * Two half circles, because an arc that ends where it starts draws nothing. `ring(12, 12, 10)`
 * starts at (2, 12), goes 20 to the right and 20 back. Both halves run clockwise, which matters
 * where a ring overlaps another part of the same path.
 */
const ring = (x: number, y: number, r: number): string =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

/**
 * Outline of a cogwheel around (12, 12), with four points for each tooth: two on the outer radius,
 * then two on the inner one.
 */
const teeth = (count: number, inner: number, outer: number): string => {
  const points = Array.from({ length: count * 4 }, (_, i) => {
    // The half step centres the first tooth on the x axis. With 8 teeth the points are 11.25
    // degrees apart, so its two corners lie at -5.625 and 5.625 degrees.
    const angle = ((i - 0.5) / (count * 4)) * Math.PI * 2;
    const r = i % 4 < 2 ? outer : inner;
    return `${(12 + Math.cos(angle) * r).toFixed(2)} ${(12 + Math.sin(angle) * r).toFixed(2)}`;
  });
  return `M${points.join('L')}z`;
};

/**
 * Outline of a star around (12, 12) with its first tip at the top. Tips and notches alternate: 5
 * tips give 10 points, 36 degrees apart, and an outer radius of 11 puts the first at (12, 1).
 */
const spikes = (count: number, inner: number, outer: number): string => {
  const points = Array.from({ length: count * 2 }, (_, i) => {
    const angle = (i / (count * 2)) * Math.PI * 2 - Math.PI / 2;
    const r = i % 2 ? inner : outer;
    return `${(12 + Math.cos(angle) * r).toFixed(2)} ${(12 + Math.sin(angle) * r).toFixed(2)}`;
  });
  return `M${points.join('L')}z`;
};

const HEART =
  'M12 21C5 15.500 2 12.500 2 8.500C2 5 4.500 3 7.300 3C9.300 3 11 4 12 5.800C13 4 14.700 3 16.700 3C19.500 3 22 5 22 8.500C22 12.500 19 15.500 12 21z';
/**
 * Ends at x 12.5, which leaves the right half free for the waves of `speaker` or the cross of
 * `mute`.
 */
const SPEAKER = 'M2.500 9H7L12.500 4V20L7 15H2.500z';
const BUBBLE = 'M5 3H19A3 3 0 0 1 22 6V14A3 3 0 0 1 19 17H12L7 21.500V17H5A3 3 0 0 1 2 14V6A3 3 0 0 1 5 3z';
const CROWN = 'M3 18L1.800 7L7.500 11.200L12 4L16.500 11.200L22.200 7L21 18zM3.200 19.300H20.800V21.800H3.200z';
const BODY = 'M12 13.500C17 13.500 20.500 16 20.500 21H3.500C3.500 16 7 13.500 12 13.500z';
/**
 * Shared by `lock` and `unlock`, which differ only in the path of the shackle.
 */
const LOCK =
  'M5 10.500H19A1.500 1.500 0 0 1 20.500 12V20.500A1.500 1.500 0 0 1 19 22H5A1.500 1.500 0 0 1 3.500 20.500V12A1.500 1.500 0 0 1 5 10.500z';
/**
 * The slot starts at the middle of the ring and runs clockwise like it, so their overlap is
 * filled, not left out.
 */
const KEYHOLE = `${ring(12, 15, 1.8)}M11.200 15H12.800V19H11.200z`;
/**
 * Open curves without a closing `z`, meant to be stroked through `cutLine`; as a filled `cut` they
 * would erase whole areas.
 */
const COIN_CUT =
  'M12 6V18M15.200 8.800C14 7.400 9.200 7.200 9.200 9.900C9.200 12.700 15 11.300 15 14.200C15 17 9.800 16.700 8.700 15.100';

/**
 * Order within an entry does not matter, since `cutOut` takes the fields in a fixed sequence. Some
 * paths look odd for a reason. Full circles drawn as lines end 0.01 beside their start, as in
 * `search`, because an arc with equal ends would vanish. The slit of `mail` runs from x 1.5 to
 * 22.5, past an envelope from 2 to 22, so that it goes right through the border. In `camera` a cut
 * of radius 4.6 and an `inner` of 2.6 leave a clear band 2 wide.
 */
const SHAPES = {
  cross: { line: 'M6 6L18 18M18 6L6 18', width: 4.6 },
  check: { line: 'M4.500 12.500L10 18L19.500 6.500', width: 4.4 },
  plus: { line: 'M12 4.500V19.500M4.500 12H19.500', width: 5 },
  minus: { line: 'M4.500 12H19.500', width: 5 },
  arrowLeft: { line: 'M14.500 5L7.500 12L14.500 19', width: 4.4 },
  arrowRight: { line: 'M9.500 5L16.500 12L9.500 19', width: 4.4 },
  arrowUp: { line: 'M5 14.500L12 7.500L19 14.500', width: 4.4 },
  arrowDown: { line: 'M5 9.500L12 16.500L19 9.500', width: 4.4 },
  back: { fill: 'M1.800 12L11 3.800V9H17A5 5 0 0 1 22 14V19.500H18V15.500A1 1 0 0 0 17 14.800H11V20.200z' },
  home: { fill: 'M12 2.500L22.500 12H19.500V21H14.500V15H9.500V21H4.500V12H1.500z' },
  exit: { fill: 'M3 3H13V7H7V17H13V21H3z', line: 'M11.500 12H18M15.500 7.500L20 12L15.500 16.500', width: 3.2 },
  gear: { fill: teeth(8, 7.8, 10.8), cut: ring(12, 12, 3.6) },
  mail: {
    fill: 'M3.500 4.500H20.500A1.500 1.500 0 0 1 22 6V18A1.500 1.500 0 0 1 20.500 19.500H3.500A1.500 1.500 0 0 1 2 18V6A1.500 1.500 0 0 1 3.500 4.500z',
    cutLine: 'M1.500 6.500L12 13.800L22.500 6.500',
    cutWidth: 1.8,
  },
  gift: {
    fill: 'M2 7.500H22V12H2zM3.500 13.300H20.500V22H3.500z',
    line: 'M12 7C9 1 4.500 3 6.500 6C7.500 7.200 10 7.200 12 7C14 7.200 16.500 7.200 17.500 6C19.500 3 15 1 12 7',
    width: 1.9,
    cutLine: 'M12 8.500V23',
    cutWidth: 2.6,
  },
  chat: { fill: BUBBLE, cut: `${ring(7.5, 10, 1.5)}${ring(12, 10, 1.5)}${ring(16.5, 10, 1.5)}` },
  user: { fill: `${ring(12, 7.5, 5)}${BODY}` },
  friends: {
    fill: `${ring(8.2, 8, 4.2)}M8.200 13.300C12.800 13.300 15.200 15.800 15.200 20.500H1.200C1.200 15.800 3.600 13.300 8.200 13.300zM15.500 4A3.900 3.900 0 1 1 15 11.700C16.400 9.500 16.500 6.300 15.500 4zM16 13.200C20.500 13.200 22.800 15.800 22.800 20.500H17C17 17.200 16 14.800 14.300 13.400z`,
  },
  trophy: {
    fill: 'M6 2.500H18V9C18 13 15.500 15.500 12 15.500C8.500 15.500 6 13 6 9zM10.700 15H13.300V18.500H10.700zM7 18.300H17V21.500H7z',
    line: 'M6.500 5H2.800C2.800 9 4.500 10.800 7 11M17.500 5H21.200C21.200 9 19.500 10.800 17 11',
    width: 1.9,
  },
  crown: { fill: CROWN },
  clock: { fill: ring(12, 12, 10), cutLine: 'M12 6V12.500L16.500 14.800', cutWidth: 2.4 },
  speaker: {
    fill: SPEAKER,
    line: 'M15.800 8.500A5 5 0 0 1 15.800 15.500M18.300 5.500A9 9 0 0 1 18.300 18.500',
    width: 2.3,
  },
  mute: { fill: SPEAKER, line: 'M16 9.300L21.500 14.800M21.500 9.300L16 14.800', width: 2.4 },
  music: {
    fill: `${ring(6.5, 18, 3.5)}${ring(17.5, 16, 3.5)}M7.600 5L21 2V6.500L10 9V18H7.600zM18.600 5H21V16H18.600z`,
  },
  lock: { fill: LOCK, line: 'M7.500 11V7.500A4.500 4.500 0 0 1 16.500 7.500V11', width: 2.8, cut: KEYHOLE },
  unlock: { fill: LOCK, line: 'M7.500 11V6.500A4.500 4.500 0 0 1 16.300 5.500', width: 2.8, cut: KEYHOLE },
  star: { fill: spikes(5, 4.7, 11) },
  heart: { fill: HEART },
  info: { fill: ring(12, 12, 10), cut: `${ring(12, 7, 1.7)}M10.500 10.500H13.500V18H10.500z` },
  help: {
    fill: ring(12, 12, 10),
    cut: ring(12, 17.6, 1.5),
    cutLine: 'M8.800 9.300C8.800 5.200 15.200 5.200 15.200 9.200C15.200 11.700 12 11.600 12 14.300',
    cutWidth: 2.3,
  },
  list: {
    fill: `${ring(4.5, 6, 1.9)}${ring(4.5, 12, 1.9)}${ring(4.5, 18, 1.9)}`,
    line: 'M9.500 6H20.500M9.500 12H20.500M9.500 18H20.500',
    width: 3,
  },
  menu: { line: 'M4 6H20M4 12H20M4 18H20', width: 3.4 },
  search: { line: 'M15.500 15.500L20.500 20.500M10 3.500A6.500 6.500 0 1 0 10.010 3.500', width: 3 },
  refresh: { line: 'M19.500 13A7.600 7.600 0 1 1 16.500 5.900', width: 3, fill: 'M14 1.500L21.500 3.500L18 10z' },
  play: { fill: 'M6 3.500Q6 2 7.500 2.800L20.500 11Q21.500 12 20.500 13L7.500 21.200Q6 22 6 20.500z' },
  stop: {
    fill: 'M6 4.500H18A1.500 1.500 0 0 1 19.500 6V18A1.500 1.500 0 0 1 18 19.500H6A1.500 1.500 0 0 1 4.500 18V6A1.500 1.500 0 0 1 6 4.500z',
  },
  auto: {
    line: 'M19.800 10A8.200 8.200 0 0 0 5 7.500M4.200 14A8.200 8.200 0 0 0 19 16.500',
    width: 2.6,
    fill: 'M2.500 4L3.800 11L9.500 7.500zM21.500 20L20.200 13L14.500 16.500z',
  },
  camera: {
    fill: 'M8 4H16L17.500 6.500H21A1.500 1.500 0 0 1 22.500 8V19A1.500 1.500 0 0 1 21 20.500H3A1.500 1.500 0 0 1 1.500 19V8A1.500 1.500 0 0 1 3 6.500H6.500z',
    cut: ring(12, 13, 4.6),
    inner: ring(12, 13, 2.6),
  },
  phone: {
    fill: 'M6.500 2L10 7.500L7.800 10C9 12.800 11.200 15 14 16.200L16.500 14L22 17.500C21.500 20.500 19.500 22 17 22C9 21 3 15 2 7C2 4.500 3.500 2.500 6.500 2z',
  },
  cart: { fill: `${ring(9, 20, 2)}${ring(17.5, 20, 2)}M6 6H22L20 15H8z`, line: 'M2 3.500H5L7.800 16H19', width: 2 },
  ticket: {
    fill: 'M2 6H22V10A2 2 0 0 0 22 14V18H2V14A2 2 0 0 0 2 10z',
    cut: 'M12 7.800L13.200 10.500L16 10.700L13.800 12.500L14.500 15.300L12 13.800L9.500 15.300L10.200 12.500L8 10.700L10.800 10.500z',
  },
  die: {
    fill: 'M6 2.500H18A3.500 3.500 0 0 1 21.500 6V18A3.500 3.500 0 0 1 18 21.500H6A3.500 3.500 0 0 1 2.500 18V6A3.500 3.500 0 0 1 6 2.500z',
    cut: `${ring(7.5, 7.5, 1.8)}${ring(16.5, 7.5, 1.8)}${ring(12, 12, 1.8)}${ring(7.5, 16.5, 1.8)}${ring(16.5, 16.5, 1.8)}`,
  },
  cards: {
    fill: 'M3 6.500L11 3.500L16.500 18L8 21.200zM13 3H20.500V17H17.800z',
    cut: 'M9.500 8.500L12 12L10.500 16L7.500 12.700z',
  },
  coin: { fill: ring(12, 12, 10), cutLine: COIN_CUT, cutWidth: 1.9 },
  chart: { fill: 'M3 13H7.500V21H3zM9.750 8H14.250V21H9.750zM16.500 3H21V21H16.500z' },
  calendar: {
    fill: 'M4 4.500H20A1.500 1.500 0 0 1 21.500 6V20A1.500 1.500 0 0 1 20 21.500H4A1.500 1.500 0 0 1 2.500 20V6A1.500 1.500 0 0 1 4 4.500z',
    line: 'M7.500 3V6M16.500 3V6',
    width: 2.4,
    cut: 'M5 10H19V19H5z',
  },
  bolt: { fill: 'M13.500 1L4 13.500H10.500L8.500 23L20 9.500H13L16 1z' },
  swords: {
    line: 'M4 4L17 17M20 4L7 17',
    width: 2.8,
    fill: 'M12.500 19L19 12.500L21 14.500L14.500 21zM11.500 19L5 12.500L3 14.500L9.500 21zM17 17L21.500 21.500M3 21.500L7 17z',
  },
  target: {
    line: 'M12 4A8 8 0 1 0 12.010 4M12 1V6.500M12 17.500V23M1 12H6.500M17.500 12H23',
    width: 2.2,
    fill: ring(12, 12, 2),
  },
  edit: {
    fill: 'M3 17L14.500 5.500L18.500 9.500L7 21H3zM15.800 4.200L17.500 2.500Q18.500 1.500 19.500 2.500L21.500 4.500Q22.500 5.500 21.500 6.500L19.800 8.200z',
  },
  send: { fill: 'M1.500 11L22.500 2L17 21.500L11.500 15.800L8 20V14.500L17 7L6 13.200z' },
  smile: {
    fill: ring(12, 12, 10),
    cut: `${ring(8.3, 9.5, 1.6)}${ring(15.7, 9.5, 1.6)}M6.500 13.500H17.500C16.500 19 7.500 19 6.500 13.500z`,
  },
  zoomIn: {
    line: 'M15.500 15.500L20.500 20.500M10 3.500A6.500 6.500 0 1 0 10.010 3.500M10 7.300V12.700M7.300 10H12.700',
    width: 2.3,
  },
  zoomOut: { line: 'M15.500 15.500L20.500 20.500M10 3.500A6.500 6.500 0 1 0 10.010 3.500M7.300 10H12.700', width: 2.3 },
  fish: {
    fill: 'M1 12C5 5.500 13 5 17 10.500L22.500 6.500C21.500 10 21.500 14 22.500 17.500L17 13.500C13 19 5 18.500 1 12z',
    cut: ring(6.5, 10.8, 1.3),
  },
  wheel: {
    fill: ring(12, 12, 10.3),
    cutLine: 'M12 3.500V20.500M3.500 12H20.500M6 6L18 18M18 6L6 18',
    cutWidth: 1.1,
    cut: ring(12, 12, 2.2),
  },
  book: {
    fill: 'M12 5.500C9 3.500 5 3.200 1.800 4V19.500C5 18.700 9 19 12 21C15 19 19 18.700 22.200 19.500V4C19 3.200 15 3.500 12 5.500z',
    cutLine: 'M12 5.500V21',
    cutWidth: 1.4,
  },
  globe: {
    line: 'M12 2.800A9.200 9.200 0 1 0 12.010 2.800M3 12H21M12 3C7.500 8 7.500 16 12 21C16.500 16 16.500 8 12 3',
    width: 2,
  },
  fire: {
    fill: 'M12.500 1C14 6 19.500 8.500 19.500 15C19.500 19.500 16.500 22.800 12 22.800C7.500 22.800 4.500 19.500 4.500 15.500C4.500 12 6.500 10 7.500 7.500C8.500 9 9 10 9.200 11C11.500 8.500 12.800 5 12.500 1z',
    cut: 'M12.200 13C13 15 15 16 15 18.300C15 20 13.800 21 12 21C10.200 21 9 20 9 18.300C9 16.300 11.500 15.300 12.200 13z',
  },
  thumb: {
    fill: 'M2 10.500H6.500V21H2zM8 10.500L12 2C14 2 15 3.300 14.600 5.500L14 9H20C21.500 9 22.300 10.300 22 11.500L20 19.500C19.700 20.500 19 21 18 21H8z',
  },
  bullet: { fill: 'M12 1C15.500 4 16.500 8 16.500 12V17H7.500V12C7.500 8 8.500 4 12 1zM7 18.500H17V22.500H7z' },
  snow: {
    line: 'M12 2V22M3.300 7L20.700 17M20.700 7L3.300 17M9.500 3.500L12 6L14.500 3.500M9.500 20.500L12 18L14.500 20.500M3 10.500L6.300 9.200L5.300 5.600M21 13.500L17.700 14.800L18.700 18.400M21 10.500L17.700 9.200L18.700 5.600M3 13.500L6.300 14.800L5.300 18.400',
    width: 1.7,
  },
} satisfies Record<string, Shape>;

/**
 * Follows the keys of the table, so a new entry there is a new valid name. `satisfies` checks the
 * entries without widening the keys to plain strings.
 */
export type GlyphName = keyof typeof SHAPES;

/** The icon on a sheet of its own, twice as fine, because cutting out would also cut what lies below. */
function cutOut(shape: Shape, size: number, fill: Stops): Canvas {
  const sheet = surface(size * 2, size * 2);
  const ctx = sheet.getContext('2d');
  // Maps the 24 grid units to the doubled size: for a `size` of 48 the sheet is 96 wide and the
  // scale is 4. From here on, coordinates and line widths are in grid units.
  ctx.scale(size / 12, size / 12);
  ctx.lineCap = 'round';
  ctx.lineJoin = 'round';
  // One gradient serves fills and strokes, measured over the grid and not over each part, so
  // pieces at the same height get the same colour and join without a seam.
  ctx.fillStyle = ctx.strokeStyle = linear(ctx, 0, 2, 0, 22, fill);
  const line = (path: string, width: number): void => {
    ctx.lineWidth = width;
    ctx.stroke(new Path2D(path));
  };
  if (shape.fill) ctx.fill(new Path2D(shape.fill));
  if (shape.line) line(shape.line, shape.width ?? 2);
  // In this mode painting removes what is there, in proportion to the opacity of the paint and
  // regardless of its colour. The gradient is still the current style, so stops that are partly
  // clear would also cut only partly.
  ctx.globalCompositeOperation = 'destination-out';
  if (shape.cut) ctx.fill(new Path2D(shape.cut));
  if (shape.cutLine) line(shape.cutLine, shape.cutWidth ?? 2);
  // Has to be reset before the next step, or `inner` would erase instead of being painted.
  ctx.globalCompositeOperation = 'source-over';
  if (shape.inner) ctx.fill(new Path2D(shape.inner));
  return sheet;
}

/** An icon in plain colours, without an edge. */
export function glyphShape(name: GlyphName, fill: Stops): Draw {
  return square((ctx, size) => ctx.drawImage(cutOut(SHAPES[name], size, fill), 0, 0, size, size));
}

/** An icon with a dark edge, as large as its box allows. */
export function glyph(name: GlyphName, fill: Stops = GLYPH_FILL, edge = 'rgba(30,8,60,0.6)'): Draw {
  return (ctx, w, h) => {
    const size = Math.min(w, h);
    // Centres the square in the box: 100 by 60 gives a size of 60 at x 20 and y 0.
    const [x, y] = [(w - size) / 2, (h - size) / 2];
    const sheet = cutOut(SHAPES[name], size, fill);
    // A second sheet of the same size holds the silhouette, so that recolouring it leaves the
    // icon's own sheet untouched.
    const under = surface(sheet.width, sheet.height);
    const own = under.getContext('2d');
    own.drawImage(sheet, 0, 0);
    // Keeps the new colour only where the icon has already been drawn, so the rectangle below
    // takes on the icon's outline, with its holes left open.
    own.globalCompositeOperation = 'source-in';
    filled(own, rect(0, 0, sheet.width, sheet.height), edge);
    // At a size of 64 the unit is 2, so the copies move 2 to each side, 1.2 up and 3.6 down. An
    // icon that ends at grid y 22 has 64 / 12 = 5.3 left below it, enough for the lowest copy.
    const line = size / 32;
    // Where the see-through copies overlap they add up: two layers of the default 0.6 cover 1 -
    // 0.4 * 0.4 = 0.84. The offsets also reach into the cuts, which gives these a dark rim too.
    for (const [dx, dy] of EDGE) ctx.drawImage(under, x + dx * line, y + dy * line, size, size);
    // Comes last, so that only the parts of the copies that stick out remain visible as the edge.
    ctx.drawImage(sheet, x, y, size, size);
  };
}
