/*
 * Paints the effects around a catch and gathers them in one record of frames, which the page of
 * water effects takes in. Small painters take a phase or a colour and return a drawing, so one
 * painter serves several names, such as the golden and the green claws. The drawings layer their
 * parts from back to front, so the order of the calls decides what stays visible. Sizes are mostly
 * shares of the frame, but the banner and the ticket also use fixed pixels.
 */
import { frame, numbered, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { clear, colorOf, dark, light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed, within } from '../../../art/kit/combine.ts';
import { glow, halo, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { filled, linear, lined, moved, radial } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { relief } from '../../../art/kit/relief.ts';
import { Path2D } from '../../../art/kit/shapes.ts';
import { bolt, sparks } from './kit/bolt.ts';

const TURN = Math.PI * 2;

/** Thunder that runs round in a circle. */
const thunderRing =
  (phase: number, color: `#${string}`): Draw =>
  (ctx, w, h) => {
    halo(color, 0.1)(ctx, w, h);
    const arcs = 6;
    for (let i = 0; i < arcs; i++) {
      // Over a full phase the ring turns by one sixth only: each bolt then stands where its
      // neighbour began, so the loop closes without a jump.
      moved(ctx, [w / 2, h / 2, ((i + phase) / arcs) * TURN], () => {
        // At 200 by 200 the bolt gets a box of 96 by 40 whose middle is 78 pixels above the
        // centre. A hexagon at that distance has sides of 90 pixels, so the ends of neighbours
        // just overlap.
        ctx.translate(-w * 0.24, -h * 0.49);
        // The seed changes with the phase too, so the lightning flickers as it turns: at phase 0.5
        // the seeds are 20, 27, 34 and so on.
        bolt(i * 7 + Math.round(phase * 40), color)(ctx, w * 0.48, h * 0.2);
      });
    }
  };

/** A glowing disc that lets the fish in it be seen. */
const veil =
  (color: Color): Draw =>
  (ctx, w, h) => {
    const tone = colorOf(color);
    // Thinnest around 0.6 of the radius, denser again at 0.86 and gone at the edge.
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [
      clear(light(tone, 0.5), 0.5),
      [0.6, clear(tone, 0.28)],
      [0.86, clear(tone, 0.5)],
      clear(tone, 0),
    ]);
    // Filling the whole frame leaves no square corners, since beyond its last stop the gradient
    // stays fully clear.
    ctx.fillRect(0, 0, w, h);
  };

/** Claws of lightning that close around a fish. */
const claws =
  (phase: number, color: `#${string}`): Draw =>
  (ctx, w, h) => {
    const tone = colorOf(color);
    veil(color)(ctx, w, h);
    sparks(phase * 0.4, color, 7)(ctx, w, h);
    ctx.lineCap = 'round';
    // From broad and faint to thin and white: in the other order the broad strokes would cover the
    // bright core. With the radius of 0.42, the widest reaches 0.47 of the width and stays inside
    // the frame.
    for (const [width, stroke] of [
      [w * 0.1, clear(tone, 0.35)],
      [w * 0.05, light(tone, 0.35)],
      [w * 0.018, '#ffffff'],
    ] as const) {
      ctx.lineWidth = width;
      ctx.strokeStyle = stroke;
      for (let i = 0; i < 3; i++) {
        // Three claws of 1.25 radians, each in a third of the circle (2.09), leave gaps between
        // them. A full phase moves them by one third, which closes the loop.
        const start = ((i + phase) / 3) * TURN;
        // A path of its own for each claw; otherwise a straight line would join it to the one
        // before.
        ctx.beginPath();
        ctx.arc(w / 2, h / 2, w * 0.42, start, start + 1.25);
        ctx.stroke();
      }
    }
  };

/** Clear ice with sharp edges, heavy at the top. */
const icicle: Draw = (ctx, w, h) => {
  const shape = `M${w * 0.14} ${h * 0.07}L${w * 0.36} ${h * 0.02}L${w * 0.62} ${h * 0.05}L${w * 0.88} ${h * 0.1}L${w * 0.8} ${h * 0.33}L${w * 0.86} ${h * 0.37}L${w * 0.68} ${h * 0.66}L${w * 0.5} ${h * 0.98}L${w * 0.37} ${h * 0.7}L${w * 0.3} ${h * 0.72}L${w * 0.18} ${h * 0.4}z`;
  glow('sky', 0.45)(ctx, w, h);
  relief({ round: w * 0.2, shine: 1, polish: 18, rim: 1, rimColor: [0.7, 0.95, 1], shade: 0.3, carve: 2 }, (own) => {
    filled(own, shape, linear(own, 0, 0, w, h, ['#f4feff', [0.3, '#a4e8ff'], [0.65, '#4ab4f4'], '#d4f6ff']));
    // The cracks are drawn inside the relief, together with the body, while the glint below goes
    // on top of the finished ice.
    const cracks = `M${w * 0.36} 0L${w * 0.44} ${h * 0.36}L${w * 0.5} ${h}M${w * 0.62} ${h * 0.05}L${w * 0.66} ${h * 0.4}L${w * 0.5} ${h}M${w * 0.18} ${h * 0.4}L${w * 0.44} ${h * 0.36}L${w * 0.66} ${h * 0.4}L${w * 0.86} ${h * 0.37}`;
    lined(own, cracks, '#3a9ade', 1.6);
  })(ctx, w, h);
  const glint = `M${w * 0.24} ${h * 0.1}L${w * 0.33} ${h * 0.08}L${w * 0.36} ${h * 0.42}L${w * 0.3} ${h * 0.38}z`;
  filled(ctx, glint, clear('#ffffff', 0.75));
};

/** Lightning that rises from the gun, at the lower edge, to a golden eye: the chain's first bolt starts there. */
const chainBanner: Draw = (ctx, w, h) => {
  // The eye is set in fixed pixels for a frame of 300 by 210: its emblem spans 206 to 294 across
  // and 1 to 89 down, so a narrower frame would cut it.
  const [gun, eye, size] = [{ x: w / 2, y: h }, { x: w / 2 + 100, y: 45 }, 88];
  const length = Math.hypot(eye.x - gun.x, eye.y - gun.y);
  moved(ctx, [gun.x, gun.y, Math.atan2(eye.y - gun.y, eye.x - gun.x)], () => {
    // Along the turned axis both bolts start 20 pixels from the gun and end at the middle of the
    // eye, about 193 pixels away. Two seeds give two different paths.
    for (const seed of [9, 23]) placed(20, -35, length - 20, 70, bolt(seed, '#5affb0'))(ctx, w, h);
  });
  // Painted after the bolts, so that it hides their ends. The panel is 70.4 pixels wide with a
  // radius of 35.2, which makes it a circle.
  const emblem = layers(
    glow('green', 0.9),
    within(0.1, 0.1, 0.8, 0.8, panel({ color: 'green', radius: size * 0.4, rimWidth: size * 0.07 })),
    within(0.25, 0.22, 0.5, 0.56, glyph('bolt', ['#ffffff', '#fff27a', '#ffb41a'])),
  );
  placed(eye.x - size / 2, eye.y - size / 2, size, size, emblem)(ctx, w, h);
};

const ticket: Draw = (ctx, w, h) => {
  const r = h * 0.13;
  // The arcs with sweep flag 0 bend inwards and cut a notch into each short side. At 150 by 90
  // they reach to x = 17.7, just short of the dashed border at 21.
  const shape = new Path2D(
    `M6 6H${w - 6}V${h / 2 - r}A${r} ${r} 0 0 0 ${w - 6} ${h / 2 + r}V${h - 6}H6V${h / 2 + r}A${r} ${r} 0 0 0 6 ${h / 2 - r}z`,
  );
  ctx.shadowColor = 'rgba(0,0,0,0.5)';
  ctx.shadowBlur = 6;
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#ffe98a', '#ffb52a', '#f07a12']));
  // Only the body casts a shadow; left on, it would also blur around the outline and the dashes.
  ctx.shadowBlur = 0;
  lined(ctx, shape, '#fff6c8', 3);
  ctx.setLineDash([6, 6]);
  ctx.strokeStyle = dark('#f07a12', 0.3);
  ctx.strokeRect(w * 0.14, h * 0.18, w * 0.72, h * 0.64);
  ctx.setLineDash([]);
};

/** What flies, strikes and falls when fish are caught. */
export const catchFrames: Frames = {
  RedFishCircle: frame(200, 200, veil('red')),
  ...series('RedFishThunderCircle', 8, 200, 200, (phase) => thunderRing(phase, '#ff5a3a')),
  ...series('RedFishLight0type', 4, 30, 30, (phase) => layers(glow('orange', 0.6 + phase * 0.4), sparkle('yellow'))),
  ...series('RedFishLight1type', 4, 30, 30, (phase) => layers(glow('red', 1 - phase * 0.4), sparkle('orange'))),
  ...series('RedFishParticle', 3, 96, 96, (_, i) => glow((['orange', 'red', 'yellow'] as const)[i]!, 0.9)),
  ...numbered('Star', 2, 90, 90, (_, i) => sparkle(i ? 'yellow' : 'white', 5)),
  ...numbered('RedFishThunder', 5, 1300, 100, (_, i) => bolt(i * 13 + 2, '#ff8a2a')),
  ...numbered('lightning', 5, 600, 80, (_, i) => bolt(i * 11 + 4, '#5affb0')),
  ...series('lightningClay', 8, 160, 160, (phase) => claws(phase, '#ffc92a')),
  ...series('lightningClayGreen', 8, 160, 160, (phase) => claws(phase, '#3aff8a')),
  lightningChainBG: frame(300, 210, chainBanner),
  BGNumFish: frame(60, 60, panel({ color: 'red', radius: 30, rimWidth: 3 })),
  IceDrop: frame(72, 170, icicle),
  ticket: frame(150, 90, ticket),
};
