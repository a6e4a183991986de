import type { Color, Ctx, Draw, Press } from '../../../art/kit.ts';
import { button, circle, GOLD, layers, linear, placed, polygon, radial, rounded } from '../../../art/kit.ts';
import { shadowed } from '../../../art/kit.ts';

export const JADE = '#0c6b42';
export const DEEP = '#04281a';
const LATTICE = 40;

/**
 * Lies under the numbers. Their red boxes are translucent: over green they would turn brown, and over this they become
 * wine red with a soft light on each row.
 */
function gridGround(ctx: Ctx): void {
  const [top, pitch] = [130, 43];
  ctx.fillStyle = '#0a0206';
  ctx.fillRect(230, 124, 410, 435);
  for (let row = 0; row < 10; row++) {
    const y = top + row * pitch;
    ctx.fillStyle = linear(ctx, 0, y, 0, y + pitch - 3, ['#5a1a3c', [0.5, '#2a0a1c'], '#0c0208']);
    ctx.fillRect(230, y, 410, pitch - 3);
  }
}

/** The left half of the room, which the app mirrors: green cloth between two wooden rails. */
const room: Draw = (ctx) => {
  ctx.fillStyle = radial(ctx, 640, 340, 80, 780, ['#159458', '#0a6039', '#03251a']);
  ctx.fillRect(0, 0, 640, 720);
  Object.assign(ctx, { strokeStyle: 'rgba(190,255,200,0.05)', lineWidth: 1.5 });
  for (let y = 0; y <= 720; y += LATTICE) {
    for (let x = 0; x <= 640; x += LATTICE) ctx.stroke(circle(x, y, LATTICE * Math.SQRT1_2));
  }
  gridGround(ctx);
  for (const [top, height, edge] of [
    [0, 118, 116],
    [642, 78, 640],
  ] as const) {
    shadowed(ctx, 'rgba(0,0,0,0.8)', 12, 0, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 640, 0, ['#1c0803', '#431a0a', '#54220d']);
      ctx.fillRect(-20, top, 680, height);
    });
    ctx.fillStyle = 'rgba(0,0,0,0.13)';
    for (let y = top + 3; y < top + height; y += 5 + ((y * 7) % 6)) ctx.fillRect(0, y, 640, 1);
    ctx.fillStyle = linear(ctx, 0, edge, 0, edge + 4, GOLD);
    ctx.fillRect(0, edge, 640, 4);
  }
};

/** The part of the room whose top left corner is at this point. */
export const roomFrom =
  (x: number, y: number): Draw =>
  (ctx, w, h) => {
    ctx.save();
    ctx.clip(rounded(0, 0, w, h, 0));
    ctx.translate(-x, -y);
    room(ctx, 640, 720);
    ctx.restore();
  };

/** A glowing frame, `margin` pixels inside the picture. */
export const lit =
  (color: string, margin: number, radius: number, fill = '#00000000'): Draw =>
  (ctx, w, h) => {
    const shape = rounded(margin, margin, w - 2 * margin, h - 2 * margin, radius);
    Object.assign(ctx, { fillStyle: fill, strokeStyle: color, lineWidth: 3 });
    ctx.fill(shape);
    shadowed(ctx, color, margin, 0, () => ctx.stroke(shape));
  };

/** A button of the kind selector. The app takes taps only on the 123 by 58 pixels in the middle. */
export const kindFace = (color: Color, press: Press): Draw =>
  placed(25, 29, 123, 60, button({ color, press, round: 0.22 }));

export const chosenKind = (color: Color): Draw =>
  layers(kindFace(color, 'hover'), placed(13, 17, 147, 82, lit('#fff27a', 12, 14)));

/** A speech bubble with its tip at this x, on the top or the bottom edge. */
export const speech =
  (tipX: number, tipHeight: number, isTipUp: boolean): Draw =>
  (ctx, w, h) => {
    const [top, base, tip] = isTipUp ? [tipHeight, tipHeight + 2, 1] : [0, h - tipHeight - 2, h - 1];
    const body = rounded(1, top + 1, w - 2, h - tipHeight - 2, 8);
    const point = polygon([
      [tipX - 9, base],
      [tipX, tip],
      [tipX + 9, base],
    ]);
    Object.assign(ctx, { fillStyle: '#06182a', strokeStyle: '#f2c24a', lineWidth: 2.5 });
    for (const shape of [body, point]) ctx.stroke(shape);
    for (const shape of [body, point]) ctx.fill(shape);
  };

/** The face's middle lies 5 pixels above the picture's. */
export const clockFace: Draw = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2 - 5];
  ctx.fillStyle = linear(ctx, 0, 0, 0, h - 10, GOLD);
  ctx.fill(rounded(1, 0, w - 2, h - 10, y));
  ctx.fillStyle = radial(ctx, x, y, 0, x, ['#1d5fb0', '#071c48']);
  ctx.fill(rounded(5, 4, w - 10, h - 18, y - 4));
};

/** A beam that fades behind the hand. */
export const clockHand: Draw = (ctx, w, h) => {
  const beam = ctx.createConicGradient(0, w / 2, h / 2);
  beam.addColorStop(0.6, '#7fe0ff00');
  beam.addColorStop(1, '#7fe0ffd0');
  ctx.fillStyle = beam;
  ctx.fill(circle(w / 2, h / 2, w / 2));
};

/** An arrow of the result pages, with a bar for the first and the last page. */
export const pageArrow =
  (color: string, hasBar: boolean): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = color;
    ctx.fill(
      polygon([
        [1, 1],
        [w - 4, h / 2],
        [1, h - 1],
      ]),
    );
    if (hasBar) ctx.fillRect(w - 4, 1, 3, h - 2);
  };
