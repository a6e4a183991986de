import type { Ctx, Draw } from '../../../art/frames.ts';
import { clear, dark, light } from '../../../art/kit/color.ts';
import { layers, lifted, onGrid, square } from '../../../art/kit/combine.ts';
import { clipped, filled, gleam, linear, lined, radial } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { circle, oval, Path2D, rounded, star } from '../../../art/kit/shapes.ts';

export interface Flavour {
  /** As in the names of its frames. */
  name: string;
  color: string;
  /** On a grid of 100 by 100. */
  shape: () => Path2D;
  /** A pattern pressed into the plain candy. */
  pattern?: () => Path2D;
}

/** A closed outline whose radius rises and falls `lobes` times. */
function lobed(lobes: number, radius: number, depth: number, y = 50): Path2D {
  const path = new Path2D();
  for (let step = 0; step < 120; step++) {
    const angle = (step / 120) * Math.PI * 2;
    const r = radius + depth * Math.cos(angle * lobes);
    path.lineTo(50 + Math.sin(angle) * r, y - Math.cos(angle) * r);
  }
  path.closePath();
  return path;
}

/** In the order of the colour numbers. Each has its own outline, so that colour is not the only difference. */
export const flavours: Flavour[] = [
  { name: 'Yellow', color: '#ffcf0f', shape: () => lobed(5, 37, 9, 53), pattern: () => lobed(5, 17, 5, 53) },
  {
    name: 'Blue',
    color: '#1487ff',
    shape: () => new Path2D('M42 9Q50 1 58 9L91 42Q99 50 91 58L58 91Q50 99 42 91L9 58Q1 50 9 42Z'),
    pattern: () => new Path2D('M50 27L73 50L50 73L27 50Z'),
  },
  { name: 'Violet', color: '#b62bf5', shape: () => lobed(8, 40, 3.5), pattern: () => circle(50, 50, 17) },
  {
    name: 'Green',
    color: '#2cc81e',
    shape: () => new Path2D('M50 8C74 8 82 40 90 72Q94 90 74 91H26Q6 90 10 72C18 40 26 8 50 8Z'),
    pattern: () => new Path2D('M22 70Q50 80 78 70'),
  },
  {
    name: 'Red',
    color: '#f5182f',
    shape: () => new Path2D('M50 25C60 2 95 8 95 38C95 62 66 82 50 93C34 82 5 62 5 38C5 8 40 2 50 25Z'),
  },
  {
    name: 'Orange',
    color: '#ff8410',
    shape: () => circle(50, 50, 42),
    pattern: () => new Path2D('M50 22V78M26 36L74 64M26 64L74 36'),
  },
];

export const RAINBOW = ['#ff3b4e', '#ff9a1f', '#ffe22e', '#3fd63a', '#27a5ff', '#b743ff'];
export const ICING: Stops = ['#ffffff', '#fff0f8', '#ffc2e2', '#fff5fa'];

/** Fills a shape on the grid as boiled sugar: lit from above, glowing from below. */
function glassy(ctx: Ctx, shape: Path2D, color: string, decorate?: () => void): void {
  filled(ctx, shape, radial(ctx, 50, 54, 4, 54, [light(color, 0.42), [0.45, color], dark(color, 0.34)], 44, 40));
  clipped(ctx, shape, () => {
    decorate?.();
    ctx.strokeStyle = linear(ctx, 30, 5, 70, 95, [clear('#ffffff', 0.55), clear('#ffffff', 0), clear('#000000', 0.3)]);
    ctx.lineWidth = 12;
    ctx.stroke(shape);
    gleam(ctx, 60, 76, 20, 8, -0.4, 0.35);
    gleam(ctx, 35, 30, 17, 9, -0.7, 1);
  });
  lined(ctx, shape, dark(color, 0.5), 2.5);
}

export const plainCandy = ({ color, shape, pattern }: Flavour): Draw =>
  onGrid((ctx) =>
    glassy(ctx, shape(), color, () => {
      if (!pattern) return;
      lined(ctx, pattern(), clear(light(color, 0.7), 0.7), 4.5);
    }),
  );

export const stripedCandy = ({ color, shape }: Flavour, isHorizontal: boolean): Draw =>
  onGrid((ctx) =>
    glassy(ctx, shape(), color, () => {
      ctx.fillStyle = '#fffdf6';
      for (const at of [23, 45, 67]) {
        if (isHorizontal) ctx.fillRect(0, at, 100, 11);
        else ctx.fillRect(at, 0, 11, 100);
      }
    }),
  );

/** A gift box in the candy's colour, with the candy on its lid. */
export const blockCandy = (flavour: Flavour): Draw =>
  layers(
    onGrid((ctx) =>
      glassy(ctx, rounded(5, 5, 90, 90, 18), flavour.color, () => {
        ctx.fillStyle = '#fffdf6';
        ctx.fillRect(42, 0, 16, 100);
        ctx.fillRect(0, 42, 100, 16);
        ctx.fill(circle(50, 50, 33));
      }),
    ),
    square(plainCandy(flavour), 0.56),
  );

/** A disc with arms that wind out from its middle. */
export const swirl = (colors: readonly string[], turn = 0): Draw =>
  onGrid((ctx) => {
    const disc = circle(50, 50, 46);
    clipped(ctx, disc, () => {
      colors.forEach((color, index) => {
        const edge = (side: number, r: number): [number, number] => {
          const angle = turn + ((index + side) / colors.length) * Math.PI * 2 + r * 0.05;
          return [50 + Math.cos(angle) * r, 50 + Math.sin(angle) * r];
        };
        ctx.beginPath();
        for (let r = 0; r <= 56; r += 2) ctx.lineTo(...edge(0, r));
        for (let r = 56; r >= 0; r -= 2) ctx.lineTo(...edge(1.05, r));
        ctx.fillStyle = color;
        ctx.fill();
      });
      filled(ctx, disc, radial(ctx, 50, 50, 20, 48, [clear('#400030', 0), clear('#400030', 0.35)], 42, 38));
      gleam(ctx, 34, 26, 20, 10, -0.7, 0.9);
    });
    lined(ctx, disc, '#ffffff', 3.5);
  });

export const colorBomb = (turn = 0): Draw =>
  layers(
    swirl(RAINBOW, turn),
    onGrid((ctx) => filled(ctx, star(50, 50, 4, 17, 6), '#ffffff')),
  );

/** A swirl on a stick, as wide as its box. */
export const lollipop =
  (colors: readonly string[], turn = 0): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, w * 0.45, 0, w * 0.55, 0, ['#ffffff', '#e9c6dc']);
    ctx.fill(rounded(w * 0.455, w / 2, w * 0.09, h - w / 2, w));
    swirl([...colors, ...colors], turn)(ctx, w, w);
  };

/** Strokes a path as a candy cane. */
export function cane(ctx: Ctx, path: Path2D, width: number, color = '#ff3d8b'): void {
  const stroke = (style: string, lineWidth: number, dash: number[] = []): void => {
    ctx.strokeStyle = style;
    ctx.lineWidth = lineWidth;
    ctx.setLineDash(dash);
    ctx.stroke(path);
  };
  ctx.save();
  ctx.lineCap = 'butt';
  stroke(dark(color, 0.45), width + 3);
  stroke('#fff4f8', width);
  stroke(color, width, [width * 1.1, width * 1.1]);
  stroke(clear('#ffffff', 0.4), width * 0.3);
  ctx.restore();
}

/** A rounded plate in a frame of candy cane. */
export const canePanel = (face: Stops, radius: number, width: number, color?: string): Draw =>
  lifted(
    (ctx, w, h) => {
      const edge = width / 2 + 4;
      const shape = rounded(edge, edge, w - 2 * edge, h - 2 * edge, radius);
      filled(ctx, shape, linear(ctx, 0, 0, 0, h, face));
      cane(ctx, shape, width, color);
    },
    3,
    1,
  );

/** Icing that runs down from the top edge of the box. */
export const drips =
  (fill: Stops, step = 46): Draw =>
  (ctx, w, h) => {
    const path = new Path2D(`M0 0V${h * 0.4}`);
    for (let x = 0, index = 0; x < w; x += step, index++) {
      const low = h * (0.85 + 0.3 * Math.sin(index * 2.4));
      path.bezierCurveTo(x + step * 0.05, low, x + step * 0.55, low, x + step * 0.6, h * 0.45);
      path.quadraticCurveTo(x + step * 0.8, h * 0.15, x + step, h * 0.4);
    }
    path.lineTo(w, 0);
    filled(ctx, path, linear(ctx, 0, 0, 0, h, fill));
  };

/** A glossy jelly with a white rim: the face of plates and buttons. */
export const jelly =
  (color: string, radius: number, rim = 2.5): Draw =>
  (ctx, w, h) => {
    const shape = rounded(rim, rim, w - 2 * rim, h - 2 * rim, radius);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, [light(color, 0.25), color, dark(color, 0.3)]));
    clipped(ctx, shape, () => filled(ctx, oval(w / 2, 0, w * 0.62, h * 0.42), clear('#ffffff', 0.18)));
    lined(ctx, shape, linear(ctx, 0, 0, 0, h, ICING), rim);
  };
