/*
 * Paints dice, betting chips and the bowl that covers the dice. Both views of a die share `spots`,
 * which works on a square face from the origin, so each caller first moves or skews the canvas to
 * where the face belongs. Colours go through `colorOf`, and the shades for light and depth are
 * derived from that one tone. Within a recipe the order matters: shadowed base first, markings
 * next, gloss last.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { clipped, filled, gleam, GOLD, linear, moved, radial, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, oval, Path2D, polygon, rounded } from './shapes.ts';
import { text } from './text.ts';

/** Reads "x,y x,y" lists. */
export const spotsAt = (list: string): [number, number][] =>
  list.split(' ').map((spot) => spot.split(',').map(Number) as [number, number]);

/**
 * Entry `value - 1` holds the spots of a face as shares of its side; '.27,.27 .73,.73' becomes
 * [[0.27, 0.27], [0.73, 0.73]].
 */
const SPOTS = [
  '.5,.5',
  '.27,.27 .73,.73',
  '.25,.25 .5,.5 .75,.75',
  '.27,.27 .73,.27 .27,.73 .73,.73',
  '.25,.25 .75,.25 .5,.5 .25,.75 .75,.75',
  '.27,.22 .73,.22 .27,.5 .73,.5 .27,.78 .73,.78',
].map(spotsAt);

/** Hollows. On pale dice ones and fours are red, as in the region. */
function spots(ctx: Parameters<Draw>[0], value: number, size: number, isPale: boolean): void {
  // The value must be a whole number from 1 to 6; with another one there is no list, and the loop
  // throws.
  for (const [x, y] of SPOTS[value - 1]!) {
    const r = size * (value === 1 ? 0.16 : 0.095);
    const ink = isPale ? (value === 1 || value === 4 ? '#d8152f' : '#1c1430') : '#ffffff';
    // A pale disc shifted down and to the right goes first. The spot then covers all but a thin
    // crescent of it, which reads as the lit lip of the hollow.
    filled(ctx, circle(x * size + r * 0.1, y * size + r * 0.16, r), clear('#ffffff', isPale ? 0.75 : 0.4));
    // Dark above and light below is the reverse of a raised shape, so the spot looks sunk.
    ctx.fillStyle = linear(ctx, 0, y * size - r, 0, y * size + r, [dark(ink, 0.55), [0.5, ink], light(ink, 0.28)]);
    ctx.fill(circle(x * size, y * size, r));
  }
}

/**
 * Pale means that all three channels exceed 150, so a strong yellow such as "#ffd27a" does not
 * count, because its blue is 122. It expects "#rrggbb".
 */
const isPale = (tone: string): boolean => [1, 3, 5].every((at) => parseInt(tone.slice(at, at + 2), 16) > 150);

/** One face of a die, seen straight on: a cushion with the light on its upper left edge. */
export function dieFace(value: number, color: Color = 'white'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // Four pixels stay free for the shadow. A box of 104 by 104 gives a face of 100 with its
    // corner at (2, 1), one pixel above the middle.
    const size = Math.min(w, h) - 4;
    moved(ctx, [(w - size) / 2, (h - size) / 2 - 1], () => {
      shadowed(ctx, 'rgba(0,0,0,0.6)', size * 0.08, size * 0.04, () => {
        ctx.fillStyle = linear(ctx, 0, 0, size, size, [light(tone, 0.7), [0.45, tone], dark(tone, 0.42)]);
        ctx.fill(rounded(0, 0, size, size, size * 0.22));
      });
      // The inner field runs from dark to light, against the direction of the base below it, and
      // this contrast makes the rim stand out.
      ctx.fillStyle = linear(ctx, 0, 0, size, size, [dark(tone, 0.08), [0.5, light(tone, 0.12)], light(tone, 0.4)]);
      ctx.fill(rounded(size * 0.07, size * 0.07, size * 0.86, size * 0.86, size * 0.2));
      spots(ctx, value, size, isPale(tone));
    });
  };
}

/** A die that shows three faces. */
export function die(top: number, left: number, right: number, color: Color = 'white'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // The outline is 1.732 s wide and 2 s high, and its stroke adds 0.1 s to both, so the divisors
    // leave a little room. A box of 220 by 220 gives s = 100.
    const s = Math.min(w / 1.92, h / 2.2);
    const [cx, cy] = [w / 2, h / 2];
    // A slanted edge with these two parts is as long as the upright edge `s`, so the three faces
    // match.
    const [dx, dy] = [s * 0.866, s * 0.5];
    shadowed(ctx, 'rgba(0,0,0,0.5)', s * 0.14, s * 0.07, () => {
      ctx.fillStyle = ctx.strokeStyle = dark(tone, 0.3);
      ctx.lineJoin = 'round';
      ctx.lineWidth = s * 0.1;
      // The dark outline lies under all three faces: it shows as the seams between them, and its
      // round stroke softens the corners.
      const hull = polygon(
        [cx, cy - s],
        [cx + dx, cy - dy],
        [cx + dx, cy + dy],
        [cx, cy + s],
        [cx - dx, cy + dy],
        [cx - dx, cy - dy],
      );
      ctx.fill(hull);
      ctx.stroke(hull);
    });
    const side = (
      value: number,
      a: number,
      b: number,
      c: number,
      d: number,
      e: number,
      f: number,
      stops: Stops,
    ): void => {
      ctx.save();
      // Maps a square of side `s` onto a slanted face: (a, b) is where its upper edge leads, (c,
      // d) its left edge, and (e, f) its corner. The division by `s` is needed because the canvas
      // takes the change for each unit. For the top face, (s, 0) lands on (cx, cy - s) and (s, s)
      // on the far right corner.
      ctx.transform(a / s, b / s, c / s, d / s, e, f);
      filled(ctx, rounded(s * 0.015, s * 0.015, s * 0.97, s * 0.97, s * 0.12), linear(ctx, 0, 0, s, s, stops));
      spots(ctx, value, s, isPale(tone));
      ctx.restore();
    };
    side(top, dx, -dy, dx, dy, cx - dx, cy - dy, [light(tone, 0.5), tone]);
    side(left, dx, dy, 0, s, cx - dx, cy - dy, [dark(tone, 0.05), dark(tone, 0.2)]);
    side(right, dx, -dy, 0, s, cx, cy, [dark(tone, 0.14), dark(tone, 0.34)]);
  };
}

/** A betting chip from above with its value. */
export function chip(color: Color = 'red', label = '', metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2 - 2.5;
    moved(ctx, [w / 2, h / 2 - 1], () => {
      // The darker disc sits 0.05 r lower and shows below the chip as its thickness.
      shadowed(ctx, 'rgba(0,0,0,0.6)', r * 0.1, r * 0.06, () => filled(ctx, circle(0, r * 0.05, r), dark(tone, 0.5)));
      ctx.fillStyle = radial(ctx, 0, 0, 0, r, [light(tone, 0.2), tone, dark(tone, 0.18)], -r * 0.2, -r * 0.3);
      ctx.fill(circle(0, 0, r));
      const [outer, inner] = [r * 1.02, r * 0.74];
      // The wedge reaches past the rim to 1.02 r, so the clip gives it a round outer end.
      const wedge = polygon([-r * 0.16, -outer], [r * 0.16, -outer], [r * 0.125, -inner], [-r * 0.125, -inner]);
      clipped(ctx, circle(0, 0, r), () => {
        for (let i = 0; i < 8; i++) {
          moved(ctx, [0, 0, (i * Math.PI) / 4], () => filled(ctx, wedge, i % 2 ? '#ffffff' : '#fff1c9'));
        }
      });
      // Only a ring of the metal stays visible, between 0.655 r and 0.72 r, once the inner disc
      // covers the rest.
      filled(ctx, circle(0, 0, r * 0.72), linear(ctx, 0, -r * 0.72, 0, r * 0.72, metal));
      ctx.fillStyle = radial(ctx, 0, 0, 0, r * 0.66, [light(tone, 0.28), tone, dark(tone, 0.45)], 0, -r * 0.3);
      ctx.fill(circle(0, 0, r * 0.655));
      ctx.strokeStyle = clear('#ffffff', 0.45);
      ctx.lineWidth = Math.max(0.7, r * 0.025);
      ctx.setLineDash([r * 0.08, r * 0.08]);
      ctx.stroke(circle(0, 0, r * 0.58));
      // Without this reset the outline of the label would be dashed too.
      ctx.setLineDash([]);
      if (label) {
        // The text paints into a box from its upper left corner, so the origin moves back by half
        // of 1.08 r and 0.72 r. It must return afterwards, as the gloss counts from the centre.
        ctx.translate(-r * 0.54, -r * 0.36);
        text(label, {
          fill: ['#ffffff', '#fff0bf'],
          stroke: dark(tone, 0.65),
          weight: 900,
          strokeWidth: 0.18,
          size: r * 0.52,
        })(ctx, r * 1.08, r * 0.72);
        ctx.translate(r * 0.54, r * 0.36);
      }
      clipped(ctx, circle(0, 0, r), () => {
        ctx.fillStyle = linear(ctx, 0, -r, 0, r * 0.1, [clear('#ffffff', 0.42), clear('#ffffff', 0)]);
        ctx.fill(oval(0, -r * 0.62, r * 0.85, r * 0.5));
      });
    });
  };
}

/** A bowl turned over a plate, or lifted off it, as it hides the dice. */
export function diceBowl(color: Color = 'blue'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const shape = new Path2D(
      `M${w * 0.06} ${h * 0.8}C${w * 0.06} ${h * 0.2} ${w * 0.3} ${h * 0.08} ${w * 0.5} ${h * 0.08}C${w * 0.7} ${h * 0.08} ${w * 0.94} ${h * 0.2} ${w * 0.94} ${h * 0.8}Q${w * 0.5} ${h * 1.04} ${w * 0.06} ${h * 0.8}z`,
    );
    shadowed(ctx, 'rgba(0,0,0,0.6)', h * 0.06, h * 0.03, () => {
      ctx.fillStyle = radial(
        ctx,
        w * 0.45,
        h * 0.4,
        0,
        w * 0.62,
        ['#ffffff', [0.45, '#eef1fb'], '#a9b2cf'],
        w * 0.34,
        h * 0.26,
      );
      ctx.fill(shape);
    });
    clipped(ctx, shape, () => {
      ctx.strokeStyle = tone;
      ctx.lineWidth = h * 0.035;
      ctx.stroke(oval(w / 2, h * 0.72, w * 0.47, h * 0.2));
      ctx.lineWidth = h * 0.014;
      ctx.stroke(oval(w / 2, h * 0.66, w * 0.46, h * 0.19));
      for (let i = 0; i < 7; i++) {
        const x = w * (0.14 + i * 0.12);
        // The flowers sink from 0.56 h at the sides to 0.68 h in the middle, following the round
        // front of the bowl.
        const y = h * (0.56 + Math.sin((i / 6) * Math.PI) * 0.12);
        ctx.fillStyle = i % 2 ? tone : light(tone, 0.25);
        // Five steps of 1.257 radians make a full turn, and each petal is turned to point
        // outwards.
        for (let p = 0; p < 5; p++)
          ctx.fill(
            oval(
              x + Math.cos(p * 1.257) * w * 0.02,
              y + Math.sin(p * 1.257) * w * 0.02,
              w * 0.017,
              w * 0.011,
              p * 1.257,
            ),
          );
      }
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
        clear('#1b2a5a', 0),
        [0.7, clear('#1b2a5a', 0)],
        clear('#1b2a5a', 0.35),
      ]);
      ctx.fillRect(0, 0, w, h);
    });
    // The knob is painted after the clip has ended, because half of it rises above the bowl's
    // outline.
    ctx.fillStyle = radial(ctx, w / 2, h * 0.08, 0, w * 0.07, [light(tone, 0.4), tone, dark(tone, 0.4)]);
    ctx.fill(oval(w / 2, h * 0.08, w * 0.075, h * 0.045));
    gleam(ctx, w * 0.3, h * 0.28, w * 0.09, h * 0.04, -0.8);
  };
}
