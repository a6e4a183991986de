/*
 * Builds the frames of a slot game's symbols, keyed by frame name. Ids 1 to 8 are figures on a
 * coloured tile with a movie, 9 to 12 are letters with a single picture, and 100 is the jackpot.
 * Functions that take a phase return the Draw for that moment, and phase 0 doubles as the resting
 * picture, from which the blurred and the small winning pictures are made. The ids go into names
 * such as item3Blur0, so renumbering a table renames its frames.
 */
import type { BeastName, Color, Draw, Frames } from '../../kit.ts';
import {
  beast,
  circle,
  coinPile,
  colorOf,
  dark,
  frame,
  glow,
  GOLD,
  GOLD_TEXT,
  hero,
  layers,
  letter,
  light,
  lifted,
  linear,
  placed,
  radial,
  rays,
  reused,
  ribbon,
  rim,
  rounded,
  series,
  shadowed,
  sparkle,
  stretched,
  sweep,
  turned,
  wings,
} from '../../kit.ts';
import { surface } from '../../surface.ts';

/** Larger than a place on the reels, so that a moving symbol may reach out of it. */
const size = 136;
const movieFrames = 14;

/** Up and down once. */
const wave = (phase: number): number => (1 - Math.cos(phase * 2 * Math.PI)) / 2;

/** A coloured tile with a golden edge, on which the great symbols sit. */
const tile = (color: Color): Draw =>
  reused((ctx, w, h) => {
    // The side comes from the width alone, so this expects a square box: at 136 the tile runs from
    // about 22 to 114. The streak's clip in greatSymbol repeats these proportions and has to
    // follow a change here.
    const [x, y, side] = [w * 0.16, h * 0.17, w * 0.68];
    const base = colorOf(color);
    shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 3, () => {
      ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, side * 0.75, [light(base, 0.45), base, dark(base, 0.55)]);
      ctx.fill(rounded(x, y, side, side * 0.97, 16));
    });
    rim(ctx, x, y, side, side * 0.97, 16, 5, GOLD);
  });

/** A bird of fire: wings, a tail of flames and a crowned head. */
const phoenix: Draw = reused((ctx, w, h) => {
  const fire = ['#fff6b0', '#ffc62e', [0.5, '#ff7a1a'], '#d41f2a'] as const;
  placed(0, h * 0.14, w, h * 0.62, wings(fire))(ctx, w, h);
  // The middle feather comes last and so lies on top; 0.52 + 0.48 of the height puts its tip
  // exactly on the lower edge.
  for (const [angle, length] of [
    [-0.5, 0.34],
    [0.5, 0.34],
    [-0.25, 0.42],
    [0.25, 0.42],
    [0, 0.48],
  ] as const) {
    ctx.save();
    ctx.translate(w / 2, h * 0.52);
    ctx.rotate(angle);
    ctx.fillStyle = linear(ctx, 0, 0, 0, h * length, ['#ffd95c', '#ff7a1a', '#c0182c']);
    ctx.beginPath();
    ctx.ellipse(0, h * length * 0.5, w * 0.055, h * length * 0.5, 0, 0, 7);
    ctx.fill();
    ctx.fillStyle = '#3ad0ff';
    ctx.fill(circle(0, h * length * 0.86, w * 0.022));
    ctx.restore();
  }
  ctx.fillStyle = radial(ctx, w * 0.5, h * 0.5, 0, w * 0.2, ['#fff0a0', '#ff9d1c', '#d8301c']);
  ctx.beginPath();
  ctx.ellipse(w / 2, h * 0.5, w * 0.13, h * 0.2, 0, 0, 7);
  ctx.fill();
  for (const x of [-0.07, 0, 0.07]) {
    ctx.fillStyle = '#ff4a6a';
    ctx.beginPath();
    // The tilt grows with the offset, so 0.07 leans 0.35 radians outwards, and the head painted
    // later covers the feet.
    ctx.ellipse(w * (0.5 + x), h * 0.16, w * 0.025, h * 0.08, x * 5, 0, 7);
    ctx.fill();
    ctx.fillStyle = '#ffe27a';
    ctx.fill(circle(w * (0.5 + x * 1.5), h * 0.09, w * 0.024));
  }
  ctx.fillStyle = radial(ctx, w * 0.47, h * 0.25, 0, w * 0.14, ['#fff4b8', '#ffb02a', '#e04a1a']);
  ctx.fill(circle(w / 2, h * 0.29, w * 0.115));
  for (const side of [-1, 1]) {
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(w * (0.5 + side * 0.048), h * 0.275, w * 0.03));
    ctx.fillStyle = '#2a0a18';
    ctx.fill(circle(w * (0.5 + side * 0.044), h * 0.28, w * 0.016));
  }
  ctx.fillStyle = linear(ctx, 0, h * 0.3, 0, h * 0.4, ['#fff0a0', '#e08a0a']);
  ctx.beginPath();
  ctx.moveTo(w * 0.455, h * 0.315);
  ctx.quadraticCurveTo(w * 0.5, h * 0.29, w * 0.545, h * 0.315);
  ctx.lineTo(w * 0.5, h * 0.41);
  ctx.fill();
});

/**
 * In greatSymbol the color goes to the tile, which keeps its size, while figure and front are
 * scaled by the same swell.
 */
interface Look {
  /** What moves. */
  figure: Draw;
  color: Color;
  /** Stands still in front. */
  front?: Draw;
}

const figureOf = (name: BeastName): Draw => reused(beast(name));

const great: Record<number, Look> = {
  1: {
    figure: placed(18, 30, 100, 76, letter('WILD', 'red')),
    color: 'purple',
  },
  2: {
    figure: placed(26, 14, 84, 84, reused(hero('wealth'))),
    color: 'red',
    front: placed(8, 86, 120, 40, ribbon('purple', 'FREE')),
  },
  3: { figure: placed(14, 12, 108, 108, figureOf('goldDragon')), color: 'red' },
  4: { figure: placed(18, 20, 100, 96, phoenix), color: '#6a1a8a' },
  5: { figure: placed(26, 26, 84, 84, figureOf('tiger')), color: 'green' },
  6: { figure: placed(26, 26, 84, 84, figureOf('lion')), color: 'blue' },
  7: { figure: placed(24, 26, 88, 84, figureOf('elephant')), color: 'teal' },
  8: { figure: placed(26, 26, 84, 84, figureOf('panda')), color: 'pink' },
};

/** A win: light behind, the figure swells twice and a streak of light runs over it. */
function greatSymbol({ figure, color, front }: Look, phase: number): Draw {
  // Doubling the phase gives two swells: the factor is 1.14 at phases 0.25 and 0.75, and 1 at 0
  // and 0.5.
  const swell = 1 + 0.14 * wave((phase * 2) % 1);
  // The streak is 60 wide, so it starts wholly left of the picture and ends at 160, beyond the
  // right edge at 136.
  const streak = -60 + phase * 220;
  return layers(
    phase > 0 ? turned(phase * 0.5, rays('yellow', 14, 0.9 * wave(phase))) : () => {},
    tile(color),
    stretched(swell, swell, figure),
    phase > 0
      ? (ctx, w, h) => {
          ctx.save();
          ctx.clip(rounded(w * 0.16, h * 0.17, w * 0.68, w * 0.66, 16));
          // Adds the streak's light to the colours below; the restore ends both this mode and the
          // clip before front is painted.
          ctx.globalCompositeOperation = 'lighter';
          placed(streak, 0, 60, h, sweep(0.55))(ctx, w, h);
          ctx.restore();
        }
      : () => {},
    front ? stretched(swell, swell, front) : () => {},
  );
}

const plain: Record<number, Draw> = {
  9: letter('A', 'red'),
  10: letter('K', 'blue'),
  11: letter('Q', 'green'),
  12: letter('J', 'purple'),
};
const plainSymbol = (draw: Draw): Draw => placed(26, 26, 84, 84, reused(lifted(draw, 6, 3)));

const jackpotSymbol = (phase: number): Draw =>
  layers(
    turned(phase * 0.8, rays('yellow', 16, 0.95)),
    placed(14, 34, 108, 70, reused(coinPile(4))),
    placed(2, 66, 132, 46, ribbon('red', 'JACKPOT', { ...GOLD_TEXT })),
    placed(20 + 60 * phase, 24, 34, 34, sparkle()),
  );

/** The same picture a little higher and a little lower, many times: how it looks in a fast roll. */
function rolling(draw: Draw): Draw {
  return (ctx, w, h) => {
    // Drawn once on a surface of its own, so that the low alpha applies to the finished picture
    // and not to each overlapping layer.
    const still = surface(w, h);
    draw(still.getContext('2d'), w, h);
    const steps = 33;
    for (let step = 0; step < steps; step++) {
      // Where all 33 copies overlap, about 0.073 each adds up to roughly 92 percent cover; the
      // shifts run from -23 to 23 pixels, so the upper and lower ends fade.
      ctx.globalAlpha = 2.4 / steps;
      ctx.drawImage(still, 0, (step / (steps - 1) - 0.5) * 46);
    }
    ctx.globalAlpha = 1;
  };
}

const stills: Record<number, Draw> = {
  ...Object.fromEntries(Object.entries(great).map(([id, look]) => [id, greatSymbol(look, 0)])),
  ...Object.fromEntries(Object.entries(plain).map(([id, draw]) => [id, plainSymbol(draw)])),
  100: jackpotSymbol(0),
};

function framesOf(): Frames {
  const frames: Frames = {};
  for (const [id, look] of Object.entries(great)) {
    Object.assign(
      frames,
      series(`item${id}Run`, movieFrames, size, size, (phase) => greatSymbol(look, phase)),
    );
  }
  for (const [id, draw] of Object.entries(plain)) frames[`item${id}Run0`] = frame(size, size, plainSymbol(draw));
  for (const [id, draw] of Object.entries(stills)) {
    frames[`item${id}Blur0`] = frame(size, size, rolling(draw));
    // Without the free room around the symbol.
    frames[`itemWin${id}`] = frame(34, 34, (ctx) => {
      // The symbol is drawn 54 pixels wide and loses 10 on each side, which leaves 34. That shows
      // about 25 to 111 of the original 136, just inside the tile's edge. Moving before scaling
      // keeps the 10 in pixels of the small frame.
      ctx.translate(-10, -10);
      ctx.scale(54 / size, 54 / size);
      draw(ctx, size, size);
    });
  }
  return frames;
}

/** A burst of light behind a winning beast. */
const burst = (phase: number): Draw =>
  layers(
    stretched(0.5 + phase * 0.7, 0.5 + phase * 0.7, glow('yellow', 1 - phase * 0.8)),
    turned(phase, rays('orange', 12, 1 - phase)),
  );

/**
 * The jackpot's movie is added here because framesOf gives id 100 only its blurred and winning
 * pictures.
 */
export const symbolFrames: Frames = {
  ...framesOf(),
  ...series('item100Run', 10, size, size, (phase) => jackpotSymbol(phase)),
  ...series('lightRun', 12, 170, 170, (phase) => burst(phase)),
};
