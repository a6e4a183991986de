/*
 * Paints the fittings around a player's gun, from its foot and price plate to buttons, badges and
 * rings of light. The functions that take colours, signs or a phase return a Draw, which does its
 * work only when it gets ctx, w and h. Solid parts go through relief, which shades them, while
 * glass, lamps and glows are painted on top afterwards so that this shading does not touch them.
 * Fractions of the box are mixed with fixed pixels for rims and signs, so a piece drawn much
 * smaller gets a relatively thicker rim.
 */
import type { Draw } from '../../../../art/frames.ts';
import { blaze } from '../../../../art/kit/burst.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { faded } from '../../../../art/kit/combine.ts';
import { clipped, filled, innerShadow, linear, lined, moved, radial, shadowed } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, oval, Path2D, polygon, rect, rounded } from '../../../../art/kit/shapes.ts';

const METAL = { round: 7, shine: 0.8, metal: 0.85, polish: 18 } as const;

/** What lies below the screen's edge is painted too, or the light would round off the cut. */
const CUT = 30;

/** The round foot that a gun turns on, with lamps around it. */
export const turret =
  (color: string, metal: string): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h * 0.8, w * 0.49];
    // The relief gets a box that is CUT taller than the picture, so its lower border falls outside
    // what is seen.
    relief({ ...METAL, round: 12 }, (own) => {
      filled(own, circle(x, y, r), metal);
      filled(own, circle(x, y, r * 0.82), dark(color, 0.45));
      filled(own, circle(x, y, r * 0.7), color);
    })(ctx, w, h + CUT);
    for (let i = 0; i < 12; i++) {
      const a = (i / 12) * Math.PI * 2;
      // At 0.91r the lamps sit in the middle of the metal ring, which runs from 0.82r to r. Their
      // radius is 6 pixels whatever the size of the foot.
      const [lx, ly] = [x + Math.cos(a) * r * 0.91, y + Math.sin(a) * r * 0.91];
      ctx.fillStyle = radial(ctx, lx, ly, 0, 6, ['#ffffff', '#fff2a0', clear('#ffb020', 0.6), clear('#ffb020', 0)]);
      ctx.fill(circle(lx, ly, 6));
    }
  };

/** The plate with the price of a shot: wings of metal and a window between them. */
export const frontPlate =
  (color: string, metal: string): Draw =>
  (ctx, w, h) => {
    // Gives the outline of the wings, drawn in by m pixels at the sides and the top but not at the
    // bottom, which runs on below the edge. Filled with m = 0, 4 and 5.5, it leaves a metal rim of
    // about 4 and a dark line of about 1.5. The arch's control point moves by 2m since a curve
    // follows it only halfway: the crown sinks by 1.5m.
    const shape = (m: number): Path2D =>
      new Path2D(
        `M${2 + m} ${h + CUT}V${h}L${w * 0.07 + m} ${h * 0.42}Q${w * 0.09 + m} ${h * 0.22 + m} ${w * 0.2} ${h * 0.22 + m}H${w * 0.31}Q${w * 0.5} ${-h * 0.16 + m * 2} ${w * 0.69} ${h * 0.22 + m}H${w * 0.8}Q${w * 0.91 - m} ${h * 0.22 + m} ${w * 0.93 - m} ${h * 0.42}L${w - 2 - m} ${h}V${h + CUT}z`,
      );
    const wings = relief({ ...METAL, round: 8, metal: 0.7 }, (own) => {
      filled(own, shape(0), metal);
      filled(own, shape(4), dark(color, 0.5));
      filled(own, shape(5.5), color);
    });
    shadowed(ctx, 'rgba(0,0,20,0.6)', 6, 0, () => wings(ctx, w, h + CUT));
    // The window runs from 0.295w to 0.665w, so its middle is at 0.48w, a little left of the
    // plate's. The rim behind it is 3 pixels larger on every side.
    const [x, y, width, height] = [w * 0.295, h * 0.53, w * 0.37, h * 0.46];
    relief({ ...METAL, round: 3 }, (own) => filled(own, rounded(x - 3, y - 3, width + 6, height + 6, 11), metal))(
      ctx,
      w,
      h,
    );
    const glass = rounded(x, y, width, height, 8);
    filled(ctx, glass, linear(ctx, 0, y, 0, y + height, ['#030a20', '#123a7a']));
    innerShadow(ctx, glass, 'rgba(0,0,0,0.9)', 6, 2);
  };

/** A dark glass plate in a rim of metal, for names and coins. */
export const namePlate =
  (metal: string): Draw =>
  (ctx, w, h) => {
    relief({ ...METAL, round: 4 }, (own) => filled(own, rounded(1, 1, w - 2, h - 2, h * 0.34), metal))(ctx, w, h);
    const glass = rounded(4.5, 4.5, w - 9, h - 9, h * 0.29);
    filled(ctx, glass, linear(ctx, 0, 0, 0, h, ['#1c3a8a', '#0a1a4a', '#061030']));
    clipped(ctx, glass, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, h * 0.5, [clear('#9ad8ff', 0.5), clear('#9ad8ff', 0.04)]);
      // The gloss is an oval centred on the upper edge, so only its lower half falls on the glass,
      // and the clip keeps it off the metal.
      ctx.fill(oval(w / 2, 0, w * 0.6, h * 0.44));
      filled(ctx, rect(w * 0.08, h * 0.52, w * 0.84, 1.2), clear('#5aa8ff', 0.25));
    });
  };

/** A round push button with a sign cut out of light. */
export const pushButton =
  (color: string, sign: 'plus' | 'minus' | 'lock' | 'unlock'): Draw =>
  (ctx, w, h) => {
    // Uses the shorter side, so the button stays round in an oblong box, with 2 pixels to spare
    // around it.
    const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 2];
    relief({ ...METAL, round: r * 0.22 }, (own) => filled(own, circle(x, y, r), '#ffb81f'))(ctx, w, h);
    relief({ round: r * 0.5, shine: 0.9, polish: 18, rim: 0.8 }, (own) => filled(own, circle(x, y, r * 0.78), color))(
      ctx,
      w,
      h,
    );
    // The signs are drawn for a button of radius 20 and scaled to fit: a box of 44 by 44 gives r =
    // 20 and scale 1, one of 84 gives r = 40 and scale 2. The shadow's blur is the exception,
    // since a canvas does not scale it.
    moved(ctx, [x, y, 0, r / 20], () => {
      ctx.shadowColor = 'rgba(0,0,30,0.7)';
      ctx.shadowBlur = 2;
      ctx.fillStyle = ctx.strokeStyle = '#ffffff';
      if (sign === 'plus' || sign === 'minus') {
        const bars = new Path2D();
        bars.addPath(rounded(-9, -2.6, 18, 5.2, 1.6));
        if (sign === 'plus') bars.addPath(rounded(-2.6, -9, 5.2, 18, 1.6));
        ctx.fill(bars);
      } else {
        // Both lock signs are the same crosshair; 'unlock' only adds a yellow stroke across it.
        ctx.lineWidth = 2.6;
        ctx.stroke(circle(0, 0, 7));
        ctx.stroke(new Path2D('M0 -11.5V-4M0 11.5V4M-11.5 0H-4M11.5 0H4'));
        if (sign === 'unlock') lined(ctx, 'M-9 9L9 -9', '#ffe23a', 4);
      }
    });
  };

/** A flat key on the plate, with a minus or a plus. */
export const keyButton =
  (color: string, sign: 'plus' | 'minus'): Draw =>
  (ctx, w, h) => {
    relief({ ...METAL, round: 3 }, (own) => filled(own, rounded(3, 0, w - 6, h, 10), '#ffb81f'))(ctx, w, h);
    relief({ round: 8, shine: 0.9, polish: 18, rim: 0.8 }, (own) =>
      filled(own, rounded(5.5, 2.5, w - 11, h - 5, 8), color),
    )(ctx, w, h);
    ctx.fillStyle = '#ffffff';
    ctx.fill(rounded(w / 2 - 8, h / 2 - 2.3, 16, 4.6, 1.6));
    if (sign === 'plus') ctx.fill(rounded(w / 2 - 2.3, h / 2 - 8, 4.6, 16, 1.6));
  };

export const screw = (metal: string): Draw =>
  relief({ ...METAL, round: 4 }, (ctx, w, h) => {
    filled(ctx, circle(w / 2, h / 2, w / 2 - 0.5), metal);
    filled(ctx, rect(w * 0.2, h * 0.43, w * 0.6, h * 0.14), dark(metal, 0.6));
  });

/** The dark window in a ring of flames. */
export const badgeDisc =
  (color: string): Draw =>
  (ctx, w, h) =>
    filled(ctx, circle(w / 2, h / 2, w / 2 - 1), radial(ctx, w / 2, h * 0.3, 0, w * 0.7, [color, dark(color, 0.65)]));

/** An arrow of gold that points down; `phase` runs round from 0 to 1. */
export const hereArrow =
  (phase: number): Draw =>
  (ctx, w, h) => {
    // Swings between 0 and 1 and is equal at phase 0 and 1, so the loop has no jump. At phase 0.25
    // the halo is strongest, with opacity 1 and blur 10; at 0.75 it is weakest, with 0.5 and 5.
    const glow = 0.5 + 0.5 * Math.sin(phase * Math.PI * 2);
    const shape = new Path2D(
      `M${w * 0.33} 6H${w * 0.67}V${h * 0.46}H${w - 6}L${w / 2} ${h - 5}L6 ${h * 0.46}H${w * 0.33}z`,
    );
    const arrow = relief({ round: 8, shine: 0.9, metal: 0.5, rim: 0.6 }, (own) =>
      filled(own, shape, linear(own, 0, 0, 0, h, ['#ffd23a', '#ff8a14'])),
    );
    shadowed(ctx, `rgba(255,230,90,${0.5 + glow * 0.5})`, 5 + glow * 5, 0, () => arrow(ctx, w, h));
  };

/** A ring of rays that turns around the own gun. */
export const rayRing =
  (color: string, count: number): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2];
    for (let i = 0; i < count; i++) {
      const a = (i / count) * Math.PI * 2;
      // Half the width of a ray at its outer end, a quarter of the step between rays, so rays and
      // gaps are equally wide there. With count = 12 the step is 30 degrees and a ray spans 15,
      // narrowing to 6 at the inner end.
      const wide = (Math.PI / count) * 0.5;
      ctx.fillStyle = radial(ctx, x, y, r * 0.45, r, [
        clear(color, 0),
        [0.2, clear(light(color, 0.4), 0.75)],
        clear(color, 0),
      ]);
      ctx.fill(
        polygon(
          [x + Math.cos(a - wide * 0.4) * r * 0.45, y + Math.sin(a - wide * 0.4) * r * 0.45],
          [x + Math.cos(a - wide) * r, y + Math.sin(a - wide) * r],
          [x + Math.cos(a + wide) * r, y + Math.sin(a + wide) * r],
          [x + Math.cos(a + wide * 0.4) * r * 0.45, y + Math.sin(a + wide * 0.4) * r * 0.45],
        ),
      );
    }
  };

/** A ring of light. */
export const lightRing =
  (color: string): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2];
    // The brightest stop, 0.58, lies at 0.55r + 0.58 * 0.45r, about 0.81r. Both ends are clear, so
    // the middle stays open and the outer edge shows no line.
    ctx.fillStyle = radial(ctx, x, y, r * 0.55, r, [
      clear(color, 0),
      [0.45, clear(color, 0.5)],
      [0.58, clear(light(color, 0.8), 0.95)],
      [0.7, clear(color, 0.5)],
      clear(color, 0),
    ]);
    ctx.fill(circle(x, y, r));
  };

/** Flames around a round window, for the seconds of a skill. They are narrow below, beside the player's balance. */
export const flameBadge = (heat: 'ice' | 'fire', x: number): Draw =>
  faded(1, (ctx, w, h) => {
    const [left, right] = [x - 33, x + 33];
    // The clip is a funnel: full width down to y = 20, then narrowing to a column 66 wide from y =
    // 56 on.
    clipped(ctx, `M0 0V20Q${left} 30 ${left} 56V${h}H${right}V56Q${right} 30 ${w} 20V0z`, () => {
      // The two side flames start 14 pixels lower than the middle one, which is wider and painted
      // last, so it stands in front.
      for (const [dx, wide, seed] of [
        [-20, 90, 3],
        [20, 90, 5],
        [0, 130, 8],
      ] as const)
        moved(ctx, [x + dx - wide / 2, dx ? 12 : -2], () => blaze(0.2, heat, seed)(ctx, wide, 84));
    });
    // Cuts the window out of the flames. This needs the layer that faded provides, or it would
    // also erase the picture behind the badge. The mode must be set back before the ring is drawn;
    // the ring covers 28 to 33 from the centre and so hides the cut edge at 29.
    ctx.globalCompositeOperation = 'destination-out';
    ctx.fill(circle(x, 54, 29));
    ctx.globalCompositeOperation = 'source-over';
    relief({ ...METAL, round: 3.4 }, (own) =>
      lined(own, circle(x, 54, 30.5), heat === 'ice' ? '#8ae4ff' : '#ffb81f', 5),
    )(ctx, w, h);
  });

/** Grey stone with cracks that covers a seat. */
export const stonePlate: Draw = relief({ round: 9, shine: 0.15, carve: 5, polish: 6 }, (ctx, w, h) => {
  const shape = `M${w * 0.02} ${h}L${w * 0.1} ${h * 0.3}L${w * 0.3} ${h * 0.16}L${w * 0.5} 2L${w * 0.7} ${h * 0.18}L${w * 0.9} ${h * 0.28}L${w * 0.98} ${h}z`;
  filled(ctx, shape, '#9aa0a8');
  clipped(ctx, shape, () => {
    // The cracks run from the top of the box to the bottom, beyond the sloping outline, and the
    // clip ends them at the stone's edge.
    const cracks = `M${w * 0.3} 0L${w * 0.36} ${h * 0.4}L${w * 0.28} ${h * 0.7}L${w * 0.34} ${h}M${w * 0.36} ${h * 0.4}L${w * 0.56} ${h * 0.5}L${w * 0.7} ${h * 0.3}M${w * 0.56} ${h * 0.5}L${w * 0.62} ${h}M${w * 0.8} ${h * 0.3}L${w * 0.86} ${h * 0.8}`;
    lined(ctx, cracks, '#4a4e58', 2);
  });
});
