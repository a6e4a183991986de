/*
 * Paints large backdrops and tables: a hall with a floor, table cloth, a sunburst, a carpet and a
 * table with a wooden rail. Each function takes colours and returns a drawing function that paints
 * in layers from back to front, so the order of the calls decides what covers what. Hall, sunburst
 * and carpet finish with lights and a vignette over everything else. The railed table reuses the
 * cloth, plain and with less shine, inside its rail.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { placed } from './combine.ts';
import { curtains } from './curtains.ts';
import { chance } from './noise.ts';
import { clipped, GOLD, innerShadow, linear, lined, moved, radial, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { beams, bokeh, lightAt, vignette, wash } from './scenery.ts';
import { circle, Path2D, polygon, rounded } from './shapes.ts';
import { wood } from './wood.ts';

/** The hall of a casino: spotlights, drapes and a polished floor. */
export function casinoHall(color: Color = 'violet', accent: Color = 'yellow'): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const gold = colorOf(accent);
    // The floor starts at the same share of the height as the 0.74 stop in the wash below, so move
    // both together.
    const floor = h * 0.74;
    wash(ctx, w, h, [
      dark(tone, 0.82),
      [0.35, dark(tone, 0.5)],
      [0.68, tone],
      [0.74, dark(tone, 0.35)],
      dark(tone, 0.85),
    ]);
    lightAt(ctx, w / 2, h * 0.42, w * 0.48, h * 0.55, light(tone, 0.45), 0.75);
    beams(ctx, w * 0.5, -h * 0.25, h * 1.25, light(gold, 0.5), 0.22, 9, 0.17);
    // Pillars of light on the back wall.
    for (let i = 0; i < 9; i++) {
      const x = (w * (i + 0.5)) / 9;
      ctx.fillStyle = linear(ctx, x - w * 0.04, 0, x + w * 0.04, 0, [
        clear('#000000', 0),
        clear('#000000', 0.16),
        clear('#ffffff', 0.05),
        clear('#000000', 0),
      ]);
      ctx.fillRect(x - w * 0.04, 0, w * 0.08, floor);
    }
    bokeh(ctx, w, h, [light(gold, 0.3), light(tone, 0.6), '#ff9ad6'], 110, 9, 0, 0.72);
    ctx.fillStyle = linear(ctx, 0, floor, 0, h, [light(tone, 0.15), dark(tone, 0.45), dark(tone, 0.85)]);
    ctx.fillRect(0, floor, w, h - floor);
    ctx.strokeStyle = clear('#ffffff', 0.07);
    ctx.lineWidth = 1.5;
    // The lines fan out from a spacing of 0.045 of the width at the wall to 0.16 at the front, as
    // boards seen in perspective. With 14 on each side they reach 0.63 from the middle at the
    // wall, past both borders.
    for (let i = -14; i <= 14; i++) {
      ctx.beginPath();
      ctx.moveTo(w / 2 + i * w * 0.045, floor);
      ctx.lineTo(w / 2 + i * w * 0.16, h);
      ctx.stroke();
    }
    for (let i = 0; i < 6; i++) {
      // The power squeezes the rows together near the wall: they lie at 0, 0.05, 0.15, 0.31, 0.5
      // and 0.73 of the floor's depth.
      const y = floor + (h - floor) * (i / 6) ** 1.7;
      ctx.beginPath();
      ctx.moveTo(0, y);
      ctx.lineTo(w, y);
      ctx.stroke();
    }
    lightAt(ctx, w / 2, floor + (h - floor) * 0.25, w * 0.42, (h - floor) * 0.7, light(gold, 0.5), 0.5);
    // A glowing seam 6 high over the joint of wall and floor. Its outer stops use the same gold at
    // zero opacity, so it fades without changing hue.
    ctx.fillStyle = linear(ctx, 0, floor - 3, 0, floor + 3, [
      clear(light(gold, 0.5), 0),
      clear(light(gold, 0.5), 0.8),
      clear(light(gold, 0.5), 0),
    ]);
    ctx.fillRect(0, floor - 3, w, 6);
    curtains('red')(ctx, w, h);
    vignette(ctx, w, h, 0.55);
  };
}

/** The cloth of a table with a woven ornament and a lit middle. */
export function felt(color: Color = '#0d6b3c', ornament = true, shine = 0.28): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    ctx.fillStyle = radial(ctx, w / 2, h * 0.45, 0, Math.max(w, h) * 0.65, [
      light(tone, shine),
      [0.45, tone],
      dark(tone, 0.6),
    ]);
    ctx.fillRect(0, 0, w, h);
    const random = chance(31);
    // The number of specks grows with the area, so the weave looks equally dense at every size:
    // 1300 by 800 gives 4000.
    for (let i = 0; i < (w * h) / 260; i++) {
      ctx.fillStyle = random() > 0.5 ? 'rgba(255,255,255,0.035)' : 'rgba(0,0,0,0.05)';
      ctx.fillRect(random() * w, random() * h, 1.5, 1.5);
    }
    if (!ornament) return;
    const [x, y, r] = [w / 2, h * 0.48, Math.min(w, h) * 0.3];
    ctx.strokeStyle = ctx.fillStyle = clear('#ffe9a8', 0.1);
    ctx.lineWidth = r * 0.02;
    // Sixteen petals, 22.5 degrees apart, close the full circle. Each reaches from 0.45 to 1 of
    // `r`, which leaves a narrow gap to the two circles drawn after them at 0.4 and 1.06.
    for (let i = 0; i < 16; i++) {
      moved(ctx, [x, y, (i * Math.PI) / 8], () =>
        ctx.fill(
          new Path2D(`M0 ${-r * 0.45}Q${r * 0.16} ${-r * 0.75} 0 ${-r}Q${-r * 0.16} ${-r * 0.75} 0 ${-r * 0.45}z`),
        ),
      );
    }
    ctx.stroke(circle(x, y, r * 1.06));
    ctx.stroke(circle(x, y, r * 0.4));
  };
}

/** A floor of coloured triangles that meet in the middle, for bright party scenes. */
export function sunburst(color: Color = 'red', other: Color = 'orange', count = 24): Draw {
  return (ctx, w, h) => {
    // The full diagonal is twice the distance from the middle to a corner, so the straight outer
    // sides of the wedges stay well out of sight.
    const r = Math.hypot(w, h);
    for (let i = 0; i < count; i++) {
      // The extra 0.01 makes each wedge overlap the next, which hides hairlines between them.
      const [a, b] = [(i / count) * Math.PI * 2, ((i + 1) / count) * Math.PI * 2 + 0.01];
      ctx.fillStyle = radial(
        ctx,
        w / 2,
        h / 2,
        0,
        r * 0.6,
        i % 2
          ? [light(colorOf(color), 0.25), dark(colorOf(color), 0.4)]
          : [light(colorOf(other), 0.3), dark(colorOf(other), 0.3)],
      );
      ctx.fill(
        polygon(
          [w / 2, h / 2],
          [w / 2 + Math.cos(a) * r, h / 2 + Math.sin(a) * r],
          [w / 2 + Math.cos(b) * r, h / 2 + Math.sin(b) * r],
        ),
      );
    }
    lightAt(ctx, w / 2, h / 2, w * 0.35, h * 0.45, '#ffffff', 0.6);
    vignette(ctx, w, h, 0.4);
  };
}

const CARPET_STEP = 64;

/** The room around a table from above: a carpet of interlocking coins, lit where the table stands. */
export const carpet =
  (tones: Stops, middle = 640): Draw =>
  (ctx, w, h) => {
    // `middle` is a position in pixels, not a share of the width. Within 100 of it the first tone
    // stays even.
    ctx.fillStyle = radial(ctx, middle, h * 0.53, 100, w * 0.64, tones);
    ctx.fillRect(0, 0, w, h);
    Object.assign(ctx, { strokeStyle: 'rgba(255,190,90,0.13)', fillStyle: 'rgba(255,190,90,0.16)', lineWidth: 1.5 });
    for (let y = 0; y <= h + CARPET_STEP; y += CARPET_STEP) {
      for (let x = 0; x <= w; x += CARPET_STEP) {
        // The radius is half the diagonal of a cell, 64 * 0.7071 = 45.25, so the four circles
        // around a cell meet exactly at its middle. That makes the interlocking pattern.
        ctx.stroke(circle(x, y, CARPET_STEP * Math.SQRT1_2));
        ctx.fill(circle(x, y, 3));
      }
    }
    lightAt(ctx, middle, h * 0.51, w / 2, h * 0.53, '#ff9a3c', 0.18);
    vignette(ctx, w, h, 0.6);
  };

/** A table from above: a rounded rail of polished wood with a golden inlay around cloth. */
export function railedTable(
  [x, y, w, h]: readonly [x: number, y: number, w: number, h: number],
  radius: number,
  rail: number,
  cloth: Color,
): Draw {
  // The corner radius shrinks with the inset, so all outlines keep an even distance in the curves:
  // radius 120 with a rail of 40 gives the cloth corners of 80. `rail` should not exceed `radius`,
  // or this turns negative.
  const shape = (inset: number): Path2D => rounded(x + inset, y + inset, w - 2 * inset, h - 2 * inset, radius - inset);
  // Place and size come from the tuple; the width and height handed to the drawing function are
  // ignored.
  return (ctx) => {
    const stroke = (inset: number, lineWidth: number, strokeStyle: typeof ctx.strokeStyle): void => {
      lined(ctx, shape(inset), strokeStyle, lineWidth);
    };
    // Wood is laid over this fill next, so it serves to cast the shadow.
    shadowed(ctx, 'rgba(0,0,0,0.8)', rail, rail * 0.5, () => ctx.fill(shape(0)));
    clipped(ctx, shape(0), () => placed(x, y, w, h, wood('#4a1a0a', '#b0602c', h))(ctx, w, h));
    // The rail is round: dark along both edges, with the lamp's reflection on its upper side.
    for (const width of [0.7, 0.45, 0.22]) stroke(0, rail * width, 'rgba(20,4,0,0.3)');
    stroke(rail * 0.38, rail * 0.2, linear(ctx, 0, y, 0, y + h, ['rgba(255,225,185,0.5)', 'rgba(255,190,130,0.1)']));
    clipped(ctx, shape(rail), () => placed(x, y, w, h, felt(cloth, false, 0.08))(ctx, w, h));
    for (let i = 0; i < 2; i++) innerShadow(ctx, shape(rail), 'rgba(0,0,0,0.9)', rail, 5);
    // Drawn last and centred on the border of the cloth, so the gold hides the seam between cloth
    // and wood.
    stroke(rail, rail * 0.18, linear(ctx, 0, y, w * 0.3, y + h, GOLD));
  };
}
