import { frame, tile } from '../../../art/frames.ts';
import type { Ctx, Draw, Frames } from '../../../art/frames.ts';
import { clear, dark, light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, glowing, inset, layers, placed, turned } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { chance } from '../../../art/kit/noise.ts';
import { filled, linear, lined, moved, radial } from '../../../art/kit/paint.ts';
import { hairline, panel, well } from '../../../art/kit/panels.ts';
import { polygon, rect, rounded } from '../../../art/kit/shapes.ts';
import { diamond, heart, ICE } from './symbols.ts';

/** A crystal that stands on (x, y), with a pointed end. The light comes from above left. */
function crystal(ctx: Ctx, x: number, y: number, width: number, height: number, lean: number, color: string): void {
  const [half, neck] = [width / 2, -height + width * 0.8];
  moved(ctx, [x, y, lean], () => {
    for (const [from, to, tone] of [
      [-1, -0.35, light(color, 0.45)],
      [-0.35, 0.5, color],
      [0.5, 1, dark(color, 0.45)],
    ] as const) {
      const [left, right] = [from * half, to * half];
      const face = polygon(
        [left, 0],
        [left, neck + Math.abs(from) * width * 0.2],
        [half * 0.1, -height],
        [right, neck + Math.abs(to) * width * 0.2],
        [right, 0],
      );
      // Light gathers in the tip and in the foot.
      filled(ctx, face, linear(ctx, 0, -height, 0, 0, [light(tone, 0.45), tone, dark(tone, 0.3), light(color, 0.3)]));
      lined(ctx, face, clear(light(color, 0.75), 0.4), 1.5);
    }
  });
}

/** A cave of crystals. They stand at the sides, and the middle is calm. */
const cave =
  (colors: string[], ...tones: string[]): Draw =>
  (ctx, w, h) => {
    filled(ctx, rect(0, 0, w, h), radial(ctx, w / 2, h * 0.45, 0, w * 0.62, colors));
    const random = chance(7);
    tones.forEach((tone, row) => {
      for (let i = 0; i < 5; i++) {
        for (const side of [-1, 1]) {
          const [out, height] = [random() * 40 + i * 62, (330 - 62 * i + random() * 120) * (1.25 - row * 0.3)];
          const x = side < 0 ? out - 20 : w + 20 - out;
          crystal(ctx, x, h - 110, 44 + random() * 34, height, -side * (0.05 + 0.09 * i - 0.1 * random()), tone);
        }
      }
    });
    for (let index = 0; index < 14; index++) {
      const size = 14 + random() * 26;
      placed(random() * w, random() * h * 0.7, size, size, sparkle())(ctx, w, h);
    }
  };

const lying = (x: number, y: number, size: number, angle: number, figure: Draw): Draw =>
  placed(x, y, size, size, inset(-size / 4, glow('sky', 0.4)), turned(angle, figure));

/** The jackpots' plates, by the middle of their titles. The amounts are dimmed, so they stand on a dark ground. */
const jackpotPlate = (x: number, top: number, width: number, amountHeight: number, color: Color): Draw =>
  layers(
    placed(
      x - width / 2,
      top,
      width,
      160 - top,
      panel({ color, radius: 14, rimWidth: 3, shadow: 2 }),
      inset(7, well('black', 0.3, 9)),
    ),
    placed(x - width / 2 + 10, 153 - amountHeight, width - 20, amountHeight, well('black', 0.6, 9)),
  );

const background = layers(
  cave(['#7a35d8', '#35107e', '#0d0430'], '#4a1fb0', '#8a2ee0', '#2a7af0'),
  jackpotPlate(370, 68, 290, 32, '#b0122e'),
  jackpotPlate(635, 81, 226, 28, '#8a1aa8'),
  jackpotPlate(830, 97, 152, 23, '#1550b8'),
  jackpotPlate(982, 97, 144, 23, '#13803a'),
);

/** The picture's middle is the stage's (643, 372). */
const reelFrame: Draw = (ctx, w, h) => {
  panel({ color: '#1a0a48', rim: ICE, radius: 18, rimWidth: 8, shadow: 4 })(ctx, w, h);
  for (const x of [328, 486, 642, 800, 960]) {
    ctx.fillStyle = linear(ctx, 0, 14, 0, h - 14, ['#0d0430', '#33167e', '#0d0430']);
    ctx.fill(rounded(x - 643 + w / 2 - 75, 14, 150, h - 28, 8));
  }
  for (const x of [407, 564, 721, 880]) placed(x - 644 + w / 2, 10, 2, h - 20, hairline('sky'))(ctx, w, h);
};

const winPanel = layers(
  inset(10, faded(0.7, rays('sky', 24, 0.9))),
  placed(20, 130, 700, 270, panel({ color: 'violet', radius: 44, rimWidth: 9, lattice: true })),
  placed(270, 0, 200, 170, glowing('#8fe6ff', 18, diamond)),
  placed(70, 232, 600, 116, well('night', 0.7, 30)),
);

/** Light, since the app writes on it in a dark colour. */
const header = (...colors: string[]): Draw =>
  inset(4, (ctx, w, h) => {
    const shape = rounded(1, 1, w - 2, h - 2, 10);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, colors));
    lined(ctx, shape, 'rgba(255,255,255,0.7)', 1.5);
  });

export const sceneFrames: Frames = {
  Background: tile(1280, 720, background),
  BgScroll: frame(822, 432, reelFrame),
  BgBonus: tile(
    1280,
    720,
    cave(['#ff5a9a', '#9a0f52', '#2c031e'], '#7a0c48', '#a81a68', '#d0308a'),
    placed(240, -40, 800, 800, rays('yellow', 24, 0.45)),
  ),
  bgEffectCoinWin: frame(740, 530, winPanel),
  bgListBet: frame(155, 230, panel({ color: 'violet', radius: 12, rimWidth: 3, shadow: 1 })),
  BackGroundNotify: frame(
    225,
    380,
    placed(0, 0, 221, 380, panel({ color: '#1a0a48', rim: ICE, radius: 14, rimWidth: 3, opacity: 0.92, shadow: 1 })),
  ),
  BgHeaderNotify: frame(225, 46, header('#fff3b8', '#ffd95c', '#f0b02c')),
  BgHeaderChat: frame(225, 46, header('#e4fbff', '#8fe6f5', '#4fbcd8')),
  Thumb: frame(8, 40, well('silver', 1, 4)),
  BackgroundTutorial: frame(
    1160,
    660,
    placed(0, 48, 1160, 582, panel({ color: '#2a1070', rim: ICE, radius: 36, rimWidth: 8 })),
  ),
};

export const freeSpinFrames: Frames = {
  BgStartFreeSpin: frame(
    800,
    500,
    placed(170, -60, 460, 460, rays('sky', 24, 0.9)),
    lying(170, 170, 150, -0.4, gem('pink', 'diamond')),
    lying(480, 170, 150, 0.4, gem('green', 'diamond')),
    lying(250, 40, 300, 0, diamond),
    placed(120, 312, 560, 112, panel({ color: 'blue', radius: 40, rimWidth: 7, lattice: true })),
  ),
  ItemHeart: frame(220, 220, heart),
};
