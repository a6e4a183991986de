import { frame, series } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { surface } from '../surface.ts';
import { letter } from './classics.ts';
import { coinPile } from './coins.ts';
import { colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { layers, nothing, placed, reused, scaled, stretched, turned } from './combine.ts';
import { glow, rays, sparkle, sweep } from './effects.ts';
import { clipped, GOLD, radial, shadowed } from './paint.ts';
import { rim } from './panels.ts';
import { ribbon } from './ribbons.ts';
import { rounded } from './shapes.ts';
import { GOLD_TEXT } from './text.ts';

/** Symbols are drawn in a box of this size, whatever size they are shown in. The middle 92 are their place on the reel. */
const box = 136;
const movieFrames = 14;

/** A symbol that moves when it wins. */
export interface LiveSymbol {
  figure: Draw;
  /** Of the tile on which it sits; without one it stands free. */
  color?: Color;
  /** Lies in front, like a name. */
  front?: Draw;
}

export interface ReelSymbols {
  /** Pixels of a frame. It is larger than a place on the reel, so that a moving symbol may reach out of it. */
  size: number;
  live: Record<number, LiveSymbol>;
  still: Record<number, Draw>;
}

/** Up and down once. */
const wave = (phase: number): number => (1 - Math.cos(phase * 2 * Math.PI)) / 2;

/** A coloured tile with a golden edge. */
export const symbolTile = (color: Color): Draw =>
  reused((ctx, w, h) => {
    const [x, y, side] = [w * 0.16, h * 0.17, w * 0.68];
    const base = colorOf(color);
    shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 3, () => {
      ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, side * 0.75, [light(base, 0.45), base, dark(base, 0.55)]);
      ctx.fill(rounded(x, y, side, side * 0.97, 16));
    });
    rim(ctx, x, y, side, side * 0.97, 16, 5, GOLD);
  });

/** A streak of light that runs over the tile. */
const streak =
  (phase: number): Draw =>
  (ctx, w, h) => {
    clipped(ctx, rounded(w * 0.16, h * 0.17, w * 0.68, w * 0.66, 16), () => {
      ctx.globalCompositeOperation = 'lighter';
      placed(phase * 220 - 60, 0, 60, h, sweep(0.55))(ctx, w, h);
    });
  };

/** A win: light behind, the figure swells twice and a streak of light runs over it. */
function alive({ figure, color, front = nothing }: LiveSymbol, phase: number): Draw {
  const swell = 1 + 0.14 * wave((phase * 2) % 1);
  return layers(
    phase > 0 ? turned(phase * 0.5, rays('yellow', 14, 0.9 * wave(phase))) : nothing,
    color ? symbolTile(color) : nothing,
    stretched(swell, swell, figure),
    phase > 0 && color ? streak(phase) : nothing,
    stretched(swell, swell, front),
  );
}

const jackpot = (phase: number): Draw =>
  layers(
    turned(phase * 0.8, rays('yellow', 16, 0.95)),
    placed(14, 34, 108, 70, reused(coinPile(4))),
    placed(2, 66, 132, 46, ribbon('red', 'JACKPOT', { ...GOLD_TEXT })),
    placed(20 + 60 * phase, 24, 34, 34, sparkle()),
  );

/** The same picture a little higher and a little lower, many times: how it looks in a fast roll. */
function rolling(draw: Draw): Draw {
  return (ctx, w, h) => {
    const still = surface(w * 2, h * 2);
    const own = still.getContext('2d');
    own.scale(2, 2);
    draw(own, w, h);
    const steps = 33;
    for (let step = 0; step < steps; step++) {
      ctx.globalAlpha = 2.4 / steps;
      ctx.drawImage(still, 0, (step / (steps - 1) - 0.5) * 46, w, h);
    }
    ctx.globalAlpha = 1;
  };
}

/** A burst of light behind a winning symbol. */
const burst = (phase: number): Draw =>
  layers(
    stretched(0.5 + phase * 0.7, 0.5 + phase * 0.7, glow('yellow', 1 - phase * 0.8)),
    turned(phase, rays('orange', 12, 1 - phase)),
  );

const inBox = (draw: Draw): Draw => scaled(box, box, draw);

/** A symbol on its tile that never moves by itself. */
export const restingSymbol = (symbol: LiveSymbol): Draw => alive(symbol, 0);

/** A rank of the cards, or anything else that doesn't move. */
const stillSymbol = (draw: Draw): Draw => placed(21, 21, 94, 94, reused(draw));
export const rank = (word: string, color: Color): Draw => stillSymbol(letter(word, color));

/**
 * All frames of a slot's symbols, the jackpot's (100) too: "item3Run0" and on for a win, "item3Blur0" for the roll,
 * "itemWin3" for lists.
 */
export function reelSymbols({ size, live, still }: ReelSymbols): Frames {
  const frames: Frames = {
    ...series('item100Run', 10, size, size, (phase) => inBox(jackpot(phase))),
    ...series('lightRun', 12, size * 1.25, size * 1.25, (phase) => burst(phase)),
  };
  for (const [id, symbol] of Object.entries(live)) {
    Object.assign(
      frames,
      series(`item${id}Run`, movieFrames, size, size, (phase) => inBox(alive(symbol, phase))),
    );
  }
  for (const [id, draw] of Object.entries(still)) frames[`item${id}Run0`] = frame(size, size, inBox(draw));
  const all: [string, Draw][] = [
    ...Object.entries(live).map(([id, symbol]): [string, Draw] => [id, alive(symbol, 0)]),
    ...Object.entries(still),
    ['100', jackpot(0)],
  ];
  for (const [id, draw] of all) {
    frames[`item${id}Blur0`] = frame(size, size, inBox(rolling(draw)));
    // Without the free room around the symbol.
    frames[`itemWin${id}`] = frame(34, 34, (ctx) => {
      ctx.translate(-10, -10);
      ctx.scale(54 / box, 54 / box);
      draw(ctx, box, box);
    });
  }
  return frames;
}
