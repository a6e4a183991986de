import type { Color, Ctx, Draw, Frames } from '../../../art/kit.ts';
import {
  cabinet,
  chance,
  circle,
  frame,
  gem,
  land,
  lantern,
  layers,
  linear,
  mirrored,
  oval,
  panel,
  placed,
  radial,
  reused,
  shelf,
  tile,
} from '../../../art/kit.ts';
import type { LandName } from '../../../art/kit.ts';

/** A flower with five petals. */
function blossom(ctx: Ctx, x: number, y: number, r: number, turn: number): void {
  for (let petal = 0; petal < 5; petal++) {
    const angle = turn + (petal / 5) * 2 * Math.PI;
    const [px, py] = [x + Math.cos(angle) * r * 0.62, y + Math.sin(angle) * r * 0.62];
    ctx.fillStyle = radial(ctx, x, y, 0, r * 1.2, ['#ff7ab0', '#ffb8d4', '#fff0f6']);
    ctx.fill(oval(px, py, r * 0.52, r * 0.42, angle));
  }
  ctx.fillStyle = '#ffd23a';
  ctx.fill(circle(x, y, r * 0.2));
}

/** A branch that reaches in from the upper left corner. */
const branch: Draw = reused((ctx, w, h) => {
  const random = chance(5);
  ctx.lineCap = 'round';
  const twigs = [
    [0, 0.1, 0.5, 0.16, 0.98, 0.42, 9],
    [0.42, 0.18, 0.56, 0.36, 0.62, 0.66, 6],
    [0.2, 0.12, 0.3, 0.4, 0.26, 0.82, 6],
    [0.66, 0.26, 0.8, 0.16, 0.9, 0.08, 5],
  ] as const;
  for (const [x0, y0, cx, cy, x1, y1, width] of twigs) {
    ctx.strokeStyle = linear(ctx, 0, 0, 0, h, ['#6a3a2a', '#3a1a1a']);
    ctx.lineWidth = width;
    ctx.beginPath();
    ctx.moveTo(x0 * w, y0 * h);
    ctx.quadraticCurveTo(cx * w, cy * h, x1 * w, y1 * h);
    ctx.stroke();
  }
  for (const [x0, y0, cx, cy, x1, y1] of twigs) {
    for (let flower = 0; flower < 11; flower++) {
      const t = 0.12 + 0.88 * random();
      const at = (a: number, b: number, c: number): number => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
      const x = at(x0, cx, x1) * w + (random() - 0.5) * 26;
      blossom(ctx, x, at(y0, cy, y1) * h + (random() - 0.5) * 26, 8 + random() * 8, random() * 6);
    }
  }
});

/** Behind the reels it is dark, so that they stand out. */
const shade: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h * 0.48, 0, w * 0.55, ['rgba(0,10,20,0.5)', 'rgba(0,10,20,0.05)']);
  ctx.fillRect(0, 0, w, h);
};

const scene = (place: LandName, lacquer: Color, inside: Color, bar: Color): Draw =>
  layers(
    land(place),
    shade,
    placed(0, 20, 330, 300, branch),
    placed(950, 20, 330, 300, mirrored(branch)),
    placed(118, 250, 74, 100, reused(lantern())),
    placed(1088, 250, 74, 100, reused(lantern())),
    shelf(bar),
    placed(
      214,
      118,
      852,
      480,
      cabinet({ lacquer, inside, borders: [75, 212, 352, 493, 635, 777], top: 36, height: 398 }),
    ),
    ...[150, 546].flatMap((y) => [241, 1039].map((x) => placed(x - 13, y - 13, 26, 26, gem('red', 'round')))),
  );

export const sceneFrames: Frames = {
  BackgroundListRow: frame(120, 120, panel({ color: '#0a4a38', radius: 14, rimWidth: 4 })),
  ThanTaiSlotBackground: tile(1280, 720, scene('dusk', '#0f7a52', '#0a3a4a', '#0c5a40')),
  ThanTaiSlotBackgroundFree: tile(1280, 720, scene('volcano', '#b02a1a', '#4a1020', '#7a1a14')),
};
