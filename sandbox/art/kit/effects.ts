/*
 * Makes painters for light, fire and small festive things, all sized from the width and height
 * they are given. Each function takes its colour and settings first and returns a `Draw`, so an
 * animation is a series of painters with different phases. Where chance plays a part, the
 * generator is started anew from the seed inside each painting, and the same particles therefore
 * turn up in every phase. Soft edges come from gradients that end in a clear colour, and `puff` is
 * the shared soft dot of the fire, firework and lamp painters.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf, light } from './color.ts';
import type { Color } from './color.ts';
import { chance } from './noise.ts';
import { linear, moved, radial } from './paint.ts';
import { circle, oval, polygon, rounded, star } from './shapes.ts';

/** A soft round light. */
export function glow(color: Color = 'yellow', strength = 1): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // The circle has radius h / 2 and is stretched sideways by w / h to fill the frame: at 200 by
    // 100 it becomes an ellipse 100 by 50 from the middle.
    moved(ctx, [w / 2, h / 2, 0, w / h, 1], () => {
      ctx.fillStyle = radial(ctx, 0, 0, 0, h / 2, [
        clear(light(tone, 0.75), strength),
        [0.18, clear(light(tone, 0.35), strength * 0.8)],
        [0.5, clear(tone, strength * 0.28)],
        clear(tone, 0),
      ]);
      ctx.fill(circle(0, 0, h / 2));
    });
  };
}

/** Beams of light that run out from the middle and fade. */
export function rays(color: Color = 'yellow', count = 16, strength = 0.8): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2;
    moved(ctx, [w / 2, h / 2], () => {
      for (let i = 0; i < count; i++) {
        // Even beams are wide and long, odd ones narrow and short. With 16 beams each has a slot
        // of 22.5°, of which an even one fills about 7° and an odd one about 4.3°, so gaps remain.
        const wide = (Math.PI / count) * (i % 2 ? 0.38 : 0.62);
        const long = r * (i % 2 ? 0.78 : 1);
        const angle = (i / count) * Math.PI * 2;
        ctx.fillStyle = radial(ctx, 0, 0, r * 0.05, long, [
          clear(light(tone, 0.5), strength),
          [0.4, clear(tone, strength * 0.55)],
          clear(tone, 0),
        ]);
        ctx.beginPath();
        ctx.moveTo(0, 0);
        ctx.arc(0, 0, long, angle - wide / 2, angle + wide / 2);
        ctx.fill();
      }
    });
    // Laid over the beams, so the hub where they meet melts into one light.
    glow(color, strength * 0.7)(ctx, w, h);
  };
}

/** A twinkle with four long points. */
export function sparkle(color: Color = 'white', points = 4): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2;
    const [x, y] = [w / 2, h / 2];
    ctx.fillStyle = radial(ctx, x, y, 0, r * 0.7, [
      clear(light(tone, 0.4), 0.75),
      [0.4, clear(tone, 0.25)],
      clear(tone, 0),
    ]);
    ctx.fill(circle(x, y, r * 0.7));
    // White at the core and nearly opaque to half the radius, so the thin points stand out from
    // the soft disc beneath.
    ctx.fillStyle = radial(ctx, x, y, 0, r, ['#ffffff', [0.5, clear(light(tone, 0.6), 0.95)], clear(tone, 0)]);
    ctx.fill(star(x, y, points, r, r * 0.11));
  };
}

/** A thin bright ring, as of a shock wave. */
export function halo(color: Color = 'yellow', thickness = 0.12): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2;
    // The radius where the ring is brightest, as a share of the whole. A thickness of 0.12 gives
    // 0.808: light begins at 0.688, peaks at 0.808 and is gone at 1.
    const line = 1 - thickness * 1.6;
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, r, [
      clear(tone, 0),
      [Math.max(0, line - thickness), clear(tone, 0)],
      [line - thickness * 0.25, clear(tone, 0.6)],
      [line, clear(light(tone, 0.75), 1)],
      [line + thickness * 0.3, clear(tone, 0.55)],
      clear(tone, 0),
    ]);
    ctx.fill(circle(w / 2, h / 2, r));
  };
}

/** A slanted streak of white light that is moved over something shiny. */
export function sweep(strength = 0.8): Draw {
  return (ctx, w, h) => {
    ctx.save();
    // Shears the streak so that its top leans right. The shift of h * 0.175 cancels the shear at
    // half height, which keeps the streak centred: the top moves right by that amount and the
    // bottom left by as much.
    ctx.transform(1, 0, -0.35, 1, h * 0.175, 0);
    ctx.fillStyle = linear(ctx, w * 0.15, 0, w * 0.85, 0, [
      clear('#ffffff', 0),
      [0.45, clear('#ffffff', strength)],
      [0.6, clear('#ffffff', strength * 0.7)],
      clear('#ffffff', 0),
    ]);
    ctx.fillRect(w * 0.15, 0, w * 0.7, h);
    ctx.restore();
  };
}

/** Lightning from the left edge to the right edge. */
export function lightning(seed = 1, color: Color = 'sky'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // Both bolts draw from this one sequence, so they differ from each other yet come out the same
    // for the same seed and size.
    const random = chance(seed);
    const bolt = (spread: number, width: number): void => {
      // About one bend for every 28 units of width, but at least 6: a width of 280 gives 10 steps.
      const steps = Math.max(6, Math.round(w / 28));
      const points = Array.from({ length: steps + 1 }, (_, i) => {
        // Zero at both ends and 1 in the middle, which pins the bolt to half height at the edges.
        // A spread of 0.5 lets it stray up to a quarter of the height in the middle.
        const ease = Math.sin((i / steps) * Math.PI);
        return [(i / steps) * w, h / 2 + (random() - 0.5) * h * spread * ease] as const;
      });
      // The same line three times, from broad and faint to narrow and white. The points are fixed
      // beforehand so that glow and core coincide.
      for (const [share, stroke] of [
        [4.5, clear(tone, 0.16)],
        [2.4, clear(tone, 0.45)],
        [1, '#ffffff'],
      ] as const) {
        ctx.strokeStyle = stroke;
        ctx.lineWidth = width * share;
        ctx.lineJoin = ctx.lineCap = 'round';
        ctx.beginPath();
        points.forEach(([x, y], i) => (i ? ctx.lineTo(x, y) : ctx.moveTo(x, y)));
        ctx.stroke();
      }
    };
    bolt(0.5, h * 0.06);
    // A second, thinner bolt that strays further.
    bolt(0.85, h * 0.025);
  };
}

function puff(ctx: Ctx, x: number, y: number, r: number, from: string, to: string, opacity: number): void {
  // Dots too small or too faint to matter are skipped, which also keeps a negative radius from the
  // gradient, where canvas would throw.
  if (r <= 0.5 || opacity <= 0) return;
  ctx.fillStyle = radial(ctx, x, y, 0, r, [clear(from, opacity), [0.55, clear(to, opacity * 0.75)], clear(to, 0)]);
  ctx.fill(circle(x, y, r));
}

/** A burst of fire; `phase` runs from 0 to 1. */
export function explosion(phase: number, color: Color = 'orange', seed = 3): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const random = chance(seed);
    const r = Math.min(w, h) / 2;
    const [x, y] = [w / 2, h / 2];
    // Fast at first, then slowing: at phase 0.5 the burst has covered 0.875 of its way while
    // `left` is still 0.5.
    const out = 1 - (1 - phase) ** 3;
    const left = 1 - phase;
    for (let i = 0; i < 18; i++) {
      // Each ball of fire takes three random numbers whatever the phase, so it keeps its direction
      // from one phase to the next. A draw that depended on the phase would make the balls jump.
      const angle = random() * Math.PI * 2;
      const away = r * out * (0.25 + random() * 0.45);
      const size = r * (0.2 + random() * 0.22) * (0.5 + out * 0.6);
      puff(
        ctx,
        x + Math.cos(angle) * away,
        y + Math.sin(angle) * away,
        size,
        phase < 0.5 ? '#fff3a0' : tone,
        phase < 0.6 ? tone : '#5b3a4a',
        left ** 0.7,
      );
    }
    // The white heart fades sooner than the fire around it: at phase 0.5 its opacity is about 0.33
    // against 0.62.
    puff(ctx, x, y, r * (0.35 + out * 0.5), '#ffffff', light(tone, 0.4), left ** 1.6);
    for (let i = 0; i < 14; i++) {
      const angle = random() * Math.PI * 2;
      const away = r * out * (0.55 + random() * 0.4);
      puff(
        ctx,
        x + Math.cos(angle) * away,
        y + Math.sin(angle) * away,
        r * 0.06 * left + 1,
        '#ffffff',
        '#ffd24a',
        left,
      );
    }
    if (phase > 0.05 && phase < 0.7) {
      // Multiplies the alpha already set, so a faded explosion keeps its ring equally faded. The
      // ring is at half strength at phase 0.35 and gone at 0.7.
      ctx.globalAlpha *= 1 - phase / 0.7;
      halo(color, 0.07)(ctx, w, h);
    }
  };
}

/** Fire that burns upwards; `phase` runs round from 0 to 1. */
export function flame(phase: number, color: Color = 'orange', seed = 5): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const random = chance(seed);
    // Overlapping puffs add up their light, so the fire is brightest where they crowd together.
    ctx.globalCompositeOperation = 'lighter';
    for (let i = 0; i < 26; i++) {
      // Each puff has its own random start in the cycle. Phases 0 and 1 give the same ages, so the
      // loop closes; a puff is faint at age 0 and clear at age 1, which hides its jump back to the
      // bottom.
      const age = (random() + phase) % 1;
      // The column narrows as it rises, from 0.275 of the width either side at the bottom to about
      // 0.08 at the top, with a small sway that depends on age.
      const x = w / 2 + (random() - 0.5) * w * 0.55 * (1 - age * 0.7) + Math.sin(age * 6 + i) * w * 0.05;
      puff(
        ctx,
        x,
        h * 0.86 - age * h * 0.78,
        w * 0.2 * (1 - age * 0.75),
        light(tone, 0.5 * (1 - age)),
        tone,
        0.5 * Math.sin(Math.min(1, age * 4 + 0.1) * Math.PI * 0.5) * (1 - age),
      );
    }
    ctx.globalCompositeOperation = 'source-over';
  };
}

/** A firework; `phase` runs from 0 to 1. */
export function firework(phase: number, color: Color = 'pink', seed = 7): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const random = chance(seed);
    const r = Math.min(w, h) / 2;
    // Eased like the explosion, so the sparks shoot out and then seem to hang.
    const out = 1 - (1 - phase) ** 2.5;
    const left = 1 - phase;
    ctx.lineCap = 'round';
    for (let i = 0; i < 40; i++) {
      const angle = (i / 40) * Math.PI * 2 + random() * 0.1;
      // Even sparks fly to 0.85 to 1 of the reach and odd ones to 0.6 to 0.75, which makes two
      // rings. Either branch draws one random number, so the sequence stays in step.
      const far = r * 0.92 * out * (i % 2 ? 0.6 + random() * 0.15 : 0.85 + random() * 0.15);
      // The trail starts at 0.55 of the way and later at 0.9, so it shortens as the spark slows.
      const near = far * (0.55 + phase * 0.35);
      // The fall grows with the square of the phase, up to 0.06 of the height, and is added to the
      // head of the trail alone, which bends it downwards.
      const [cx, cy, drop] = [w / 2, h / 2, phase * phase * h * 0.06];
      const [x0, y0, x1, y1] = [
        cx + Math.cos(angle) * near,
        cy + Math.sin(angle) * near,
        cx + Math.cos(angle) * far,
        cy + Math.sin(angle) * far + drop,
      ];
      // The gradient runs along the trail itself: clear at the inner end, brightest at the head.
      ctx.strokeStyle = linear(ctx, x0, y0, x1, y1, [clear(tone, 0), clear(light(tone, 0.4), left)]);
      ctx.lineWidth = Math.max(1, r * 0.025);
      ctx.beginPath();
      ctx.moveTo(x0, y0);
      ctx.lineTo(x1, y1);
      ctx.stroke();
      puff(ctx, x1, y1, r * 0.05 * left + 1, '#ffffff', tone, left);
    }
  };
}

/** One piece of confetti as it tumbles; `phase` runs round from 0 to 1. */
export function confetti(color: Color = 'pink', phase = 0): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const tilt = Math.cos(phase * Math.PI * 2);
    // The height follows the tilt, as of a card seen ever more from its edge. At phase 0.25 the
    // tilt is 0, and the minimum of 0.12 keeps a thin line visible.
    moved(ctx, [w / 2, h / 2, 0.5 + phase * 0.8, 1, Math.max(0.12, Math.abs(tilt))], () => {
      // A negative tilt shows the back, so light and dark change ends.
      ctx.fillStyle = linear(ctx, 0, -h / 3, 0, h / 3, tilt > 0 ? [light(tone, 0.5), tone] : [tone, light(tone, 0.2)]);
      ctx.fill(rounded(-w * 0.3, -h * 0.3, w * 0.6, h * 0.6, w * 0.08));
    });
  };
}

/** An air bubble. */
export function bubble(): Draw {
  return (ctx, w, h) => {
    const r = Math.min(w, h) / 2 - 1;
    const [x, y] = [w / 2, h / 2];
    // Almost clear up to 0.7 of the radius and bright near 0.93, which leaves a thin skin round an
    // empty middle.
    ctx.fillStyle = radial(ctx, x, y, 0, r, [
      clear('#bdf3ff', 0.05),
      [0.7, clear('#9fe8ff', 0.15)],
      [0.93, clear('#e6fbff', 0.75)],
      clear('#ffffff', 0.1),
    ]);
    ctx.fill(circle(x, y, r));
    ctx.fillStyle = clear('#ffffff', 0.9);
    ctx.fill(oval(x - r * 0.35, y - r * 0.42, r * 0.26, r * 0.15, -0.7));
    ctx.fill(circle(x + r * 0.4, y + r * 0.42, r * 0.08));
  };
}

/** A petal, for showers of blossoms. */
export function petal(color: Color = 'pink', phase = 0): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    // One full turn per cycle while the width swings between 1 and 0.35, so the petal seems to
    // roll and ends as it began.
    moved(ctx, [w / 2, h / 2, phase * Math.PI * 2, 0.35 + 0.65 * Math.abs(Math.cos(phase * Math.PI * 2)), 1], () => {
      const r = Math.min(w, h) * 0.46;
      ctx.fillStyle = linear(ctx, 0, -r, 0, r, ['#ffffff', light(tone, 0.55), tone]);
      ctx.beginPath();
      ctx.moveTo(0, r);
      ctx.bezierCurveTo(r * 0.9, r * 0.3, r * 0.7, -r * 0.8, r * 0.12, -r);
      // Dips to 0.78 of the radius between the two tips and so cuts the notch at the petal's end.
      ctx.lineTo(0, -r * 0.78);
      ctx.lineTo(-r * 0.12, -r);
      ctx.bezierCurveTo(-r * 0.7, -r * 0.8, -r * 0.9, r * 0.3, 0, r);
      ctx.fill();
    });
  };
}

/** A ring of small lamps, every second one lit; swap `phase` between 0 and 1 to let them run. */
export function lamps(count: number, phase: 0 | 1, color: Color = 'yellow', inset = 0.06): Draw {
  return (ctx, w, h) => {
    const r = Math.min(w, h) / 2;
    const size = r * inset;
    for (let i = 0; i < count; i++) {
      const angle = (i / count) * Math.PI * 2;
      // The centres are drawn in by 1.6 lamp sizes to stay inside the frame: with a radius of 100
      // and an inset of 0.06 they lie at 90.4 and the lamps end at 96.4.
      const [x, y] = [w / 2 + Math.cos(angle) * (r - size * 1.6), h / 2 + Math.sin(angle) * (r - size * 1.6)];
      // Needs an even count to alternate all the way round; with 5 lamps and phase 0, lamps 4 and
      // 0 are lit side by side.
      const lit = i % 2 === phase;
      if (lit) puff(ctx, x, y, size * 2, '#ffffff', colorOf(color), 0.8);
      ctx.fillStyle = radial(
        ctx,
        x,
        y,
        0,
        size,
        lit ? ['#ffffff', light(colorOf(color), 0.3)] : ['#ffd9a0', '#8a4b14'],
        x - size * 0.3,
        y - size * 0.3,
      );
      ctx.fill(circle(x, y, size));
    }
  };
}

/** A pointer that shows the chosen place, such as the needle of a wheel. */
export function pointer(color: Color = 'red'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['#fff3b0', '#f4ac1f', '#8f4d05']);
    // The golden triangle points down, and the smaller coloured one on top leaves it showing as a
    // rim.
    ctx.fill(polygon([w * 0.06, h * 0.06], [w * 0.94, h * 0.06], [w / 2, h * 0.98]));
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [light(tone, 0.4), tone, '#5a0612']);
    ctx.fill(polygon([w * 0.2, h * 0.13], [w * 0.8, h * 0.13], [w / 2, h * 0.82]));
  };
}
