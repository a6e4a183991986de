import { frame } from '../frames.ts';
import type { Draw } from '../frames.ts';
import { starBadge } from '../kit/badges.ts';
import { dark, light } from '../kit/color.ts';
import { faded, within } from '../kit/combine.ts';
import { explosion, glow, halo, rays, sparkle } from '../kit/effects.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled, GOLD, linear } from '../kit/paint.ts';
import { panel } from '../kit/panels.ts';
import { ribbon, wings } from '../kit/ribbons.ts';
import { Path2D } from '../kit/shapes.ts';
import type { SkeletonTable } from './Skeleton.ts';

const ice: Draw = (ctx, w, h) => {
  const shape = new Path2D(
    `M${w * 0.5} 2L${w * 0.78} ${h * 0.2}L${w - 3} ${h * 0.55}L${w * 0.7} ${h - 3}L${w * 0.28} ${h * 0.93}L3 ${h * 0.48}L${w * 0.22} ${h * 0.16}z`,
  );
  filled(ctx, shape, linear(ctx, 0, 0, w, h, ['#ffffff', light('#5ad0ff', 0.5), '#5ad0ff', dark('#2a8ae0', 0.2)]));
  ctx.strokeStyle = '#eafaff';
  ctx.lineWidth = 2;
  ctx.stroke(shape);
  const cracks = `M${w * 0.5} 2L${w * 0.45} ${h * 0.5}L3 ${h * 0.48}M${w * 0.45} ${h * 0.5}L${w * 0.7} ${h - 3}M${w * 0.45} ${h * 0.5}L${w - 3} ${h * 0.55}`;
  ctx.stroke(new Path2D(cracks));
};

const shards = Array.from({ length: 8 }, (_, i) => ({
  name: `shard${i}`,
  angle: (i / 8) * Math.PI * 2,
  size: 34 + (i % 3) * 14,
}));

/** Effects of the shell and the fish game; each plays "animation". */
export const effects: SkeletonTable = {
  AtlasLevelUpBones: {
    bones: {
      rays: { picture: frame(300, 300, rays('yellow', 18)), additive: true },
      wings: { picture: frame(300, 150, wings(GOLD)), y: -20 },
      star: { picture: frame(130, 130, starBadge()), y: -34 },
      ribbon: { picture: frame(280, 76, ribbon('red')), y: 24 },
      spark: { picture: frame(70, 70, sparkle('yellow')), x: 60, y: -70, additive: true },
    },
    animations: {
      animation: {
        rays: {
          turn: { 0: 0, 2: 90 },
          scale: { 0: 0, 0.4: 1.1, 2: 1 },
          fade: { 0: 0, 0.3: 1, 1.7: 1, 2: 0 },
        },
        wings: {
          scale: { 0: [0, 1], 0.2: [0, 1], 0.5: [1.15, 1], 0.7: 1, 1.3: [1.06, 0.94], 2: 1 },
          fade: { 0: 0, 0.2: 1, 1.8: 1, 2: 0 },
        },
        star: {
          scale: { 0: 0, 0.3: 1.35, 0.5: 1, 2: 1 },
          fade: { 0: 1, 1.8: 1, 2: 0 },
        },
        ribbon: {
          scale: { 0: [0, 1], 0.25: [0, 1], 0.55: [1.1, 1], 0.7: 1, 2: 1 },
          fade: { 0: 1, 1.8: 1, 2: 0 },
        },
        spark: {
          turn: { 0: 0, 2: 220 },
          scale: { 0: 0, 0.6: 0, 0.9: 1.4, 1.2: 0.2, 1.5: 1.2, 2: 0 },
        },
      },
    },
  },
  AtlasExplodeFrozenBones: {
    bones: {
      // Twenty of these fall at once and must not hide the sea.
      piece: { scale: 0.7 },
      flash: { parent: 'piece', picture: frame(280, 280, explosion(0.22, 'sky')), additive: true },
      ring: { parent: 'piece', picture: frame(260, 260, halo('sky')), additive: true },
      ...Object.fromEntries(
        shards.map(({ name, size, angle }) => [
          name,
          { parent: 'piece', picture: frame(size, size * 1.2, ice), angle: (angle * 180) / Math.PI },
        ]),
      ),
    },
    animations: {
      animation: {
        flash: {
          scale: { 0: 0.2, 0.25: 1.1, 0.8: 1.3 },
          fade: { 0: 1, 0.3: 0.9, 0.8: 0 },
        },
        ring: {
          scale: { 0: 0.1, 0.7: 1.5 },
          fade: { 0: 1, 0.4: 0.8, 0.7: 0 },
        },
        ...Object.fromEntries(
          shards.map(({ name, angle }, i) => [
            name,
            {
              move: {
                0: [0, 0],
                0.8: [Math.cos(angle) * (120 + (i % 3) * 30), Math.sin(angle) * (100 + (i % 2) * 40) + 20],
              },
              turn: { 0: 0, 0.8: i % 2 ? 260 : -220 },
              fade: { 0: 1, 0.5: 1, 0.8: 0 },
            },
          ]),
        ),
      },
    },
  },
  AtlasFlagTouBones: {
    bones: {
      // The cloth lies behind the panel's texts, to the right of the skeleton's place.
      flag: { x: 103, y: -48, scale: 1.2 },
      glow: { parent: 'flag', picture: frame(260, 260, glow('yellow')), additive: true },
      pole: { parent: 'flag', picture: frame(14, 220, panel({ color: 'gold', radius: 6, shadow: 1 })), x: -70 },
      cloth: {
        parent: 'flag',
        picture: frame(
          150,
          100,
          panel({ color: 'blue', radius: 10 }),
          within(0.25, 0.12, 0.5, 0.76, faded(0.25, glyph('swords', GOLD, '#0a1a4a'))),
        ),
        x: -71,
        y: -54,
        offset: [75, 0],
      },
    },
    animations: {
      animation: {
        glow: {
          scale: { 0: 0, 0.4: 1, 1: 0.6 },
          fade: { 0: 0, 0.3: 1, 1: 0 },
        },
        pole: {
          scale: { 0: [1, 0], 0.25: 1, 1: 1 },
        },
        cloth: {
          scale: { 0: [0, 1], 0.25: [0, 1], 0.5: [1.08, 1], 0.62: [0.96, 1.04], 0.75: [1.04, 0.97], 1: 1 },
          turn: { 0: 0, 0.5: 5, 0.75: -4, 1: 0 },
        },
      },
    },
  },
};
