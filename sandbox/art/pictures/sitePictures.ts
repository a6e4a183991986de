import { frame } from '../frames.ts';
import type { Draw, Frame, Frames } from '../frames.ts';
import { shield } from '../kit/badges.ts';
import { colorOf, dark, light } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { layers, onGrid, within } from '../kit/combine.ts';
import { die } from '../kit/dice.ts';
import { dragonFace } from '../kit/dragonFace.ts';
import { glyph } from '../kit/glyphs.ts';
import { clipped, filled, GOLD, linear, lined, moved, shadowed } from '../kit/paint.ts';
import { circle, Path2D, rounded } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';
import { text } from '../kit/text.ts';
import { giftBox } from '../kit/treasure.ts';

/** A blossom from the side; the petals in front hide the feet of those behind. */
const lotus: Draw = onGrid((ctx) => {
  const petal = new Path2D('M0 0C-17 -14 -15 -38 0 -58C15 -38 17 -14 0 0z');
  for (const angle of [-1.3, 1.3, -0.88, 0.88, -0.44, 0.44, 0]) {
    moved(ctx, [50, 80, angle], () => {
      filled(ctx, petal, linear(ctx, 0, 0, 0, -58, ['#ffe3f0', [0.45, '#ff9cc8'], '#e0408f']));
      lined(ctx, petal, '#a01f62', 1.6);
    });
  }
});

/** Pages show these in a round frame. */
const sign = (draw: Draw, size = 0.76): Frame =>
  frame(96, 96, within((1 - size) / 2, (1 - size) / 2, size, size, draw));

/** A card with a chip, as the phone companies sell them. */
const phoneCard = (dollars: number, color: Color): Frame =>
  frame(
    192,
    120,
    (ctx, w, h) => {
      const tone = colorOf(color);
      const card = rounded(6, 5, w - 12, h - 14, 12);
      shadowed(ctx, 'rgba(0,0,0,0.5)', 6, 4, () =>
        filled(ctx, card, linear(ctx, 0, 0, w, h, [light(tone, 0.4), [0.5, tone], dark(tone, 0.55)])),
      );
      clipped(ctx, card, () => {
        for (const r of [46, 76, 106, 136]) lined(ctx, circle(w, h, r), 'rgba(255,255,255,0.13)', 14);
      });
      lined(ctx, card, linear(ctx, 0, 0, w, h, GOLD), 3);
      filled(ctx, rounded(22, 24, 34, 26, 5), linear(ctx, 22, 24, 56, 50, GOLD));
      lined(ctx, 'M22 33H34V24M22 41H34V50M56 33H44V24M56 41H44V50', '#7a4a08', 1.5);
    },
    within(0.09, 0.52, 0.2, 0.32, glyph('phone')),
    within(0.34, 0.2, 0.58, 0.6, text(`$${dollars}`, { size: 58, weight: 900, stroke: 'rgba(30,8,60,0.6)' })),
  );

/** What the portal's own pages show. */
export const sitePictures: Frames = {
  'miniboss/1': frame(96, 96, giftBox()),
  'img/ajax-loader': frame(48, 48, glyph('refresh')),
  'event/101': sign(dragonFace('gold'), 0.86),
  'event/102': sign(fish('goldShark', 0.1), 1),
  'event/103': sign(layers(shield('red'), within(0.24, 0.22, 0.52, 0.52, glyph('friends')))),
  'event/gift': frame(256, 256, giftBox()),
  'guide/play': sign(die(5, 4, 6, 'red')),
  'guide/coins': sign(giftBox()),
  'guide/connection': sign(glyph('globe'), 0.6),
  'guild/naga': sign(dragonFace('gold'), 0.86),
  'guild/lotus': sign(lotus, 0.9),
  'mail/letter': sign(glyph('mail'), 0.6),
  'phoneCard/1': phoneCard(1, 'green'),
  'phoneCard/2': phoneCard(2, 'blue'),
  'phoneCard/5': phoneCard(5, 'purple'),
  'phoneCard/10': phoneCard(10, 'red'),
};
