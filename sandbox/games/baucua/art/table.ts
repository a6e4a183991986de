import { nameFrames } from '../../../art/atlases/betting.ts';
import type { Draw } from '../../../art/frames.ts';
import { mirrored, placed } from '../../../art/kit/combine.ts';
import { clipped, filled, GOLD, innerShadow, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import type { Stops } from '../../../art/kit/paint.ts';
import { well } from '../../../art/kit/panels.ts';
import { lightAt, vignette } from '../../../art/kit/scenery.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { wood } from '../../../art/kit/wood.ts';

/** Where the app draws the board. */
const BOARD = { x: 175, y: 143, w: 930, h: 435 };
const NAMES = [
  [46, 532],
  [46, 392],
  [46, 252],
  [316, 102],
  [1136, 252],
  [1136, 392],
  [1136, 532],
] as const;
/** The player's own name stands on the rail. */
const OWN_NAME = { x: 141, y: 657 };
const RAIL = { y: 644, w: 640, h: 76 };

/** A wooden table under a lamp, with a lacquered frame for the board. */
export const room: Draw = (ctx, w, h) => {
  wood('#1c0b08', '#6a3018', 120)(ctx, w, h);
  lightAt(ctx, w / 2, 340, 800, 420, '#ffb060', 0.34);
  vignette(ctx, w, h, 0.65);
  const { x, y, w: width, h: height } = BOARD;
  const frame = (reach: number) => rounded(x - reach, y - reach, width + 2 * reach, height + 2 * reach, 4 + reach);
  shadowed(ctx, 'rgba(0,0,0,0.85)', 26, 10, () =>
    filled(ctx, frame(14), linear(ctx, 0, y - 14, 0, y + height + 14, ['#c23a2a', '#8a1a18', '#5a0c10'])),
  );
  innerShadow(ctx, frame(14), 'rgba(255,190,140,0.8)', 4, 2);
  Object.assign(ctx, { strokeStyle: linear(ctx, 0, y, w, y + height, GOLD), lineWidth: 2 });
  for (const reach of [13, 3]) ctx.stroke(frame(reach));
  placed(0, RAIL.y, RAIL.w, RAIL.h, halfRail)(ctx, w, h);
  placed(RAIL.w, RAIL.y, RAIL.w, RAIL.h, mirrored(halfRail))(ctx, w, h);
  // The upper player's plate lies on the frame.
  nameFrames([...NAMES, [OWN_NAME.x, OWN_NAME.y]], 90, 36)(ctx, w, h);
};

/** The left half of the rail at the lower edge. */
const halfRail: Draw = (ctx, w, h) =>
  clipped(ctx, rect(0, 0, w, h), () => {
    wood('#140705', '#4a1e10', h)(ctx, w, h);
    filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, 0, h, ['rgba(0,0,0,0)', 'rgba(0,0,0,0.55)']));
    filled(ctx, rect(0, 0, w, 2.5), linear(ctx, 0, 0, w, 0, ['#8a5a14', '#ffe49a']));
    // The black plate of the player's name lies on it.
    placed(130, 9, 2 * w, 44, well('black', 0.6, 8))(ctx, w, h);
  });

/** The app mirrors it for the right half, so the frame of the player's name is in the room and shows through a gap. */
export const rail: Draw = (ctx, w, h) => {
  halfRail(ctx, w, h);
  ctx.clearRect(OWN_NAME.x - 6, OWN_NAME.y - RAIL.y - 6, 102, 48);
};

/** A parchment field in a lacquered frame. */
export const cell =
  (lacquer: Stops, parchment: Stops, edge = 7): Draw =>
  (ctx, w, h) => {
    const shape = (inset: number) => rounded(inset, inset, w - 2 * inset, h - 2 * inset, 12 - inset);
    filled(ctx, shape(0.5), linear(ctx, 0, 0, w * 0.3, h, lacquer));
    innerShadow(ctx, shape(0.5), 'rgba(255,225,190,0.7)', 3, 1);
    filled(ctx, shape(edge), radial(ctx, w / 2, h / 2, 0, w * 0.66, parchment, w * 0.42, h * 0.36));
    clipped(ctx, shape(edge), () => innerShadow(ctx, shape(edge), 'rgba(90,30,0,0.75)', edge * 1.6, edge * 0.4));
    lined(ctx, shape(edge), linear(ctx, 0, 0, w * 0.3, h, GOLD), 1.6);
  };

/** White, since the app tints it, and clear in the middle, since it lies over the animals. */
export const cellFrame: Draw = (ctx, w, h) => {
  const shape = rounded(3, 3, w - 6, h - 6, 9);
  Object.assign(ctx, { strokeStyle: '#ffffff', lineWidth: 7 });
  filled(ctx, shape, radial(ctx, w / 2, h / 2, h * 0.3, w * 0.62, ['#ffffff00', '#ffffff90']));
  ctx.stroke(shape);
};
