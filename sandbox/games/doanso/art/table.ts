import type { Ctx, Draw } from '../../../art/frames.ts';
import { button } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { felt } from '../../../art/kit/halls.ts';
import { clipped, filled, GOLD, linear, radial, shadowed } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { circle, polygon, rect, rounded } from '../../../art/kit/shapes.ts';
import { wood } from '../../../art/kit/wood.ts';

export const JADE = '#0c6b42';
export const DEEP = '#04281a';

/** The numbers' boxes on the stage. */
const GRID = { x: 231, y: 130, pitchX: 82, pitchY: 43, w: 79, h: 40 };

/**
 * Lies under the numbers. Their red boxes are translucent, so each gets the volume of a polished stone here, and gold
 * shows between them.
 */
function gridGround(ctx: Ctx): void {
  const { x, y, pitchX, pitchY, w, h } = GRID;
  shadowed(ctx, 'rgba(0,0,0,0.8)', 12, 4, () => {
    ctx.fillStyle = linear(ctx, 0, y - 13, 0, y + 10 * pitchY + 10, ['#8a4a1c', '#3a1608']);
    ctx.fill(rounded(x - 6, y - 13, 460, 10 * pitchY + 23, 8));
  });
  ctx.fillStyle = linear(ctx, 0, y, 0, y + 10 * pitchY, ['#ffd977', '#d99a2c', '#ffd977']);
  ctx.fillRect(x - 3, y - 4, 440, 10 * pitchY + 5);
  for (let row = 0; row < 10; row++) {
    const top = y + row * pitchY;
    for (let column = 0; column < 5; column++) {
      const left = x + column * pitchX;
      ctx.fillStyle = linear(ctx, 0, top, 0, top + h, ['#8a3050', [0.45, '#4a1028'], [0.5, '#30081a'], '#12020a']);
      ctx.fill(rounded(left + 1, top + 1, w - 2, h - 2, 5));
    }
  }
}

/** The left half of the room, which the app mirrors: green cloth between two wooden rails. */
const room: Draw = (ctx) => {
  felt('#0d6b40', false, 0.1)(ctx, 1280, 720);
  gridGround(ctx);
  for (const [top, height, edge] of [
    [0, 124, 121],
    [642, 78, 640],
  ] as const) {
    shadowed(ctx, 'rgba(0,0,0,0.8)', 14, 0, () => ctx.fillRect(-20, top, 680, height));
    placed(0, top, 640, height, wood('#1a0906', '#6a2c14', height))(ctx, 640, height);
    filled(ctx, rect(0, edge, 640, 4), linear(ctx, 0, edge, 0, edge + 4, GOLD));
  }
  // The black plates of the seats' names lie on this.
  placed(145, 87, 390, 38, panel({ color: '#6a3216', radius: 8, rimWidth: 2.5, shadow: 0 }))(ctx, 640, 720);
  filled(ctx, rect(0, 0, 640, 720), linear(ctx, 0, 0, 640, 0, ['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)']));
};

/** The part of the room whose top left corner is at this point. */
export const roomFrom =
  (x: number, y: number): Draw =>
  (ctx, w, h) => {
    clipped(ctx, rect(0, 0, w, h), () => placed(-x, -y, 640, 720, room)(ctx, w, h));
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
    const point = polygon([tipX - 9, base], [tipX, tip], [tipX + 9, base]);
    Object.assign(ctx, { fillStyle: '#06182a', strokeStyle: '#f2c24a', lineWidth: 2.5 });
    for (const shape of [body, point]) ctx.stroke(shape);
    for (const shape of [body, point]) ctx.fill(shape);
  };

/** The face's middle lies 5 pixels above the picture's. */
export const clockFace: Draw = (ctx, w, h) => {
  const [x, y] = [w / 2, h / 2 - 5];
  filled(ctx, rounded(1, 0, w - 2, h - 10, y), linear(ctx, 0, 0, 0, h - 10, GOLD));
  filled(ctx, rounded(5, 4, w - 10, h - 18, y - 4), radial(ctx, x, y, 0, x, ['#1d5fb0', '#071c48']));
};

/** A beam that fades behind the hand. */
export const clockHand: Draw = (ctx, w, h) => {
  const beam = ctx.createConicGradient(0, w / 2, h / 2);
  beam.addColorStop(0.6, '#7fe0ff00');
  beam.addColorStop(1, '#7fe0ffd0');
  filled(ctx, circle(w / 2, h / 2, w / 2), beam);
};

/** An arrow of the result pages, with a bar for the first and the last page. */
export const pageArrow =
  (color: string, hasBar: boolean): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = color;
    ctx.fill(polygon([1, 1], [w - 4, h / 2], [1, h - 1]));
    if (hasBar) ctx.fillRect(w - 4, 1, 3, h - 2);
  };
