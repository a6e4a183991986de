/*
 * Paints what guns send out and what shows their aim: beams, sound, aiming marks, and solid shots
 * such as bombs and blades. The glowing beams compute two values for each point from its distance
 * to the axis and drifting noise. The flat aiming marks are gradients and strokes scaled to the
 * frame. Solid shots build their body once, in the outer function, and return a painter that takes
 * phase, so that a frame only places the finished body and paints its fire or glow.
 */
import type { Ctx, Draw } from '../../../../art/frames.ts';
import { glowing2d, heatColor } from '../../../../art/kit/burst.ts';
import type { Heat } from '../../../../art/kit/burst.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { layers } from '../../../../art/kit/combine.ts';
import { clouds } from '../../../../art/kit/noise.ts';
import { clipped, filled, linear, lined, moved, radial } from '../../../../art/kit/paint.ts';
import { grid, part, TURN } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, polygon, rect, rounded } from '../../../../art/kit/shapes.ts';

/** A beam of light that rises from `from` of the height; `phase` runs from 0 to 1, thin at both ends. */
export function beam(phase: number, heat: Heat = 'blood', from = 0.92): Draw {
  // The width starts at about 0.56, is full near phase 0.44 and ends at 0. Phase must not pass 1:
  // the sine would turn negative and its root would be NaN.
  const wide = Math.sin((phase * 0.9 + 0.1) * Math.PI) ** 0.5;
  return (ctx, w, h) => {
    glowing2d(ctx, w, h, heat, (x, y, out) => {
      // Runs from 0 at the lower edge to 1 at the upper one, whereas from is measured from the
      // top. With 0.92 the beam therefore begins at up 0.08.
      const up = (1 - y) / 2;
      // Taking phase away from the height makes the noise pattern climb as phase grows.
      const flow = clouds(x * 2 + 9, up * 9 - phase * 8 + 40, 3);
      const body = 0.42 * wide * (0.82 + flow * 0.4);
      const side = Math.abs(x) / body;
      out[0] = 1.08 - side * 0.75 + (flow - 0.5) * 0.3;
      // The clamp to 0 comes before the power, because a negative number to the power 1.3 is NaN.
      out[1] = up < 1 - from ? 0 : Math.max(0, 1.15 - side) ** 1.3;
    });
    // A beam that starts right at the lower edge gets no flash at its foot.
    if (from === 1) return;
    const tone = heatColor(heat);
    const y = h * from;
    ctx.fillStyle = radial(ctx, w / 2, y, 0, w / 2, ['#ffffff', [0.35, clear(light(tone, 0.5), 0.9)], clear(tone, 0)]);
    ctx.fill(circle(w / 2, y, w / 2));
  };
}

/** A beam of green light that shoots to the left from its source at the right edge. */
export const lightLance =
  (phase: number): Draw =>
  (ctx, w, h) => {
    glowing2d(ctx, w, h, 'poison', (x, y, out) => {
      // 0 at the source on the right edge, 1 at the far left; the beam widens and dims with it.
      const away = (1 - x) / 2;
      const flow = clouds(away * 9 - phase * 6, y * 2 + 5, 3);
      const side = Math.abs(y) / (0.16 + away * 0.55 + flow * 0.2);
      out[0] = 1.05 - side * 0.6 - away * 0.3;
      // The last factor is 1 up to two thirds of the way and then falls to 0, so the beam fades
      // before the left edge. At away 0.9 it is 0.3.
      out[1] = Math.max(0, 1 - side) ** 0.8 * Math.min(1, (1 - away) * 3);
    });
    ctx.fillStyle = radial(ctx, w - h / 2, h / 2, 0, h / 2, [
      '#ffffff',
      [0.3, clear('#f4ffa0', 0.9)],
      clear('#9aff3a', 0),
    ]);
    ctx.fill(circle(w - h / 2, h / 2, h / 2));
  };

/** A curved front of sound that bulges upward. */
export function soundArc(color: string): Draw {
  return (ctx, w, h) => {
    for (let i = 0; i < 3; i++) {
      const [wide, high] = [w * (0.48 - i * 0.1), h * (0.84 - i * 0.14)];
      // A quadratic curve rises only half as high as its control point, hence the factor 1.7. The
      // outermost arc peaks near 0.23 of the height although its control point lies above the
      // frame.
      const path = `M${w / 2 - wide} ${h * 0.94}Q${w / 2} ${h * 0.94 - high * 1.7} ${w / 2 + wide} ${h * 0.94}`;
      const ends = [
        clear(color, 0),
        [0.25, clear(color, 0.8)],
        [0.5, clear(light(color, 0.6), 1)],
        [0.75, clear(color, 0.8)],
        clear(color, 0),
      ] as const;
      ctx.lineCap = 'round';
      // Each arc is stroked twice, broad and faint and then narrow and strong, which gives a soft
      // edge without a blur.
      for (const [line, opacity] of [
        [h * 0.17, 0.35],
        [h * 0.075, 1],
      ] as const) {
        ctx.globalAlpha = opacity * (1 - i * 0.25);
        lined(ctx, path, linear(ctx, w / 2 - wide, 0, w / 2 + wide, 0, ends), line * (1 - i * 0.2));
      }
    }
    ctx.globalAlpha = 1;
  };
}

/** The faint shape that shows where a shot will reach. */
export const aimBeam =
  (color: string): Draw =>
  (ctx, w, h) => {
    // The gradient runs across the width, so the strip fades at its sides and keeps the same
    // strength over its whole length.
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
      clear(color, 0),
      [0.35, clear(color, 0.35)],
      [0.5, clear('#ffffff', 0.55)],
      [0.65, clear(color, 0.35)],
      clear(color, 0),
    ]);
    ctx.fillRect(0, 0, w, h);
  };

export const aimCone =
  (color: string): Draw =>
  (ctx, w, h) => {
    // The far edge bulges to 0.01 of the height in the middle, just inside the frame, though its
    // control point is outside.
    const cone = new Path2D(`M${w / 2} ${h * 0.95}L0 ${h * 0.12}Q${w / 2} ${-h * 0.1} ${w} ${h * 0.12}z`);
    ctx.fillStyle = radial(ctx, w / 2, h * 0.95, 0, h, [
      clear(color, 0.65),
      [0.6, clear(color, 0.25)],
      clear(color, 0.05),
    ]);
    ctx.fill(cone);
    clipped(ctx, cone, () => {
      ctx.strokeStyle = clear(light(color, 0.6), 0.4);
      ctx.lineWidth = 3;
      // Full circles around the tip, a sixth of the height apart; the clip leaves only the arcs
      // inside the cone.
      for (let i = 1; i < 6; i++) ctx.stroke(circle(w / 2, h * 0.95, (i * h) / 6));
    });
  };

/** A quarter of a dial around the top left corner, which swings out from behind the plate as the gun turns. */
export const aimArc =
  (color: string): Draw =>
  (ctx, w) => {
    // The band lies between 0.6 and 1 of the width and is brightest at 0.9. The circle's centre is
    // the corner, so just a quarter of it shows.
    ctx.fillStyle = radial(ctx, 0, 0, w * 0.6, w, [
      clear(color, 0),
      [0.75, clear(light(color, 0.4), 0.8)],
      clear(color, 0),
    ]);
    ctx.fill(circle(0, 0, w));
    // Only the opacity of the next gradient counts: it thins the arc towards both ends. This mode
    // also wipes whatever else the canvas holds, so the arc needs a canvas of its own.
    ctx.globalCompositeOperation = 'destination-in';
    filled(ctx, rect(0, 0, w, w), linear(ctx, 0, w, w, 0, [clear(color, 0), [0.5, color], clear(color, 0)]));
    ctx.globalCompositeOperation = 'source-over';
  };

/** A bolt whose tip is in the top left corner. */
export const aimPointer = (color: string): Draw =>
  grid(56, 56, (ctx) => {
    const bolt = new Path2D('M2 2L34 14L28 22L52 52L18 32L24 25z');
    ctx.lineJoin = 'round';
    // The outline goes first; the fill then hides its inner half and leaves a rim of 2.
    lined(ctx, bolt, dark(color, 0.5), 4);
    filled(ctx, bolt, linear(ctx, 0, 0, 56, 56, ['#ffffff', color]));
  })();

/** A target ring as large as a blast. */
export const aimRing =
  (color: string): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
    filled(ctx, circle(x, y, r), radial(ctx, x, y, r * 0.3, r, [clear(color, 0), clear(color, 0.3)]));
    ctx.strokeStyle = clear(light(color, 0.4), 0.85);
    ctx.lineWidth = 4;
    // Dash and gap grow with the radius, so the number of dashes stays nearly the same at every
    // size.
    ctx.setLineDash([r * 0.15, r * 0.06]);
    ctx.stroke(circle(x, y, r - 2));
    // Without this the inner ring and the cross would be dashed too.
    ctx.setLineDash([]);
    ctx.lineWidth = 3;
    ctx.stroke(circle(x, y, r * 0.3));
    // The four ticks run from 0.42 to 0.18 of the radius and so cross the inner ring at 0.3.
    const cross = `M${x} ${y - r * 0.42}V${y - r * 0.18}M${x} ${y + r * 0.42}V${y + r * 0.18}M${x - r * 0.42} ${y}H${x - r * 0.18}M${x + r * 0.42} ${y}H${x + r * 0.18}`;
    ctx.stroke(new Path2D(cross));
  };

const metalDark = { round: 16, shine: 0.9, polish: 24, rim: 0.7 } as const;

/** A round bomb with a burning fuse. */
export const bombShot = (color = '#343c56'): ((phase?: number) => Draw) => {
  const ball = part([60, 60], [30, 30], metalDark, (ctx) => {
    filled(ctx, circle(28, 33, 21), color);
    filled(ctx, rounded(34, 6, 14, 11, 3), '#ff8a2a');
  });
  return grid(60, 60, (ctx, phase) => {
    ball(ctx, 30, 30, Math.sin(phase * TURN) * 0.1);
    // The flame flickers between radius 7 and 11, twice for each rocking of the ball.
    const r = 9 + Math.sin(phase * TURN * 2) * 2;
    ctx.fillStyle = radial(ctx, 47, 8, 0, r, ['#ffffff', '#ffe05a', clear('#ff7a1a', 0.7), clear('#ff7a1a', 0)]);
    ctx.fill(circle(47, 8, r));
  });
};

/** A torpedo that flies up on a jet. */
export const torpedo = (): ((phase?: number) => Draw) => {
  const body = part([44, 96], [22, 48], { round: 12, shine: 0.85, metal: 0.4 }, (ctx) => {
    filled(ctx, 'M12 70L2 92H14L22 84L30 92H42L32 70z', '#c8d2e8');
    filled(ctx, 'M22 2C32 10 35 22 35 34V80H9V34C9 22 12 10 22 2z', '#ff4a2a');
    filled(ctx, rect(9, 36, 26, 7), '#fff2d8');
    filled(ctx, circle(22, 56, 6.5), '#2a3350');
  });
  return grid(90, 140, (ctx, phase) => {
    // The jet is 26 to 42 long. Its tip reaches y 138 at most, which fits the frame of 140; a
    // longer jet would be cut off.
    const long = 34 + Math.sin(phase * TURN) * 8;
    ctx.fillStyle = linear(ctx, 0, 92, 0, 92 + long, ['#ffffff', '#ffe05a', clear('#ff6a1a', 0)]);
    ctx.fill(new Path2D(`M36 92Q${40} ${92 + long * 0.7} 45 ${96 + long}Q${50} ${92 + long * 0.7} 54 92z`));
    body(ctx, 45, 52);
  });
};

/** A round saw blade as it spins. */
export const sawBlade = (): ((phase?: number) => Draw) => {
  const blade = part([84, 84], [42, 42], { round: 6, shine: 0.8, metal: 0.9, carve: 2 }, (ctx) => {
    ctx.fillStyle = '#d0d8ea';
    ctx.fill(
      polygon(
        ...Array.from({ length: 36 }, (_, i): [number, number] => {
          // Three points make one tooth, at radius 40, 33 and 31. Each outer point is pushed on by
          // 0.55 of a step, to 5.5 degrees instead of 0, close to the next point at 10, so the
          // teeth lean to one side.
          const a = ((i + (i % 3 === 0 ? 0.55 : 0)) / 36) * TURN;
          const r = [40, 33, 31][i % 3]!;
          return [42 + Math.cos(a) * r, 42 + Math.sin(a) * r];
        }),
      ),
    );
    filled(ctx, circle(42, 42, 17), '#8a1a24');
    filled(ctx, circle(42, 42, 8), '#ffb02a');
  });
  return grid(84, 84, (ctx, phase) => {
    filled(ctx, circle(42, 42, 42), radial(ctx, 42, 42, 20, 42, [clear('#ff3a1a', 0.5), clear('#ff3a1a', 0)]));
    // One phase turns the blade by one of its twelve teeth. It then looks as it did at the start,
    // so the loop has no jump.
    blade(ctx, 42, 42, phase * (TURN / 12), 0.94, 0.94);
  });
};

/** An arrow or spear that flies up. */
export const spear = (color: string, tip: 'arrow' | 'trident' | 'note' | 'stone'): ((phase?: number) => Draw) => {
  const heads: Record<typeof tip, string> = {
    arrow: 'M20 1L31 24H24V50H16V24H9z',
    trident: 'M20 1L25 14H23V26H28V13L26 13L31 4L35 13H33V32H23V52H17V32H7V13H5L9 4L14 13L12 13V26H17V14H15z',
    note: 'M15 6L35 2V34C35 44 22 46 22 38C22 32 28 30 31 32V14L19 17V42C19 52 5 53 5 45C5 38 12 37 15 39z',
    stone: 'M20 1C30 10 34 22 31 34C28 46 12 46 9 34C6 22 10 10 20 1z',
  };
  const head = part([40, 56], [20, 28], { round: 5, shine: 0.9, metal: 0.6 }, (ctx) =>
    filled(ctx, new Path2D(heads[tip]), light(color, 0.2)),
  );
  return (phase = 0) =>
    layers(
      grid(40, 76, (ctx) => {
        // Only the control points sway, by up to 2; the tail stays fixed at the head and at its
        // lower tip.
        const sway = Math.sin(phase * TURN) * 2;
        filled(ctx, oval(20, 26, 20, 26), radial(ctx, 20, 26, 0, 24, [clear(light(color, 0.5), 0.8), clear(color, 0)]));
        ctx.fillStyle = linear(ctx, 0, 26, 0, 76, [clear(light(color, 0.4), 0.9), clear(color, 0)]);
        ctx.fill(new Path2D(`M9 28Q${12 + sway} 56 20 76Q${28 + sway} 56 31 28z`));
      })(phase),
      grid(40, 76, (ctx) => head(ctx, 20, 29))(phase),
    );
};

/** Four corners and a cross that close around a fish. */
export const target = (color = '#ff3a2a'): ((phase?: number) => Draw) => {
  const ring = part([110, 110], [55, 55], { round: 4, shine: 0.8, rim: 0.8 }, (ctx: Ctx) => {
    ctx.strokeStyle = color;
    ctx.lineWidth = 7.5;
    for (let i = 0; i < 4; i++) {
      ctx.beginPath();
      // Cutting 0.36 radians from both ends leaves gaps to the right, below, to the left and
      // above. The triangles below sit in these gaps and point at the centre.
      ctx.arc(55, 55, 42, (i * Math.PI) / 2 + 0.36, ((i + 1) * Math.PI) / 2 - 0.36);
      ctx.stroke();
    }
    ctx.fillStyle = light(color, 0.15);
    for (let i = 0; i < 4; i++) moved(ctx, [55, 55, (i * Math.PI) / 2], () => ctx.fill(new Path2D('M-8 -53H8L0 -28z')));
  });
  return grid(110, 110, (ctx, phase) => {
    const beat = 0.93 + 0.07 * Math.sin(phase * TURN);
    ctx.fillStyle = radial(ctx, 55, 55, 26, 54, [clear(color, 0), [0.55, clear(color, 0.35)], clear(color, 0)]);
    ctx.fill(circle(55, 55, 54));
    // A quarter turn per phase maps the four corners onto each other, so the loop closes. The size
    // breathes between 0.86 and 1.
    ring(ctx, 55, 55, phase * (TURN / 4), beat, beat);
    filled(ctx, circle(55, 55, 4), dark(color, 0.1));
    filled(ctx, circle(55, 55, 2), '#ffffff');
  });
};

/** A tongue of flame behind a torpedo that thins out downwards; `strength` is from 0 to 1. */
export const exhaust =
  (strength: number): Draw =>
  (ctx, w, h) => {
    ctx.save();
    // Strength works twice, on the opacity here and on the width of the flames below; the length
    // stays the full height.
    ctx.globalAlpha = strength;
    ctx.translate(w / 2, 0);
    // Widest first, so that yellow and then white lie on top as the hotter core.
    for (const [share, color] of [
      [1, '#ff5a1a'],
      [0.65, '#ffb81f'],
      [0.3, '#ffffff'],
    ] as const) {
      const r = w * 0.6 * share * strength;
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
        clear(color, 0),
        clear(color, 0.85),
        clear(color, 0.4),
        clear(color, 0),
      ]);
      // The curve bulges to three quarters of r, so even at full strength the outer flame takes
      // 0.45 of the width on each side and stays inside the frame.
      ctx.fill(new Path2D(`M0 0C${r} ${h * 0.1} ${r} ${h * 0.4} 0 ${h}C${-r} ${h * 0.4} ${-r} ${h * 0.1} 0 0z`));
    }
    ctx.restore();
  };
