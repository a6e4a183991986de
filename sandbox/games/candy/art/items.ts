import { frame, large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { clear, light } from '../../../art/kit/color.ts';
import { faded, inset, layers, lifted, placed, reused, square, stretched, turned } from '../../../art/kit/combine.ts';
import { explosion, glow, halo, lightning, rays, sparkle } from '../../../art/kit/effects.ts';
import { filled, linear, moved, radial } from '../../../art/kit/paint.ts';
import { circle, oval, polygon } from '../../../art/kit/shapes.ts';
import { blockCandy, colorBomb, flavours, plainCandy, RAINBOW, stripedCandy } from './sweets.ts';
import type { Flavour } from './sweets.ts';

const SIZE = 60;

const onBoard = (draw: Draw): Draw => lifted(inset(2, draw), 2, 2, 'rgba(20,0,40,0.55)');

/** Smeared up and down, as the eye sees it in the roll. */
function rolling(flavour: Flavour): Draw {
  const candy = reused(plainCandy(flavour));
  return layers(...[-9, 9, -6, 6, -3, 3, 0].map((dy) => faded(0.3, placed(3, 13 + dy, 54, 54, candy))));
}

/** A comet that flies to the right, with the candy as its head. */
const comet = (flavour: Flavour): Draw =>
  layers(
    (ctx, w, h) => {
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear(flavour.color, 0), light(flavour.color, 0.2), '#ffffff']);
      ctx.fill(oval(w / 2, h / 2, w / 2, h * 0.42));
    },
    (ctx, w, h) => placed(w * 0.45, 0, w * 0.55, h, square(stripedCandy(flavour, true), 0.9))(ctx, w, h),
  );

const [RIGHT, DOWN, LEFT, UP] = [0, 0.5, 1, 1.5].map((turn) => turn * Math.PI) as [number, number, number, number];

function itemFramesOf(flavour: Flavour, index: number): Frames {
  const name = `item${index + 1}`;
  const kinds = [plainCandy(flavour), stripedCandy(flavour, true), stripedCandy(flavour, false), blockCandy(flavour)];
  // The first two frames of a wide blast open, the other two fly.
  const wide = (list: string, directions: number[], isHorizontal: boolean): Frames =>
    numbered(name + list, 4, 128, 128, (_, i) =>
      i < 2 ? inset(6, stripedCandy(flavour, isHorizontal)) : turned(directions[i - 2]!, comet(flavour)),
    );
  return {
    ...numbered(`${name}Type`, kinds.length, SIZE, SIZE, (_, kind) => onBoard(kinds[kind]!)),
    ...numbered(`${name}Blur`, 1, SIZE, 80, () => rolling(flavour)),
    ...wide('NgangType', [LEFT, RIGHT], true),
    ...wide('DocType', [DOWN, UP], false),
  };
}

export const itemFrames: Frames = {
  ...Object.assign({}, ...flavours.map(itemFramesOf)),
  itemSpecial: frame(SIZE, SIZE, onBoard(colorBomb())),
};

const shard =
  (color: string): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, w, h, [light(color, 0.75), color, color]);
    ctx.fill(polygon([w * 0.2, h * 0.3], [w * 0.6, h * 0.1], [w * 0.9, h * 0.55], [w * 0.4, h * 0.9]));
  };

function blastFramesOf(flavour: Flavour, index: number): Frames {
  const name = `item${index + 1}`;
  const color = flavour.color as `#${string}`;
  const half = (direction: number) => frame(SIZE, SIZE, turned(direction, comet(flavour)));
  return {
    [`${name}Left`]: half(LEFT),
    [`${name}Right`]: half(RIGHT),
    [`${name}Top`]: half(UP),
    [`${name}Bot`]: half(DOWN),
    [`${name}Blur`]: frame(200, 200, glow(color), halo(color, 0.2)),
    ...numbered(`piece${flavour.name}`, 4, 26, 26, (phase) => turned(phase * Math.PI * 2, shard(color))),
  };
}

/** Six coloured drops wind inwards and become the bomb. */
const birth = (phase: number): Draw =>
  layers(
    glow('white', Math.sin(phase * Math.PI)),
    (ctx, w, h) =>
      RAINBOW.forEach((color, index) => {
        const angle = (index / RAINBOW.length + phase) * Math.PI * 2;
        const reach = 42 * (1 - phase);
        const [x, y] = [w / 2 + Math.cos(angle) * reach, h / 2 + Math.sin(angle) * reach];
        filled(ctx, circle(x, y, 10), radial(ctx, x, y, 0, 10, ['#ffffff', color, color]));
      }),
    square(colorBomb(phase * 8), 0.1 + 0.42 * phase),
  );

/** The bomb swells, spins and bursts. */
function bombBurst(phase: number): Draw {
  if (phase < 0.5) return layers(rays('white', 14, phase * 2), square(colorBomb(phase * 14), 0.2 + phase * 0.9));
  const burst = (phase - 0.5) * 2;
  const rings = RAINBOW.map((color, i) => square(halo(color as `#${string}`), 0.6 + 0.4 * burst - i * 0.07));
  return layers(faded(1 - burst * 0.8, ...rings), explosion(0.15 + burst * 0.8, 'pink'));
}

const upright =
  (draw: Draw): Draw =>
  (ctx, w, h) =>
    moved(ctx, [0, h, -Math.PI / 2], () => draw(ctx, h, w));

export const blastFrames: Frames = {
  ...Object.assign({}, ...flavours.map(blastFramesOf)),
  as_base: frame(110, 110, glow('sky', 0.8), halo('white', 0.1)),
  ...numbered('anhsang', 8, 110, 110, (phase) =>
    turned(phase * 1.5, rays('white', 10, 0.9), stretched(0.8, 0.8, sparkle('sky'))),
  ),
  ...numbered('itemSex', 4, 56, 300, (_, index) => upright(lightning(index + 1))),
  ...numbered('rainbow', 16, 110, 110, birth),
  ...large(1, numbered('colorBomb', 12, 300, 300, bombBurst)),
};
