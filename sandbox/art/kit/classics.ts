/*
 * Draws the classic slot symbols: sevens, BAR plates, a bell and words. Sevens and words share one
 * way of casting: a pen knows how to fill or outline its shape on a context it is given, and
 * `cast` calls it several times with different widths and tones, from the dark edge inwards to the
 * coloured face. Plates and the bell are layered by hand from gradients. Colours are settled when
 * a symbol is built, sizes when it is drawn.
 */
import type { CanvasGradient } from '@napi-rs/canvas';
import type { Ctx, Draw } from '../frames.ts';
import { colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { onGrid, square } from './combine.ts';
import { filled, gleam, GOLD, linear, lined, moved, radial, shadowed } from './paint.ts';
import { relief } from './relief.ts';
import { circle, Path2D, rounded } from './shapes.ts';
import { setFont, text } from './text.ts';

/** Draws a shape: filled, or its outline with a width in shares of the height. */
type Pen = (ctx: Ctx, way: 'fill' | 'stroke', tone: string | CanvasGradient, width?: number) => void;

const GOLDEN = '#ffc030';

/** A thick letter or sign: dark edge, metal edge, and a face like coloured glass. */
function cast(ctx: Ctx, w: number, h: number, pen: Pen, color: string, metal = GOLDEN): void {
  // A stroke lies half outside its shape. At height 100 this one reaches 8.5 outwards and the
  // metal one 5.75, which leaves a dark border of 2.75. The order matters: the face comes last and
  // covers the inner halves.
  shadowed(ctx, 'rgba(0,0,0,0.6)', h * 0.05, h * 0.03, () => pen(ctx, 'stroke', '#3b0d02', 0.17));
  relief({ round: h * 0.05, metal: 0.85, rim: 0.2, rimColor: [1, 0.8, 0.5] }, (own) =>
    pen(own, 'stroke', metal, 0.115),
  )(ctx, w, h);
  pen(ctx, 'stroke', dark(color, 0.65), 0.022);
  relief({ round: h * 0.075, shine: 0.7, polish: 16, rim: 0.5, rimColor: [1, 1, 1] }, (own) =>
    pen(own, 'fill', linear(own, 0, h * 0.14, 0, h * 0.86, [light(color, 0.25), color, dark(color, 0.1)])),
  )(ctx, w, h);
}

/** On a grid of 100 by 100. */
const castPath = (path: string, color: string): Draw =>
  onGrid((ctx) => {
    const shape = new Path2D(path);
    // Sets join, width and tone on each call, because it is also handed contexts other than `ctx`,
    // which know nothing of earlier settings.
    const pen: Pen = (own, way, tone, width = 0) => {
      own.lineJoin = 'round';
      own.lineWidth = width * 100;
      // `way` picks both the property and the method: "fill" sets fillStyle and calls fill,
      // "stroke" sets strokeStyle and calls stroke.
      own[`${way}Style`] = tone;
      own[way](shape);
    };
    cast(ctx, 100, 100, pen, color);
  });

const SEVEN = 'M18 14H84V30Q60 52 54 88H30Q34 54 58 34H34V42H18z';

/** A seven, or two or three of them. */
export function seven(color: Color = 'red', count = 1): Draw {
  const tone = colorOf(color);
  const one = castPath(SEVEN, tone);
  // Returning here also keeps `count - 1` below from being 0.
  if (count === 1) return one;
  return square((ctx, w, h) => {
    // Three sevens on a square of 100 are 54 wide and start at 0, 23 and 46, so they overlap, each
    // over the one before. The middle one is raised by 12, the others lowered by 6.
    const size = count === 2 ? w * 0.66 : w * 0.54;
    for (let i = 0; i < count; i++) {
      const share = i / (count - 1);
      moved(ctx, [share * (w - size), (h - size) / 2 + (count === 3 && i === 1 ? -h * 0.12 : h * 0.06)], () =>
        one(ctx, size, size),
      );
    }
  });
}

/** One, two or three plates with the word BAR. */
export function bar(count = 1, color: Color = 'night'): Draw {
  const tone = colorOf(color);
  return (ctx, w, h) => {
    const wide = Math.min(w, h * 1.3) * 0.94;
    // On a square of 100 the plates are 94 wide. One plate is about 41 tall by its width; three
    // are held to about 33 each so that the stack fits the height.
    const tall = Math.min(wide * 0.44, (h * 0.98) / count);
    const top = (h - tall * count) / 2;
    for (let i = 0; i < count; i++) {
      const [x, y, bw, bh] = [(w - wide) / 2, top + i * tall + 1, wide, tall - 3];
      shadowed(ctx, 'rgba(0,0,0,0.55)', 4, 2, () =>
        filled(ctx, rounded(x, y, bw, bh, bh * 0.24), linear(ctx, 0, y, 0, y + bh, GOLD)),
      );
      const edge = bh * 0.1;
      ctx.fillStyle = linear(ctx, 0, y, 0, y + bh, [light(tone, 0.35), tone, dark(tone, 0.4)]);
      ctx.fill(rounded(x + edge, y + edge, bw - 2 * edge, bh - 2 * edge, bh * 0.16));
      moved(ctx, [x + edge, y + edge * 0.9], () =>
        text('BAR', {
          fill: ['#fffbd0', '#ffd84d', '#f59f0a'],
          stroke: '#2a0a00',
          weight: 900,
          strokeWidth: 0.1,
          size: bh * 0.72,
        })(ctx, bw - 2 * edge, bh - 2 * edge),
      );
    }
  };
}

export const bell: Draw = onGrid((ctx) => {
  // The clapper goes first, so that the body, which ends at y = 83, hides its upper part and only
  // the lower part hangs out.
  filled(ctx, circle(50, 84, 10), radial(ctx, 50, 84, 0, 11, ['#fff3b0', '#f2a40f', '#7b3c02'], 46, 80));
  const shape = new Path2D(
    'M50 10C72 10 76 32 78 50C80 66 88 70 91 77Q92 83 84 83H16Q8 83 9 77C12 70 20 66 22 50C24 32 28 10 50 10z',
  );
  shadowed(ctx, 'rgba(0,0,0,0.5)', 5, 3, () => {
    ctx.fillStyle = linear(ctx, 10, 0, 90, 0, [
      '#a35c06',
      '#ffd95c',
      [0.36, '#fff7c9'],
      [0.52, '#ffc52e'],
      [0.8, '#d98408'],
      '#7b3c02',
    ]);
    ctx.fill(shape);
  });
  lined(ctx, shape, '#5a2800', 2.4);
  lined(ctx, 'M19 66Q50 76 81 66', 'rgba(120,55,0,0.65)', 3);
  lined(ctx, 'M19 69Q50 79 81 69', 'rgba(255,250,200,0.8)', 1.6);
  filled(ctx, circle(50, 9, 6), linear(ctx, 0, 2, 0, 16, GOLD));
  gleam(ctx, 36, 34, 5, 16, 0.15, 0.85);
});

/** A playing-card letter or any short word as a slot symbol ("A", "K", "10", "WILD"). */
export function letter(word: string, color: Color = 'purple', metal?: string): Draw {
  return (ctx, w, h) => {
    setFont(ctx, h, 900);
    // Measured at full height, then shrunk in proportion: in a square of 100, a word 168 wide gets
    // size 50 and fills 84. The rest is room for the thick edges. Short words stay at full height.
    const size = h * Math.min(1, (w * 0.84) / ctx.measureText(word).width);
    const pen: Pen = (own, way, tone, width = 0) => {
      setFont(own, size, 900);
      own.textAlign = 'center';
      own.lineJoin = 'round';
      own.lineWidth = width * size;
      own[`${way}Style`] = tone;
      // The baseline lies 0.35 of the size below the middle, which puts capitals and digits
      // roughly in the centre.
      own[`${way}Text`](word, w / 2, h / 2 + size * 0.35);
    };
    cast(ctx, w, h, pen, colorOf(color), metal);
  };
}
