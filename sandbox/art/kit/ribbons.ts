/*
 * Paints the ornaments that frame names, titles and badges: rows of signs, ribbons, plates, laurel
 * and wings. Each function takes its look first and returns a Draw, which does the painting later
 * for whatever box of w by h it is given. Inside a Draw the order of calls is the depth: later
 * shapes cover earlier ones, and a label goes on last. Paired parts come from a loop over the
 * sides 1 and -1, so a change to one half reaches the other as well.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { nothing, placed, within } from './combine.ts';
import { glyph } from './glyphs.ts';
import type { GlyphName } from './glyphs.ts';
import { clipped, filled, gleam, GOLD, linear, lined, moved, radial, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, Path2D, polygon } from './shapes.ts';
import { GOLD_TEXT, text } from './text.ts';
import type { TextLook } from './text.ts';

/** Signs in a row, where a word would be in one language only. */
export const signs =
  (...names: GlyphName[]): Draw =>
  (ctx, w, h) =>
    names.forEach((name, i) => {
      // Offsets are counted from the middle of the row. Three signs at h = 40 land at -50, 0 and
      // 50 from the centre, which leaves gaps of 10. The row is not fitted to w, so many signs
      // need a wide box.
      const x = w / 2 + (i - (names.length - 1) / 2) * h * 1.25;
      placed(x - h / 2, 0, h, h, glyph(name, GOLD, '#5a0d02'))(ctx, w, h);
    });

/** A ribbon with folded ends, slightly arched. */
export function ribbon(color: Color = 'red', label = '', look: TextLook = GOLD_TEXT): Draw {
  // Built once, when the ribbon is made. An empty label gives a Draw that adds no words, so the
  // end of the painting needs no test.
  const words = label ? within(0.2, 0.1, 0.6, 0.56, text(label, look)) : nothing;
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const fold = w * 0.17;
    const [top, bottom] = [h * 0.06, h * 0.72];
    const drop = h * 0.22;
    // The tails come before the face, which begins at fold * 0.62 and so hides their inner ends at
    // fold * 1.1. For side -1 the context is flipped, turning x into w - x.
    for (const side of [1, -1]) {
      ctx.save();
      if (side < 0) {
        ctx.translate(w, 0);
        ctx.scale(-1, 1);
      }
      const tail = polygon(
        [2, top + drop],
        [fold * 1.1, top + drop],
        [fold * 1.1, bottom + drop],
        [2, bottom + drop],
        [fold * 0.32, (top + bottom) / 2 + drop],
      );
      shadowed(ctx, 'rgba(0,0,0,0.5)', h * 0.06, h * 0.03, () =>
        filled(ctx, tail, linear(ctx, 0, 0, fold, 0, [tone, dark(tone, 0.3)])),
      );
      lined(ctx, tail, linear(ctx, 0, top, 0, bottom + drop, GOLD), Math.max(1.5, h * 0.03));
      // The dark triangle joins the lower edge of the face to the lower edge of the tail, and so
      // reads as the back of the folded cloth.
      filled(ctx, polygon([fold * 0.62, bottom], [fold * 1.1, bottom], [fold * 1.1, bottom + drop]), dark(tone, 0.65));
      ctx.restore();
    }
    // A quadratic curve rises only halfway to its control point. At h = 100 the upper edge starts
    // at y = 10, aims at 1 and reaches 5.5 in the middle.
    const face = `M${fold * 0.62} ${top + h * 0.04}Q${w / 2} ${top - h * 0.05} ${w - fold * 0.62} ${top + h * 0.04}L${w - fold * 0.62} ${bottom + h * 0.02}Q${w / 2} ${bottom - h * 0.07} ${fold * 0.62} ${bottom + h * 0.02}z`;
    shadowed(ctx, 'rgba(0,0,0,0.55)', h * 0.08, h * 0.04, () =>
      filled(ctx, face, linear(ctx, 0, top, 0, bottom, [light(tone, 0.3), [0.3, tone], dark(tone, 0.3)])),
    );
    // The sheen is a plain rectangle over the whole box, so it needs the clip to stay on the face.
    clipped(ctx, face, () => {
      ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
        clear('#ffffff', 0),
        [0.35, clear('#ffffff', 0.2)],
        [0.5, clear('#ffffff', 0.05)],
        [0.65, clear('#ffffff', 0.2)],
        clear('#ffffff', 0),
      ]);
      ctx.fillRect(0, 0, w, h);
    });
    lined(ctx, face, linear(ctx, 0, top, 0, bottom, GOLD), Math.max(1.5, h * 0.045));
    words(ctx, w, h);
  };
}

/** A name plate with pointed ends and a jewel on either side, for the titles of windows. */
export function titlePlate(color: Color = 'purple', label = '', metal: Stops = GOLD, look: TextLook = GOLD_TEXT): Draw {
  const words = label ? within(0.16, 0.16, 0.68, 0.64, text(label, look)) : nothing;
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // Gives the same outline at any inset, once for the metal and once for the coloured field. The
    // points move in 1.3 times as far as the long edges do.
    const shape = (inset: number): Path2D => {
      const [l, t, r, b] = [2 + inset * 1.3, 3 + inset, w - 2 - inset * 1.3, h - 5 - inset];
      const cut = Math.min(h * 0.5, w * 0.14);
      const soft = h * 0.08;
      return new Path2D(
        `M${l} ${h / 2}L${l + cut - soft} ${t + soft}Q${l + cut} ${t} ${l + cut + soft} ${t}L${r - cut - soft} ${t}Q${r - cut} ${t} ${r - cut + soft} ${t + soft}L${r} ${h / 2}L${r - cut + soft} ${b - soft}Q${r - cut} ${b} ${r - cut - soft} ${b}L${l + cut + soft} ${b}Q${l + cut} ${b} ${l + cut - soft} ${b - soft}z`,
      );
    };
    // The metal fills the full shape, and the field painted over it leaves a rim about as wide as
    // edge.
    shadowed(ctx, 'rgba(0,0,0,0.6)', 7, 3, () => filled(ctx, shape(0), linear(ctx, 0, 0, 0, h, metal)));
    const edge = Math.max(2.5, h * 0.07);
    const inner = shape(edge);
    filled(ctx, inner, linear(ctx, 0, 0, 0, h, [light(tone, 0.3), [0.25, tone], dark(tone, 0.55)]));
    clipped(ctx, inner, () => {
      ctx.fillStyle = radial(ctx, w / 2, 0, 0, w * 0.4, [clear('#ffffff', 0.4), clear('#ffffff', 0)]);
      ctx.fillRect(0, 0, w, h * 0.5);
    });
    lined(ctx, inner, 'rgba(30,5,0,0.7)', 1.2);
    // On a short plate the words need the room.
    for (const x of w > 3 * h ? [h * 0.42, w - h * 0.42] : []) {
      const r = h * 0.11;
      filled(ctx, circle(x, h / 2 - 1, r * 1.35), linear(ctx, 0, h / 2 - r, 0, h / 2 + r, metal));
      ctx.fillStyle = radial(ctx, x, h / 2 - 1, 0, r, ['#ffd0da', '#f0264c', '#7a0420'], x - r * 0.3, h / 2 - r * 0.5);
      ctx.fill(circle(x, h / 2 - 1, r));
      gleam(ctx, x - r * 0.3, h / 2 - r * 0.5, r * 0.4, r * 0.25);
    }
    words(ctx, w, h);
  };
}

/** Two branches of laurel around the lower half of the box. */
export function laurel(metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const r = Math.min(w, h) * 0.43;
    for (const side of [1, -1]) {
      for (let i = 0; i < 8; i++) {
        // Angles start straight down, as y grows downwards, and climb 0.27 a leaf. The last one is
        // at 2.14 radians from the bottom, somewhat above the middle of the box.
        const angle = Math.PI / 2 - side * (0.25 + i * 0.27);
        // A turn of half of PI would lay the leaf along the circle. The further 0.12 of PI tips it
        // inwards.
        moved(ctx, [w / 2 + Math.cos(angle) * r, h / 2 + Math.sin(angle) * r, angle - side * Math.PI * 0.62], () => {
          const size = r * (0.34 - i * 0.016);
          ctx.fillStyle = linear(ctx, 0, -size * 0.4, 0, size * 0.4, metal);
          ctx.strokeStyle = 'rgba(80,35,0,0.8)';
          ctx.lineWidth = Math.max(0.7, r * 0.015);
          const leaf = new Path2D(
            `M${-size * 0.2} 0Q${size * 0.35} ${-size * 0.45} ${size} 0Q${size * 0.35} ${size * 0.45} ${-size * 0.2} 0z`,
          );
          ctx.fill(leaf);
          ctx.stroke(leaf);
        });
      }
    }
  };
}

/** A pair of spread wings behind a badge. */
export function wings(metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    for (const side of [1, -1]) {
      moved(ctx, [w / 2, h * 0.8, 0, side, 1], () => {
        // Counts down so that the longest, steepest feather is painted last and lies on top.
        for (let i = 4; i >= 0; i--) {
          const long = Math.min(w * 0.5, h * 1.05) * (1 - i * 0.09);
          ctx.save();
          // Feather 0 points up at 0.74 radians and feather 4 slightly down at 0.18, at 0.64 of
          // the length.
          ctx.rotate(-0.74 + i * 0.23);
          const wide = h * 0.13;
          const feather = new Path2D(
            `M0 ${-wide * 0.4}Q${long * 0.6} ${-wide * 1.1} ${long} ${-wide * 0.2}Q${long * 0.75} ${wide * 0.75} 0 ${wide * 0.6}z`,
          );
          ctx.fillStyle = linear(ctx, 0, -wide, 0, wide, metal);
          ctx.strokeStyle = 'rgba(80,35,0,0.75)';
          ctx.lineWidth = Math.max(0.8, h * 0.012);
          ctx.fill(feather);
          ctx.stroke(feather);
          ctx.restore();
        }
      });
    }
  };
}
