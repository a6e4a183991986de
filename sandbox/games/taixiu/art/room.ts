import type { Draw } from '../../../art/frames.ts';
import { placed } from '../../../art/kit/combine.ts';
import { felt } from '../../../art/kit/halls.ts';
import {
  clipped,
  filled,
  gleam,
  GOLD,
  innerShadow,
  linear,
  lined,
  moved,
  radial,
  shadowed,
} from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { saucer } from '../../../art/kit/porcelain.ts';
import { lightAt, vignette } from '../../../art/kit/scenery.ts';
import { circle, oval, Path2D, polygon, rounded } from '../../../art/kit/shapes.ts';
import { wood } from '../../../art/kit/wood.ts';

/** The table from above: blue cloth between two rails of dark wood, for the seats and for the chips. */
export const table: Draw = (ctx, w, h) => {
  wood('#1a0906', '#6a2c14', 110)(ctx, w, h);
  const cloth = rounded(-40, 106, w + 80, 516, 0);
  clipped(ctx, cloth, () => {
    felt('#0b5270', false, 0.08)(ctx, w, h);
    lightAt(ctx, w / 2, 350, 700, 320, '#57d3e6', 0.16);
  });
  innerShadow(ctx, cloth, 'rgba(0,0,0,0.85)', 20);
  lined(ctx, cloth, linear(ctx, 0, 0, w, 0, ['#8a5a14', '#ffe49a', '#8a5a14']), 2);
  // The black plates of the seats' names lie on these.
  for (const x of [176, 732])
    placed(x, 66, 388, 42, panel({ color: '#6a3216', radius: 8, rimWidth: 2.5, shadow: 0 }))(ctx, w, h);
  vignette(ctx, w, h, 0.35);
};

/** The dice cup, upside down: red lacquer with gold bands. */
export const cup: Draw = (ctx) => {
  const body = new Path2D('M62 46Q64 18 130 18Q196 18 198 46L240 214Q130 276 20 214Z');
  shadowed(ctx, 'rgba(0,0,0,0.6)', 10, 5, () =>
    filled(ctx, body, linear(ctx, 20, 0, 240, 0, ['#5c0810', [0.3, '#e0323a'], [0.6, '#a3141e'], '#40050b'])),
  );
  clipped(ctx, body, () => {
    ctx.strokeStyle = linear(ctx, 20, 0, 240, 0, ['#8a5a14', [0.3, '#fff3b8'], [0.6, '#e0a32c'], '#6b420c']);
    for (const [y, width] of [
      [62, 6],
      [190, 4],
      [209, 16],
    ] as const) {
      ctx.lineWidth = width;
      ctx.stroke(new Path2D(`M10 ${y - 2}Q130 ${y + 38 + y / 8} 250 ${y - 2}`));
    }
    ctx.lineWidth = 5;
    ctx.stroke(circle(130, 152, 36));
    ctx.stroke(rounded(117, 139, 26, 26, 2));
  });
  filled(ctx, oval(130, 41, 64, 21), linear(ctx, 66, 20, 194, 60, ['#f0565a', '#8e1019']));
  lined(ctx, oval(130, 41, 64, 21), linear(ctx, 66, 20, 194, 60, GOLD), 3);
  gleam(ctx, 72, 135, 7, 46, 0.22, 0.5);
};

/** The porcelain dish that the dice fall on, seen from the side of the players. */
export const tray: Draw = (ctx, w, h) => {
  const flat = (h - 22) / w;
  shadowed(ctx, 'rgba(0,0,0,0.7)', 10, 5, () => {
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['#6f7d90', [0.35, '#dfe6ee'], '#5d6a7d']);
    ctx.fill(oval(w / 2, h / 2 + 4, w / 2 - 9, (w / 2 - 9) * flat));
  });
  moved(ctx, [0, h / 2 - 8 - (w / 2) * flat, 0, 1, flat], () => saucer(ctx, w, w));
};

export const dial: Draw = (ctx, w, h) => {
  const [x, y, r] = [w / 2, h / 2, h / 2 - 4];
  shadowed(ctx, 'rgba(0,0,0,0.7)', 4, 1, () =>
    filled(ctx, circle(x, y, r), radial(ctx, x, y, 0, r, ['#15607a', '#05202e'])),
  );
  lined(ctx, circle(x, y, r - 1), linear(ctx, 0, 0, w, h, GOLD), 5);
};

/** The clock's hand is a beam of light, which doesn't hide the number. */
export const hand: Draw = (ctx, w, h) =>
  filled(ctx, polygon([0, 1], [w, 1], [w / 2, h]), linear(ctx, 0, 0, 0, h, ['#ffe27ad0', '#ffe27a10']));
