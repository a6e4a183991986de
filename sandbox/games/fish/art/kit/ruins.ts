/*
 * Draws stone and timber ruins as Draw functions that scale with the box they are given. Each ruin
 * first fills its parts from back to front inside a relief, then passes the outline of its main
 * body to one shared routine that lays stains and cracks over it. That routine is clipped to the
 * outline, so the outline handed over decides which parts look old. The seed changes only those
 * marks, never the shape of the ruin.
 */
import type { Draw } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { clipped, filled, linear } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { oval, Path2D, polygon, rounded } from '../../../../art/kit/shapes.ts';

const STONE = { round: 7, shine: 0.15, carve: 4, polish: 8 } as const;

/** Stains and cracks of old stone. */
function weathered(ctx: Parameters<Draw>[0], shape: Path2D, w: number, h: number, color: string, seed: number): void {
  // Stains and cracks take their numbers from this one source in turn, so adding, removing or
  // reordering a random() call changes every mark that follows it for the same seed.
  const random = chance(seed);
  clipped(ctx, shape, () => {
    for (let i = 0; i < 34; i++) {
      ctx.fillStyle = clear(random() > 0.6 ? '#2a8a6a' : dark(color, 0.4), 0.14 + random() * 0.14);
      ctx.fill(
        oval(random() * w, random() * h, w * (0.03 + random() * 0.13), h * (0.01 + random() * 0.06), random() * 3),
      );
    }
    ctx.strokeStyle = clear(dark(color, 0.7), 0.7);
    // Below a width of 100 the scaled line would be thinner than 1.2, so the minimum takes over: a
    // column 70 wide would get 0.84, while a temple 440 wide gets 5.28.
    ctx.lineWidth = Math.max(1.2, w * 0.012);
    for (let i = 0; i < 5; i++) {
      let [x, y] = [random() * w, random() * h];
      ctx.beginPath();
      ctx.moveTo(x, y);
      // A crack wanders up to 0.08w to either side at each step but only ever moves down, at most
      // 0.06h a step and 0.3h in all. The clip cuts off what leaves the stone.
      for (let k = 0; k < 5; k++) {
        x += (random() - 0.5) * w * 0.16;
        y += random() * h * 0.06;
        ctx.lineTo(x, y);
      }
      ctx.stroke();
    }
  });
}

/** A fluted column; `broken` (0 to 1) is the part that has fallen. */
export const column = (color = '#e0d8c0', broken = 0, seed = 1): Draw =>
  relief(STONE, (ctx, w, h) => {
    // The height of the break, measured from the top: with broken = 0.2 and h = 200 it is y = 40,
    // and the jagged edge runs from 40 down to 56. At 0.86 the right corner would meet the shaft's
    // lower end at 0.94h, so keep broken below that.
    const top = h * broken;
    const shaft = broken
      ? polygon(
          [w * 0.2, h * 0.94],
          [w * 0.2, top + h * 0.05],
          [w * 0.36, top],
          [w * 0.5, top + h * 0.04],
          [w * 0.64, top + h * 0.015],
          [w * 0.8, top + h * 0.08],
          [w * 0.8, h * 0.94],
        )
      : rounded(w * 0.2, h * 0.07, w * 0.6, h * 0.87, 2);
    ctx.fillStyle = linear(ctx, w * 0.15, 0, w * 0.85, 0, [
      dark(color, 0.3),
      color,
      light(color, 0.25),
      color,
      dark(color, 0.4),
    ]);
    ctx.fill(shaft);
    clipped(ctx, shaft, () => {
      ctx.fillStyle = dark(color, 0.42);
      // The grooves run the full height of the picture and rely on the clip to end them at the
      // broken edge. The last one ends at 0.76w, inside the shaft's right side at 0.8w.
      for (let i = 0; i < 6; i++) ctx.fillRect(w * (0.235 + i * 0.098), 0, w * 0.035, h);
    });
    const ends = new Path2D();
    ends.addPath(rounded(w * 0.08, h * 0.91, w * 0.84, h * 0.05, 3));
    ends.addPath(rounded(0, h * 0.95, w, h * 0.06, 3));
    // Zero counts as whole, so only an unbroken column gets its two upper slabs; a broken one
    // keeps just the base.
    if (!broken) {
      ends.addPath(rounded(w * 0.1, h * 0.055, w * 0.8, h * 0.04, 3));
      ends.addPath(rounded(0, 0, w, h * 0.06, 3));
    }
    filled(ctx, ends, color);
    weathered(ctx, shaft, w, h, color, seed);
  });

/** The front of a temple whose middle has fallen in. */
export const templeFront = (color = '#e0d8c0', seed = 1): Draw =>
  relief({ ...STONE, round: 9 }, (ctx, w, h) => {
    const beams = new Path2D(
      `M0 ${h * 0.3}L${w * 0.5} ${h * 0.02}L${w * 0.72} ${h * 0.14}L${w * 0.68} ${h * 0.22}L${w * 0.8} ${h * 0.2}L${w} ${h * 0.3}V${h * 0.4}H${w * 0.62}L${w * 0.58} ${h * 0.36}L${w * 0.5} ${h * 0.4}H0z`,
    );
    filled(ctx, beams, linear(ctx, 0, 0, 0, h * 0.4, [light(color, 0.2), color]));
    const hole = `M${w * 0.16} ${h * 0.275}L${w * 0.5} ${h * 0.09}L${w * 0.63} ${h * 0.16}L${w * 0.58} ${h * 0.275}z`;
    filled(ctx, hole, dark(color, 0.4));
    filled(ctx, oval(w * 0.46, h * 0.215, w * 0.06, h * 0.05), light(color, 0.1));
    filled(ctx, rounded(0, h * 0.93, w, h * 0.08, 3), color);
    // Gathers the roof and the standing shafts as one clip for the weathering at the end. The
    // floor slab is left out, so it gets no marks of its own.
    const all = new Path2D();
    all.addPath(beams);
    for (let i = 0; i < 5; i++) {
      // Leaving out the fourth of five places makes the gap: the columns start at 0.04w, 0.24w,
      // 0.44w and 0.84w.
      if (i === 3) continue;
      const x = w * (0.04 + i * 0.2);
      const shaft = rounded(x, h * 0.4, w * 0.11, h * 0.54, 2);
      all.addPath(shaft);
      filled(ctx, shaft, linear(ctx, x, 0, x + w * 0.11, 0, [dark(color, 0.25), light(color, 0.2), dark(color, 0.35)]));
      ctx.fillStyle = dark(color, 0.4);
      for (let k = 0; k < 3; k++) ctx.fillRect(x + w * (0.022 + k * 0.028), h * 0.44, w * 0.008, h * 0.47);
      filled(ctx, rounded(x - w * 0.015, h * 0.4, w * 0.14, h * 0.04, 2), color);
    }
    weathered(ctx, all, w, h, color, seed);
  });

/** The hull of a sunken ship, with its bow to the left. */
export const shipwreck = (color = '#8a6a4a', seed = 2): Draw =>
  relief({ ...STONE, round: 14, carve: 3 }, (ctx, w, h) => {
    // The masts come first because their feet, at 0.62h, lie lower than the deck and must be
    // hidden by the hull that is filled over them.
    ctx.fillStyle = dark(color, 0.2);
    for (const [x, lean, top] of [
      [0.42, 0.05, 0.02],
      [0.68, -0.03, 0.2],
    ] as const) {
      ctx.fill(
        polygon(
          [w * x, h * 0.62],
          [w * (x + lean), h * top],
          [w * (x + lean + 0.018), h * top],
          [w * (x + 0.035), h * 0.62],
        ),
      );
      ctx.fill(
        polygon(
          [w * (x - 0.09 + lean * 0.6), h * (top + 0.17)],
          [w * (x + 0.14 + lean * 0.6), h * (top + 0.12)],
          [w * (x + 0.14 + lean * 0.6), h * (top + 0.145)],
          [w * (x - 0.09 + lean * 0.6), h * (top + 0.195)],
        ),
      );
    }
    const hull = new Path2D(
      `M${w * 0.01} ${h * 0.42}L${w * 0.14} ${h * 0.52}L${w * 0.2} ${h * 0.5}L${w * 0.27} ${h * 0.57}H${w * 0.6}L${w * 0.66} ${h * 0.5}L${w * 0.98} ${h * 0.44}L${w * 0.94} ${h}H${w * 0.2}C${w * 0.1} ${h * 0.86} ${w * 0.06} ${h * 0.62} ${w * 0.01} ${h * 0.42}z`,
    );
    filled(ctx, hull, linear(ctx, 0, h * 0.4, 0, h, [light(color, 0.15), color, dark(color, 0.45)]));
    clipped(ctx, hull, () => {
      ctx.strokeStyle = dark(color, 0.55);
      ctx.lineWidth = h * 0.012;
      // The plank lines sag in the middle: the first starts and ends at 0.505h and, halfway along,
      // hangs at about 0.56h.
      for (let i = 1; i < 9; i++)
        ctx.stroke(
          new Path2D(
            `M0 ${h * (0.44 + i * 0.065)}Q${w * 0.5} ${h * (0.56 + i * 0.062)} ${w} ${h * (0.44 + i * 0.065)}`,
          ),
        );
      const hole = `M${w * 0.42} ${h * 0.72}L${w * 0.5} ${h * 0.67}L${w * 0.57} ${h * 0.7}L${w * 0.61} ${h * 0.8}L${w * 0.53} ${h * 0.9}L${w * 0.44} ${h * 0.86}z`;
      filled(ctx, hole, '#120c12');
      // The portholes set no colour and rely on the dark fill left by the hole before them. Their
      // places keep clear of the hole, which spans 0.42w to 0.61w.
      for (const x of [0.26, 0.34, 0.72, 0.82]) ctx.fill(oval(w * x, h * 0.7, w * 0.018, h * 0.03));
    });
    weathered(ctx, hull, w, h, color, seed);
  });
