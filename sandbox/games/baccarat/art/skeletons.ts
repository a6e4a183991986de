/*
 * Defines the animated parts of the round clock and the status banner. Painters make the still
 * pictures, and the table at the end places them as bones and moves them by keys of time.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw } from '../../../art/frames.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import { filled, radial, shadowed } from '../../../art/kit/paint.ts';
import { circle } from '../../../art/kit/shapes.ts';
import type { Motion, SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { goldRing } from './controls.ts';

const dial: Draw = (ctx, w, h) =>
  filled(ctx, circle(w / 2, h / 2, w / 2 - 1), radial(ctx, w / 2, h / 2, 4, w / 2, ['#1f3f66', '#081426']));

/** A light that runs round the dial's rim. */
const runningLight: Draw = (ctx, w, h) => {
  ctx.lineCap = 'round';
  ctx.lineWidth = 4;
  // Twelve short arcs make a tail of 1.44 radians. The opacity grows with the square, from 0
  // through about 0.21 at i = 5 to 1 at the last arc.
  for (let i = 0; i < 12; i++) {
    ctx.strokeStyle = `rgba(255,255,235,${(i / 11) ** 2})`;
    ctx.beginPath();
    ctx.arc(w / 2, h / 2, 41, i * 0.12, (i + 1) * 0.12);
    shadowed(ctx, '#ffe27a', 6, 0, () => ctx.stroke());
  }
};

const star = frame(48, 48, sparkle('white'));

/** Along an edge of the banner, from one end to the other. */
const sweep = (from: number): Motion => ({
  move: { 0: [0, 0], 1.4: [-2 * from, 0] },
  fade: { 0: 0, 0.3: 1, 1.1: 1, 1.4: 0 },
});

/**
 * The halo's fade and the light's turn end as they began, so a repeat shows no jump. The upper
 * star starts at x -220 and moves by 440 to 220, while the lower one runs the opposite way.
 */
export const skeletons: SkeletonTable = {
  BaccaratBgClock: {
    bones: {
      halo: { picture: frame(140, 140, glow('yellow', 0.7)) },
      dial: { picture: frame(88, 88, dial, goldRing(6)) },
    },
    animations: {
      animation: {
        halo: {
          fade: { 0: 1, 0.5: 0.5, 1: 1 },
        },
      },
    },
  },
  BaccaratClock: {
    bones: { light: { picture: frame(104, 104, runningLight) } },
    animations: {
      animation: {
        light: {
          even: true,
          turn: { 0: 0, 0.25: 90, 0.5: 180, 0.75: 270, 1: 360 },
        },
      },
    },
  },
  BaccaratStatusGame: {
    bones: { upper: { picture: star, x: -220, y: -36 }, lower: { picture: star, x: 220, y: 32 } },
    animations: { animation: { upper: sweep(-220), lower: sweep(220) } },
  },
};
