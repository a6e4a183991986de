import { frame, large, listed, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coin } from '../../../art/kit/coins.ts';
import { faded, layers, lifted, placed, stretched, turned } from '../../../art/kit/combine.ts';
import { firework, flame, glow, halo, rays, sparkle, sweep } from '../../../art/kit/effects.ts';
import { fireDragonFrames, fireFrames, phucBorderFrames } from '../../../art/kit/lineB.ts';
import { shadowed } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { chest, giftBox, moneyBag } from '../../../art/kit/treasure.ts';
import { LACQUER } from './controls.ts';

/** They lie in rows of three, two and three. */
const COVERS: Draw[] = [
  giftBox('red'),
  giftBox('blue'),
  giftBox('green'),
  moneyBag('#a5642a', ''),
  moneyBag('#5a7a3a', ''),
  chest(false, '#8a4a1c'),
  chest(false, '#7a2a4a'),
  chest(false, '#2a5a8a'),
];

/** Dashes of light that run round a winning cell. */
const winBorder =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const outline = rounded(8, 6, w - 16, h - 16, 16);
    ctx.lineWidth = 4;
    ctx.strokeStyle = '#ffb42a';
    shadowed(ctx, '#ffe27a', 7, 0, () => ctx.stroke(outline));
    ctx.strokeStyle = '#ffffff';
    ctx.setLineDash([18, 22]);
    ctx.lineDashOffset = -40 * phase;
    ctx.stroke(outline);
    ctx.setLineDash([]);
  };

const FLAMES = 22;

const fireRing = (phase: number): Draw =>
  layers(
    glow('orange', 0.7),
    ...Array.from({ length: FLAMES }, (_, index) =>
      turned((index * 2 * Math.PI) / FLAMES, placed(200, 0, 80, 120, flame((phase + index * 0.37) % 1, 'orange'))),
    ),
    placed(60, 60, 360, 360, halo('yellow', 0.1)),
  );

/** The banner with the gift's coins, which are written above its middle. A streak of light runs over it from `from` to `to`, as shares of its width. */
const coinBanner = (name: string, from: number, to: number): Frames =>
  numbered(name, 6, 390, 70, (_, index) =>
    layers(
      placed(0, 0, 390, 57, panel({ color: LACQUER, radius: 28, rimWidth: 4 })),
      faded(Math.sin((Math.PI * index) / 5), placed(330 * (from + ((to - from) * index) / 5), 5, 60, 46, sweep(0.7))),
      placed(336, 9, 38, 38, coin()),
    ),
  );

const swelling = (phase: number, draw: Draw): Draw => stretched(0.5 + phase / 2, 0.5 + phase / 2, draw);

export const effectFrames: Frames = large(0.66, {
  ...numbered('borderItemWin', 6, 156, 142, winBorder),
  ...phucBorderFrames(184, 430),
  ...numbered('fireloop', 4, 480, 480, fireRing),
  ...fireFrames,
  ...fireDragonFrames(260),
  CollectMiniGame: frame(150, 150, glow('yellow', 0.9), placed(25, 25, 100, 100, giftBox())),
  ...coinBanner('BoderCollectCoin', 0, 1),
  ...coinBanner('BoderCollectCoinRe', 1, 0),
  ...listed(
    'CoverMiniGame',
    COVERS.map((cover) => frame(190, 190, glow('orange', 0.55), placed(24, 40, 142, 142, lifted(cover)))),
  ),
  ...numbered('CoverMiniGameChose', 8, 120, 120, (phase) => swelling(phase, glow('yellow', 1))),
  ...numbered('CoverShow', 10, 140, 140, (phase) =>
    layers(firework(phase, 'yellow'), faded(1 - phase, swelling(phase, sparkle()))),
  ),
  Light: frame(260, 260, glow('white', 0.6), rays('yellow', 16, 1)),
});
