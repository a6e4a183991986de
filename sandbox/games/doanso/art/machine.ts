import type { Ctx, Draw } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { clipped, filled, gleam, GOLD, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import { circle, polygon, rect, rounded } from '../../../art/kit/shapes.ts';

const TURN = 2 * Math.PI;
/** The glass sphere in the picture. The app lets the balls tumble within 91 pixels of this centre. */
const GLASS = { x: 131, y: 139, radius: 96 };
const LAMPS = 24;

/** A glossy ball; `band` paints a white spot on it, so that it can be seen to turn. */
export const ball =
  (color: string, band = false): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2 - 1];
    const shade = [light(color, 0.65), [0.5, color] as [number, string], dark(color, 0.55)];
    filled(ctx, circle(x, y, r), radial(ctx, x, y, 0, r, shade, x - r * 0.3, y - r * 0.4));
    if (band) {
      ctx.fillStyle = 'rgba(255,255,255,0.9)';
      clipped(ctx, circle(x, y, r), () => ctx.fill(circle(x + r * 0.3, y + r * 0.2, r * 0.42)));
    }
    gleam(ctx, x - r * 0.3, y - r * 0.55, r * 0.4, r * 0.2, -0.5, 0.7);
  };

function stand(ctx: Ctx): void {
  const { x } = GLASS;
  shadowed(ctx, 'rgba(0,0,0,0.7)', 6, 3, () => {
    ctx.fillStyle = linear(ctx, x - 70, 0, x + 70, 0, ['#5a0610', '#d8242c', '#ff6a5a', '#b3141e', '#4a040c']);
    ctx.fill(polygon([x - 46, 228], [x + 46, 228], [x + 70, 258], [x - 70, 258]));
    filled(ctx, rounded(x - 82, 254, 164, 14, 7), linear(ctx, 0, 254, 0, 268, GOLD));
  });
}

/** The tube through which the drawn balls shoot up. */
function tube(ctx: Ctx): void {
  const left = 114;
  const glass = ['rgba(255,255,255,0.4)', 'rgba(190,240,255,0.05)', 'rgba(190,240,255,0.05)', 'rgba(255,255,255,0.3)'];
  filled(ctx, rect(left, 14, 40, 212), linear(ctx, left, 0, left + 40, 0, glass));
  for (const y of [8, 30, 222]) filled(ctx, rounded(left - 5, y, 50, 12, 4), linear(ctx, 0, y, 0, y + 12, GOLD));
}

/** The drawing machine: a glass sphere in a ring of lamps. It lies over the balls. */
export const machine: Draw = (ctx) => {
  const { x, y, radius } = GLASS;
  stand(ctx);
  ctx.fillStyle = radial(ctx, x, y, 0, radius, ['rgba(20,90,130,0.3)', [0.75, 'rgba(60,150,200,0.3)'], '#bfeaffa0']);
  ctx.fill(circle(x, y, radius));
  shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 2, () => {
    lined(ctx, circle(x, y, radius + 6), linear(ctx, 30, 30, 230, 250, GOLD), 15);
  });
  lined(ctx, circle(x, y, radius + 6), '#8c0f18', 8);
  ctx.fillStyle = '#fff6c4';
  for (let lamp = 0; lamp < LAMPS; lamp++) {
    const angle = (TURN * lamp) / LAMPS;
    const shape = circle(x + (radius + 6) * Math.cos(angle), y + (radius + 6) * Math.sin(angle), 2.8);
    shadowed(ctx, '#ffd44a', 6, 0, () => ctx.fill(shape));
  }
  tube(ctx);
  gleam(ctx, x - 50, y - 52, 30, 12, -0.8, 0.55);
};
