import type { Ctx, Draw } from '../frames.ts';
import type { Color } from './color.ts';
import { clear, colorOf, dark, light } from './color.ts';
import { onGrid, square } from './combine.ts';
import type { Path2D as Path, Stops } from './paint.ts';
import { circle, clipped, GOLD, gleam, linear, oval, Path2D, radial, rounded, shadowed } from './paint.ts';
import type { TextLook } from './text.ts';
import { setFont, text } from './text.ts';

/** A thick letter or sign: dark edge, metal edge, coloured face. */
function cast(ctx: Ctx, shape: Path, color: string, metal: Stops = GOLD): void {
  shadowed(ctx, 'rgba(0,0,0,0.6)', 5, 3, () => {
    ctx.strokeStyle = '#3b0d02';
    ctx.lineWidth = 11;
    ctx.stroke(shape);
  });
  ctx.strokeStyle = linear(ctx, 0, 5, 0, 95, metal);
  ctx.lineWidth = 7.5;
  ctx.stroke(shape);
  ctx.fillStyle = linear(ctx, 0, 8, 0, 92, [light(color, 0.45), [0.4, color], dark(color, 0.45)]);
  ctx.fill(shape);
  clipped(ctx, shape, () => {
    ctx.fillStyle = linear(ctx, 0, 5, 0, 52, [clear('#ffffff', 0.7), clear('#ffffff', 0.08)]);
    ctx.fill(oval(42, 16, 62, 30, -0.12));
  });
  ctx.strokeStyle = 'rgba(60,5,0,0.6)';
  ctx.lineWidth = 1.2;
  ctx.stroke(shape);
}

const SEVEN = 'M18 14H84V30Q60 52 54 88H30Q34 54 58 34H34V42H18z';

/** A seven, or two or three of them. */
export function seven(color: Color = 'red', count = 1): Draw {
  const tone = colorOf(color);
  const one = onGrid((ctx) => cast(ctx, new Path2D(SEVEN), tone));
  if (count === 1) return one;
  return square((ctx, w, h) => {
    const size = count === 2 ? w * 0.66 : w * 0.54;
    for (let i = 0; i < count; i++) {
      const share = i / (count - 1);
      ctx.save();
      ctx.translate(share * (w - size), (h - size) / 2 + (count === 3 && i === 1 ? -h * 0.12 : h * 0.06));
      one(ctx, size, size);
      ctx.restore();
    }
  });
}

/** One, two or three plates with the word BAR. */
export function bar(count = 1, color: Color = 'night'): Draw {
  const tone = colorOf(color);
  return square((ctx, w, h) => {
    const tall = Math.min(h * 0.42, (h * 0.94) / count);
    const top = (h - tall * count) / 2;
    for (let i = 0; i < count; i++) {
      const [x, y, bw, bh] = [w * 0.04, top + i * tall + 1, w * 0.92, tall - 3];
      shadowed(ctx, 'rgba(0,0,0,0.55)', 4, 2, () => {
        ctx.fillStyle = linear(ctx, 0, y, 0, y + bh, GOLD);
        ctx.fill(rounded(x, y, bw, bh, bh * 0.24));
      });
      const edge = bh * 0.1;
      ctx.fillStyle = linear(ctx, 0, y, 0, y + bh, [light(tone, 0.35), tone, dark(tone, 0.4)]);
      ctx.fill(rounded(x + edge, y + edge, bw - 2 * edge, bh - 2 * edge, bh * 0.16));
      ctx.save();
      ctx.translate(x + edge, y + edge * 0.9);
      text('BAR', {
        fill: ['#fffbd0', '#ffd84d', '#f59f0a'],
        stroke: '#2a0a00',
        weight: 900,
        strokeWidth: 0.1,
        size: bh * 0.72,
      })(ctx, bw - 2 * edge, bh - 2 * edge);
      ctx.restore();
    }
  });
}

export const bell: Draw = onGrid((ctx) => {
  ctx.fillStyle = radial(ctx, 50, 84, 0, 11, ['#fff3b0', '#f2a40f', '#7b3c02'], 46, 80);
  ctx.fill(circle(50, 84, 10));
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
  ctx.strokeStyle = '#5a2800';
  ctx.lineWidth = 2.4;
  ctx.stroke(shape);
  ctx.strokeStyle = 'rgba(120,55,0,0.65)';
  ctx.lineWidth = 3;
  ctx.stroke(new Path2D('M19 66Q50 76 81 66'));
  ctx.strokeStyle = 'rgba(255,250,200,0.8)';
  ctx.lineWidth = 1.6;
  ctx.stroke(new Path2D('M19 69Q50 79 81 69'));
  ctx.fillStyle = linear(ctx, 0, 2, 0, 16, GOLD);
  ctx.fill(circle(50, 9, 6));
  gleam(ctx, 36, 34, 5, 16, 0.15, 0.85);
});

export const horseshoe: Draw = onGrid((ctx) => {
  const shape = new Path2D(
    'M50 8C80 8 92 32 88 56Q85 74 76 90L60 84Q72 66 72 48C72 32 62 25 50 25C38 25 28 32 28 48Q28 66 40 84L24 90Q15 74 12 56C8 32 20 8 50 8z',
  );
  cast(ctx, shape, '#e8a51c');
  ctx.fillStyle = '#5a2800';
  for (const [x, y] of [
    [50, 16],
    [30, 22],
    [70, 22],
    [20, 40],
    [80, 40],
    [22, 60],
    [78, 60],
  ] as const)
    ctx.fill(circle(x, y, 2.6));
});

export const clover: Draw = onGrid((ctx) => {
  ctx.strokeStyle = '#1e6b1c';
  ctx.lineWidth = 6;
  ctx.stroke(new Path2D('M50 52Q52 80 66 92'));
  for (let i = 0; i < 4; i++) {
    ctx.save();
    ctx.translate(50, 46);
    ctx.rotate((i * Math.PI) / 2 + Math.PI / 4);
    const petal = new Path2D('M0 0C-30 -10 -24 -42 -6 -40Q0 -39 0 -32Q0 -39 6 -40C24 -42 30 -10 0 0z');
    shadowed(ctx, 'rgba(0,0,0,0.4)', 3, 2, () => {
      ctx.fillStyle = radial(ctx, 0, -20, 0, 30, ['#b6f27a', '#3dbb36', '#176b1d'], 0, -28);
      ctx.fill(petal);
    });
    ctx.strokeStyle = '#0f4a14';
    ctx.lineWidth = 2;
    ctx.stroke(petal);
    ctx.restore();
  }
  gleam(ctx, 34, 26, 7, 4, -0.6);
});

/** A playing-card letter or any short word as a slot symbol ("A", "K", "10", "WILD"). */
export function letter(word: string, color: Color = 'purple', metal: Stops = GOLD): Draw {
  const tone = colorOf(color);
  return (ctx, w, h) => {
    let size = h * 0.92;
    setFont(ctx, size, 900);
    const width = ctx.measureText(word).width;
    if (width > w * 0.78) size *= (w * 0.78) / width;
    const look = (fill: Stops, stroke: string | undefined, strokeWidth: number): TextLook => ({
      size,
      weight: 900,
      fill,
      strokeWidth,
      ...(stroke ? { stroke } : {}),
    });
    shadowed(ctx, 'rgba(0,0,0,0.55)', w * 0.05, h * 0.03, () =>
      text(word, look(['#3b0d02'], '#3b0d02', 0.2))(ctx, w, h),
    );
    ctx.save();
    ctx.lineJoin = 'round';
    ctx.textAlign = 'center';
    setFont(ctx, size, 900);
    ctx.strokeStyle = linear(ctx, 0, h / 2 - size * 0.4, 0, h / 2 + size * 0.4, metal);
    ctx.lineWidth = size * 0.12;
    ctx.strokeText(word, w / 2, h / 2 + size * 0.35);
    ctx.restore();
    text(
      word,
      look([light(tone, 0.6), [0.42, light(tone, 0.1)], [0.5, dark(tone, 0.1)], dark(tone, 0.4)], undefined, 0),
    )(ctx, w, h);
  };
}
