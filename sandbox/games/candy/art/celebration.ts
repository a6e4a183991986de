import { slotEffects } from '../../../art/atlases/slotEffects.ts';
import { frame, numbered, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { clear } from '../../../art/kit/color.ts';
import { placed, square, turned } from '../../../art/kit/combine.ts';
import { firework, glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { clipped, filled, linear, lined, radial } from '../../../art/kit/paint.ts';
import { oval, Path2D, star } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';
import { festivePlate } from './scene.ts';
import { RAINBOW } from './sweets.ts';

const solidStar =
  (color: string): Draw =>
  (ctx, w, h) =>
    filled(ctx, star(w / 2, h / 2, 5, w / 2, w / 4.4), color);

const streamer =
  (color: string): Draw =>
  (ctx) =>
    lined(ctx, 'M4 14Q12 -2 20 12T36 12T52 10', color, 6);

/** A striped cone whose mouth, at (40, 40), points up and to the left. */
const speaker: Draw = (ctx) => {
  const cone = new Path2D('M14 74L74 14L168 160Z');
  filled(ctx, cone, '#fff4f8');
  clipped(ctx, cone, () => {
    ctx.lineWidth = 16;
    RAINBOW.forEach((color, i) => {
      ctx.strokeStyle = color;
      ctx.stroke(oval(44 + i * 19, 44 + i * 19, 70, 22, -Math.PI / 4));
    });
  });
  const mouth = oval(44, 44, 44, 16, -Math.PI / 4);
  filled(ctx, mouth, '#5a0f45');
  lined(ctx, mouth, '#ffd23a', 6);
};

const ray: Draw = (ctx, w, h) =>
  filled(ctx, oval(w / 2, h / 2, w / 2, h / 2), linear(ctx, 0, 0, w, 0, [clear('#ffffff', 0), '#ffffff']));

/** White, since the app tints it. */
const band: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, ['#ffffff', clear('#ffffff', 0.85), clear('#ffffff', 0)]);
  ctx.fillRect(0, 0, w, h);
};

const { FWRedLong, FWShortGreen, FWTim, FWXanh } = slotEffects['AtlasSlotStars']!;

export const effectFrames: Frames = {
  ...({ FWRedLong, FWShortGreen, FWTim, FWXanh } as Frames),
  blurFiltering: frame(80, 80, band),
  ...numbered('Tia', 2, 90, 10, () => ray),
  ...numbered('Star', 4, 44, 44, (phase) => turned(phase * 1.5, square(sparkle('yellow'), 1 - phase * 0.3))),
  ...numbered('EffectStarNumberPlusScatter', 6, 44, 44, (_, index) => solidStar(RAINBOW[index]!)),
  confettiStarRed: frame(15, 15, solidStar('#ff3b4e')),
  confettiStarWhite: frame(15, 15, solidStar('#ffffff')),
  confettiRibbonRed: frame(56, 24, streamer('#ff3b8e')),
  confettiRibbonYellow: frame(56, 24, streamer('#ffe22e')),
  confettiSpeakers: frame(170, 164, speaker),
  lightEff: frame(620, 620, glow('pink', 0.7), rays('yellow', 18, 0.9)),
  fireWork: frame(
    900,
    440,
    placed(0, 0, 280, 280, firework(0.55, 'sky')),
    placed(620, 0, 280, 280, firework(0.6, 'yellow', 3)),
    placed(0, 240, 200, 200, firework(0.5, 'lime', 5)),
    placed(700, 240, 200, 200, firework(0.55, 'pink', 9)),
  ),
};

const digit = (figure: number): Draw =>
  text(String(figure), {
    size: 160,
    weight: 900,
    fill: ['#fffde0', '#ffe22e', '#ff9a1f'],
    stroke: '#a3104f',
    strokeWidth: 0.11,
  });

export const freeSpinFrames: Frames = {
  BgStartFreeSpin: frame(900, 440, festivePlate),
  ...series('number', 10, 124, 160, (_, figure) => digit(figure)),
};
